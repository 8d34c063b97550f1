/*
 * Shows guests who share a room their own details and has them accept the terms before they can
 * ask for the key. The details come in as props, and the tick lives in the parent, so this dialog
 * keeps no state. Ticking the box calls the parent's setter, and the new value comes back to
 * enable the button. The terms and the FAQ open outside the app, which leaves the dialog as it
 * was.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { ActionButtonV2 } from '../../../components/buttons/ActionButtonV2';
import { Button } from '../../../components/buttons/Button';
import { CheckboxV2 } from '../../../components/forms/CheckboxV2';
import { AppConfig } from '../../../config/appConfig';
import { inLanguage } from '../../../i18n/i18n';
import { openExternalApp } from '../../../platform/links/openExternalApp';
import { useThemeAwareObject } from '../../../theme/ThemeProvider';
import type { Theme } from '../../../theme/theme';
import { getMaskedNRIC } from '../../../utils/member/masking';
import { getUserFirstName, getUserLastName } from '../../../utils/member/memberNames';
import { KeyDialog } from '../KeyDialog';
import { FaqLine } from './FaqLine';

export interface SecondGuestDialogProps {
  /** The identity card's or passport's number. */
  nricPassport: string;
  /** With the surname in square brackets. */
  guestName: string;
  guestID: string;
  closeModal: () => void;
  /**
   * Reached through the button, which is disabled until the box is ticked.
   */
  retrieveKeyPressed: () => void;
}

/**
 * Kept apart from the props above because the intro view supplies these two itself, and the screen
 * needn't know of them.
 */
interface Agreement {
  hasAgreed: boolean;
  setHasAgreed: (hasAgreed: boolean) => void;
}

const { link } = AppConfig;

/** Asks a guest who shares the room to agree to the terms before the key comes. */
export function SecondGuestDialog({
  nricPassport,
  guestName,
  guestID,
  closeModal,
  retrieveKeyPressed,
  hasAgreed,
  setHasAgreed,
}: SecondGuestDialogProps & Agreement) {
  const { t } = useTranslation();
  const styles = useThemeAwareObject(createStyles);
  // Pairs of label and value, in the order they are drawn. The label is also the React key, so the
  // four translations must differ from one another in every language. Both name lines are cut from
  // the one guestName, which therefore needs its square brackets. An empty passport number skips
  // the masking and leaves its value blank; otherwise the masked form is what is drawn.
  const facts = [
    [t('member_id_text'), guestID],
    [t('profile.your_name_text'), getUserFirstName(guestName)],
    [t('profile.family_name_text'), getUserLastName(guestName)],
    [t('profile.nric_passport_text'), nricPassport && getMaskedNRIC(nricPassport)],
  ];
  return (
    <KeyDialog
      onClose={closeModal}
      buttons={
        <ActionButtonV2
          primary
          disabled={!hasAgreed}
          buttonText={t('retrieve_your_digital_key')}
          onPress={retrieveKeyPressed}
        />
      }
    >
      {facts.map(([label, value]) => (
        <View key={label}>
          <Text style={styles.label}>{label}</Text>
          <Text style={styles.value}>{value}</Text>
        </View>
      ))}
      <View style={styles.terms}>
        <CheckboxV2
          right
          medium
          checkboxText={t('terms_and_conditions_confirmation')}
          selected={hasAgreed}
          onChange={setHasAgreed}
        />
        <Button.LinkButton
          underline
          buttonText={t('terms_and_conditions_link').trim()}
          onPress={() => openExternalApp('Terms', link.MOBILE_CHECK_IN_TERMS_AND_CONDITIONS_URL)}
        />
      </View>
      <FaqLine
        onPress={() =>
          openExternalApp('FAQ', inLanguage(link.DIGITAL_KEY_FAQ_EN_URL, link.DIGITAL_KEY_FAQ_CN_URL))
        }
      />
    </KeyDialog>
  );
}

/**
 * The checkbox and the link may wrap onto two lines when the translated texts are long.
 */
const createStyles = ({ color, fonts, spacing }: Theme) =>
  StyleSheet.create({
    terms: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: spacing.single },
    label: { ...fonts.smallRegular, color: color.quietText },
    value: fonts.mediumBold,
  });
