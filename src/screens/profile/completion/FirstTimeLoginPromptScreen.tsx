/*
 * Offers two ways on from a picture and a card: one button opens the form for the personal
 * details, the other goes straight to the reward account page. The form's own button leads to that
 * same page, so both ways meet there. The header has no back icon, which leaves these two buttons
 * as the choices that the page itself offers.
 */
import { useTranslation } from 'react-i18next';
import { Image, StyleSheet, Text } from 'react-native';
import { Button } from '../../../components/buttons/Button';
import { GlassCard } from '../../../components/frames/GlassCard';
import { PageComponent } from '../../../components/frames/PageComponent';
import { PicturePage } from '../../../components/frames/PicturePage';
import { goTo } from '../../../navigation/goTo';
import { HOME_STACK_NAV } from '../../../navigation/routes';
import { Images } from '../../../theme/images';
import { useThemeAwareObject } from '../../../theme/ThemeProvider';
import type { Theme } from '../../../theme/theme';

/** Invites a new member to complete the personal details. */
export function FirstTimeLoginPromptScreen() {
  const { t } = useTranslation();
  // The styles come through the hook and not from a constant, because the caption's font and the
  // card's padding depend on the theme.
  const styles = useThemeAwareObject(createStyles);
  return (
    <PicturePage
      header={<PageComponent.PageHeader backIcon={false} headerText={t('profile.complete_profile_header')} />}
    >
      <Image source={Images.complete_profile} resizeMode="contain" style={styles.picture} />
      <GlassCard style={styles.card}>
        <Text style={styles.caption}>{t('profile.complete_profile_caption')}</Text>
        <Button.ActionButton
          buttonText={t('updateNow')}
          onPress={() => goTo(HOME_STACK_NAV.updateProfileScreen)}
        />
        <Button.ActionButton
          outline
          buttonText={t('org.later_text')}
          onPress={() => goTo(HOME_STACK_NAV.rewardAccountScreen)}
        />
      </GlassCard>
    </PicturePage>
  );
}

/**
 * The picture has a fixed square of 120 by 120; together with the "contain" mode the whole image
 * fits into it, whatever its proportions.
 */
const createStyles = ({ fonts, spacing }: Theme) =>
  StyleSheet.create({
    picture: { alignSelf: 'center', width: 120, height: 120 },
    card: { paddingVertical: spacing.wide, paddingHorizontal: spacing.wide },
    caption: { ...fonts.mediumRegular, marginBottom: spacing.double, textAlign: 'center' },
  });
