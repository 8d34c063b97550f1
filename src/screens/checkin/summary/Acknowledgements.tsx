/*
 * Draws the two consents and the choice of the automatic check-in as checkboxes. The parent owns
 * the consents and gets a new object through onChange, while the automatic check-in brings its own
 * setter and lock from the summary. Only the address of the opened terms is kept here.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text } from 'react-native';
import { ModalWebView } from '../../../components/dialogs/ModalWebView';
import { CheckboxV2 } from '../../../components/forms/CheckboxV2';
import { AppConfig } from '../../../config/appConfig';
import { useThemeAwareObject } from '../../../theme/ThemeProvider';
import type { Theme } from '../../../theme/theme';
import { CheckinCard } from '../CheckinCard';
import type { Summary } from './useSummary';

/**
 * Both have to be true before the button of the summary page is enabled.
 */
export type Consents = { isDetailsConfirmed: boolean; isTermsAccepted: boolean };

interface AcknowledgementsProps {
  consents: Consents;
  /**
   * Gets both consents, with the untouched one copied along, so the parent can store the object as
   * it is.
   */
  onChange: (consents: Consents) => void;
  autoCheckIn: Summary['autoCheckIn'];
}

export function Acknowledgements({ consents, onChange, autoCheckIn }: AcknowledgementsProps) {
  const { t } = useTranslation();
  const styles = useThemeAwareObject(createStyles);
  // Doubles as the open flag: the web view is mounted while an address is set, and closing it
  // clears the address.
  const [termsUrl, setTermsUrl] = useState('');
  // A leading blank in the translation parts the link from the sentence before it. spokenLabel
  // relies on that blank, because it joins the two texts with nothing in between.
  const link = t('terms_and_conditions_link');
  const openTerms = () => setTermsUrl(AppConfig.link.MOBILE_CHECK_IN_TERMS_AND_CONDITIONS_URL);
  const look = { right: true, medium: true, textStyle: styles.text };
  return (
    <CheckinCard title={t('checkin_acknowledgement')}>
      <CheckboxV2
        {...look}
        selected={consents.isDetailsConfirmed}
        onChange={(isDetailsConfirmed) => onChange({ ...consents, isDetailsConfirmed })}
        checkboxText={t('guest_detail_confirmation')}
      />
      <CheckboxV2
        {...look}
        selected={consents.isTermsAccepted}
        onChange={(isTermsAccepted) => onChange({ ...consents, isTermsAccepted })}
        spokenLabel={t('terms_and_conditions_confirmation') + link}
        checkboxText={
          <>
            {t('terms_and_conditions_confirmation')}
            {/* The blank before the link's words isn't underlined. */}
            {link.startsWith(' ') && ' '}
            <Text role="link" onPress={openTerms} style={styles.link}>
              {link.trimStart()}
            </Text>
          </>
        }
      />
      <CheckboxV2
        {...look}
        selected={autoCheckIn.isChosen}
        disable={autoCheckIn.isLocked}
        onChange={autoCheckIn.choose}
        checkboxText={t('auto_check_in_text')}
      />
      {!!termsUrl && <ModalWebView url={termsUrl} animationType="slide" modalclose={() => setTermsUrl('')} />}
    </CheckinCard>
  );
}

const createStyles = ({ color, fonts }: Theme) =>
  StyleSheet.create({
    text: fonts.mediumRegular,
    link: { color: color.primary, textDecorationLine: 'underline' },
  });
