/*
 * Shows the two rows of the guest form as folding cards, the main guest at index 0 and the sharer
 * at index 1. Both cards work on the same form object, so what is found or changed in either
 * reaches the screen that owns the form. The sharer's card has its search at all times, the main
 * guest's only while the form needs someone to be named.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { Accordian } from '../../../components/contact/Accordian';
import { useThemeAwareObject } from '../../../theme/ThemeProvider';
import type { Theme } from '../../../theme/theme';
import { ExplainedTitle } from '../ExplainedTitle';
import { CardSearch } from './CardSearch';
import { GuestDetails } from './GuestDetails';
import type { useGuests } from './useGuests';

/** Who stays in the room: the main guest, and a sharer if there is one. */
export function GuestInfoCard({ form }: { form: ReturnType<typeof useGuests> }) {
  const { t } = useTranslation();
  const styles = useThemeAwareObject(createStyles);
  // Both rows have to be there, as their first names are read below without a check. A missing
  // sharer is a blank row, not undefined.
  const [main, sharer] = form.guests;

  // The first card is told to be expanded when a main guest is needed, as its search is inside.
  // The double negation matters: a bare empty name would be rendered as text outside a Text, which
  // React Native doesn't accept.
  return (
    <View style={styles.cards}>
      <Accordian
        style={styles.card}
        isExpanded={form.needsMainGuest}
        spokenTitle={form.needsMainGuest ? undefined : t('main_guest')}
        titleComponent={
          <View style={styles.titles}>
            {form.needsMainGuest ? (
              <Text style={styles.title}>{t('guest_text')}</Text>
            ) : (
              <View style={styles.explained}>
                <ExplainedTitle title={t('main_guest')} titleStyle={styles.title}>
                  {t('main_guest_tooltip')}
                </ExplainedTitle>
              </View>
            )}
            {!!main.first_name && (
              <Text style={styles.subtitle}>{`${main.first_name} ${t('booking_guest_staying')}`}</Text>
            )}
          </View>
        }
      >
        <View style={styles.body}>
          {form.needsMainGuest && <CardSearch form={form} index={0} />}
          <GuestDetails form={form} index={0} />
        </View>
      </Accordian>
      <Accordian
        style={styles.card}
        titleComponent={
          <View style={styles.titles}>
            <Text style={styles.title}>{t('sharer_optional')}</Text>
            <Text style={styles.subtitle}>{sharer.first_name || t('need_digital_key')}</Text>
          </View>
        }
      >
        <View style={styles.body}>
          <CardSearch form={form} index={1} />
          <GuestDetails form={form} index={1} />
        </View>
      </Accordian>
    </View>
  );
}

/**
 * The gap alone sets the distance between the cards, so the card's own bottom margin is zero, or
 * the two would add up.
 */
const createStyles = ({ color, fonts, spacing }: Theme) =>
  StyleSheet.create({
    cards: { gap: spacing.double },
    card: { width: '100%', marginBottom: 0 },
    titles: { flex: 1, gap: 2 },
    // As high as the other card's title, though more of it can be pressed.
    explained: { alignSelf: 'flex-start', marginVertical: -10 },
    title: fonts.mediumBold,
    subtitle: { ...fonts.smallRegular, color: color.quietText },
    body: { gap: spacing.double, paddingBottom: spacing.double },
  });
