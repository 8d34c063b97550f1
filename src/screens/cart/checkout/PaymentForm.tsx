/*
 * Collects what has to be settled before a guest can pay: a way to pay, if money is due, and two
 * ticked consents. The choice belongs to the caller and arrives through payModes, while the
 * consents and the open web views are state of this form and are gone when it unmounts. The button
 * calls onCheckout only when nothing is lacking and the form isn't locked; the payment itself is
 * the caller's work.
 */
import { useEffect, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { ActionButton } from '../../../components/buttons/ActionButton';
import { Modal } from '../../../components/dialogs/Modal';
import { ModalWebView } from '../../../components/dialogs/ModalWebView';
import { Checkbox } from '../../../components/forms/Checkbox';
import { DropdownV2 } from '../../../components/forms/selects/DropdownV2';
import type { SelectHandle } from '../../../components/forms/selects/SelectControl';
import { Marked } from '../../../components/layout/Marked';
import { LEGAL_LINKS } from '../../../config/legalLinks';
import { inLanguage } from '../../../i18n/i18n';
import { fontBook } from '../../../theme/styleTables';
import { useThemeAwareObject } from '../../../theme/ThemeProvider';
import type { Theme } from '../../../theme/theme';
import { automationId } from '../../../utils/automationId';
import type { usePayModes } from './usePayModes';

interface PaymentFormProps {
  /** Left out when there is nothing to pay in money. */
  payModes?: ReturnType<typeof usePayModes>;
  /**
   * While this is empty, pressing the link to the terms opens nothing.
   */
  termsHtml: string;
  /**
   * Disables the dropdown, both checkboxes and the button; the links to the legal texts still
   * work.
   */
  isLocked: boolean;
  onCheckout: () => void;
}

const getHTMLText = (title: string, html: string) => `<h3>${title}</h3>${html}`;

/** The way to pay, both consents, and the button that pays. */
export function PaymentForm({ payModes, termsHtml, isLocked, onCheckout }: PaymentFormProps) {
  const { t } = useTranslation();
  const styles = useThemeAwareObject(createStyles);
  // Follows the checkbox through its two callbacks. The checkbox isn't given this value, so
  // setting it from elsewhere would not change the tick that the guest sees.
  const [hasAgreed, setHasAgreed] = useState(false);
  const [hasConsented, setHasConsented] = useState(false);
  const [isTermsOpen, setIsTermsOpen] = useState(false);
  // Serves as the open flag too: the web view shows while there is an address, and closing it sets
  // an empty one.
  const [privacyUrl, setPrivacyUrl] = useState('');

  // The language is looked up at the press, not when the form is rendered.
  const openPdpsWebLink = () => setPrivacyUrl(inLanguage(LEGAL_LINKS.pdpa.en, LEGAL_LINKS.pdpa.mandarin));
  // Without payModes no choice is needed, and the two consents are enough. With them, the
  // checkboxes stay disabled until a way to pay is chosen, so the guest has to choose first and
  // tick afterwards.
  const isChoiceMissing = payModes !== undefined && !payModes.choice;
  const dropdown = useRef<SelectHandle>(null);
  // Resets the dropdown when the form opens without a choice and whenever a choice is withdrawn
  // later. Choosing something makes the flag false, which resets nothing. The optional call covers
  // a dropdown that has not handed over its handle.
  useEffect(() => {
    if (isChoiceMissing) dropdown.current?.reset();
  }, [isChoiceMissing]);

  return (
    <View style={styles.form}>
      {payModes && (
        <View style={styles.payModes}>
          <Text {...automationId('HotelSummaryView.Text07')} style={fontBook.bodyNewBoldGrey}>
            {t('payment_method_text')}
          </Text>
          <Marked name="HotelSummaryView.Dropdown01">
            <DropdownV2
              setRef={(handle) => {
                // A ref holds the handle, so receiving it doesn't render the form again.
                dropdown.current = handle;
              }}
              options={payModes.labels}
              value={payModes.choice?.label}
              placeholder={payModes.isRetrieving ? payModes.labels[0] : t('payment_method_select')}
              disabled={isLocked || payModes.isRetrieving}
              onChange={payModes.choosePayMode}
              pickerContainerStyle={styles.dropdown}
            />
          </Marked>
        </View>
      )}
      <Marked name="HotelSummaryView.Checkbox01">
        <Checkbox
          disabled={isChoiceMissing || isLocked}
          onChecked={() => setHasAgreed(true)}
          onUnchecked={() => setHasAgreed(false)}
        >
          <Text style={styles.consent}>
            {t('summaryTncText')}
            <Text role="link" onPress={() => setIsTermsOpen(termsHtml !== '')} style={styles.link}>
              {t('terms.roomReservationTnc')}
            </Text>
          </Text>
        </Checkbox>
      </Marked>
      <Marked name="HotelSummaryView.Checkbox02">
        <Checkbox
          disabled={isChoiceMissing || isLocked}
          onChecked={() => setHasConsented(true)}
          onUnchecked={() => setHasConsented(false)}
        >
          <Text style={styles.consent}>
            {t('summaryPdpsDeclaration')}
            <Text role="link" onPress={openPdpsWebLink} style={styles.link}>
              {t('terms.pdps')}
            </Text>
            {t('signup.signupTermsPdps2')}
          </Text>
        </Checkbox>
      </Marked>
      <Text {...automationId('HotelSummaryView.Text08')} style={styles.invoice}>
        {t('proceed_text')}
      </Text>
      <ActionButton
        automationID="_HotelSummarycheckout"
        buttonText={t('checkout_text')}
        primary
        extraLarge
        disabled={!hasAgreed || !hasConsented || isChoiceMissing || isLocked}
        onPress={onCheckout}
        buttonStyle={styles.button}
      />
      {isTermsOpen && (
        <ModalWebView
          htmlContent={getHTMLText(t('terms_conditions_end'), termsHtml)}
          animationType="slide"
          modalclose={() => setIsTermsOpen(false)}
        />
      )}
      {!!privacyUrl && <Modal.ModalWebView url={privacyUrl} onClose={() => setPrivacyUrl('')} />}
    </View>
  );
}

/**
 * The consent text takes the width beside its box and wraps there. The button centres itself, as
 * the column would otherwise stretch it to full width.
 */
const createStyles = ({ spacing }: Theme) =>
  StyleSheet.create({
    form: { gap: spacing.wide },
    payModes: { gap: spacing.single },
    dropdown: { minHeight: 44, paddingHorizontal: spacing.single },
    consent: { ...fontBook.bodyRegular, flex: 1, marginLeft: spacing.single },
    link: { ...fontBook.linkRed, textDecorationLine: 'underline' },
    invoice: fontBook.bodyRegular,
    button: { alignSelf: 'center' },
  });
