/*
 * Shows the contacts of two accounts as a group of radio buttons and has the member confirm one of
 * them. The kind in the route's parameters picks the words, the masking and the icon; the hook
 * supplies the contacts, the present choice and the request. A press on an option only changes the
 * choice, and nothing is sent before the button below is pressed.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { ActionButtonV2 } from '../../../components/buttons/ActionButtonV2';
import { OtpMethodButton } from '../../../components/frames/OtpMethodButton';
import { PageComponent } from '../../../components/frames/PageComponent';
import { PicturePage } from '../../../components/frames/PicturePage';
import { useParams } from '../../../navigation/useParams';
import { Images } from '../../../theme/images';
import { useThemeAwareObject } from '../../../theme/ThemeProvider';
import type { Theme } from '../../../theme/theme';
import { getMaskedEmail, getMaskedPhone } from '../../../utils/member/masking';
import { SOURCES, useContactSync } from './useContactSync';

/**
 * What differs between the kinds stands here, so the markup needs no branches. The caption comes
 * in two parts because the word between them has a style of its own.
 */
const KINDS = {
  email: {
    before: 'settingsCard.sync_email_caption1',
    after: 'settingsCard.sync_email_caption2',
    mask: getMaskedEmail,
    icon: Images.contactMethod.email.red,
  },
  mobile: {
    before: 'settingsCard.sync_mobile_caption1',
    after: 'settingsCard.sync_mobile_caption2',
    mask: getMaskedPhone,
    icon: Images.contactMethod.mobile.grey,
  },
} as const;

/** A linked card brings a contact of its own: the member says which one counts from now on. */
export function ContactAuthDuplicateScreen() {
  const { t } = useTranslation();
  const styles = useThemeAwareObject(createStyles);
  const params = useParams('contact-auth-duplicate-screen');
  // The options appear in the order of SOURCES. A contact that is an empty string shows as not
  // available and is disabled, so it can't be picked; one that exists is shown masked only.
  const { contacts, chosen, choose, isBusy, sync } = useContactSync(params);
  const { before, after, mask, icon } = KINDS[params.types];
  return (
    <PicturePage header={<PageComponent.PageHeader headerText={t('profile.authentication_text')} />}>
      <Text style={styles.caption}>
        {t(before)}
        <Text style={styles.one}>{t('settingsCard.one_text').toUpperCase()}</Text>
        {t(after)}
      </Text>
      <View role="radiogroup" style={styles.options}>
        {SOURCES.map((source) => (
          <OtpMethodButton
            key={source}
            left
            iconImage={icon}
            buttonText={contacts[source] ? mask(contacts[source]) : t('not_available')}
            disabled={!contacts[source]}
            isSelected={chosen === source}
            onSelect={() => choose(source)}
          />
        ))}
      </View>
      <ActionButtonV2 buttonText={t('button.confirm_text')} isLoading={isBusy} onPress={sync} />
    </PicturePage>
  );
}

/**
 * `one` holds only a font, since a nested Text takes the remaining style from the caption around
 * it.
 */
const createStyles = ({ fonts, spacing }: Theme) =>
  StyleSheet.create({
    caption: { ...fonts.mediumRegularOnPrimary, textAlign: 'center' },
    one: fonts.mediumBoldSecondary,
    options: { gap: spacing.double },
  });
