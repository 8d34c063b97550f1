/*
 * Draws the form for a top-up by online banking. A preset or the typed field fills one shared
 * Amount, proceed checks it against the limits from the store, and an amount without problems goes
 * to the order of useOnlineTopUp. Once that hook gives a bankPage address, a dialog shows the
 * bank's page and passes its addresses back until the hook clears it. The proceed button waits for
 * the consent given in the footer.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Keyboard, Pressable, StyleSheet, Text, View } from 'react-native';
import { Button } from '../../../components/buttons/Button';
import { PaymentDialog } from '../../../components/dialogs/PaymentDialog';
import { CheckboxV2 } from '../../../components/forms/CheckboxV2';
import { Dropdown } from '../../../components/forms/selects/Dropdown';
import { LEGAL_LINKS } from '../../../config/legalLinks';
import { goTo } from '../../../navigation/goTo';
import { HOME_STACK_NAV } from '../../../navigation/routes';
import { systemAlert } from '../../../platform/systemAlert';
import { useAppSelector } from '../../../store/hooks';
import { useThemeAwareObject } from '../../../theme/ThemeProvider';
import type { Theme } from '../../../theme/theme';
import { WalletPage } from '../WalletPage';
import { AmountField, PresetAmounts } from './AmountField';
import { type Amount, NO_AMOUNT, presetAmount } from './amount';
import { BankPage } from './BankPage';
import { cashTopUpFlags } from './topUpFlags';
import { useOnlineTopUp } from './useOnlineTopUp';

/** Tops the cash purse up from the member's bank account. */
export function EWalletTopupScreen() {
  const { t } = useTranslation();
  const styles = useThemeAwareObject(createStyles);
  // Limits that the flags leave undefined become 0 and infinity, so the comparisons in proceed
  // need no extra case: no positive amount lies below the one or above the other.
  const { minAmount = 0, maxAmount = Number.POSITIVE_INFINITY } = useAppSelector(({ home }) =>
    cashTopUpFlags(home.apiStatus),
  );
  // The text starts as a short '0' in place of the '0.00' of NO_AMOUNT. The value is 0 all the
  // same, which keeps the dropdown disabled and makes proceed refuse.
  const [amount, setAmount] = useState<Amount>({ ...NO_AMOUNT, text: '0' });
  const [hasConsented, setHasConsented] = useState(false);
  const topUp = useOnlineTopUp();
  const onlineBanking = t('ewallet.online_bankin');

  function proceed() {
    Keyboard.dismiss();
    // Each check gives its text or false, and the filter keeps the texts. With limits of 10 and
    // 500, an amount of 0 breaks the first two rules, 5 breaks the second and 600 the third, while
    // 10 and 500 themselves pass.
    const problems = [
      amount.value === 0 && t('ewallet.amount_cannot_empty'),
      amount.value < minAmount && `${t('ewallet.min_value')}${minAmount}`,
      amount.value > maxAmount && `${t('ewallet.max_value_error')}${maxAmount}`,
    ].filter((problem) => problem !== false);
    // Each broken rule gets an alert of its own. The order starts when there was none; it handles
    // its failures itself, so its promise isn't awaited.
    for (const problem of problems) systemAlert('', problem);
    if (problems.length === 0) void topUp.order(amount.value);
  }

  // The limits are shown only when both are known. Where the maximum's label starts with a Chinese
  // comma, the replace turns " 10 ，" into "10，"; other texts pass unchanged. The dialog stands
  // beside WalletPage and lives as long as bankPage is set. Closing it must go through
  // closeBankPage, since the order is still waiting for the page to end.
  return (
    <>
      <WalletPage
        title={t('top_up_ewallet')}
        isBusy={topUp.isBusy}
        footer={
          <>
            <Consent isGiven={hasConsented} onChange={setHasConsented} />
            <Button.ActionButton
              buttonText={t('sr_proceed_text')}
              disabled={!hasConsented}
              onPress={proceed}
            />
          </>
        }
      >
        <PresetAmounts onChoose={(value) => setAmount(presetAmount(value))} />
        <AmountField amount={amount} onChange={setAmount} />
        {minAmount > 0 && Number.isFinite(maxAmount) && (
          <Text style={styles.limits}>
            {`${t('ewallet.min_value')} ${minAmount} ${t('ewallet.max_value')}${maxAmount}`
              // Chinese does without blanks beside its comma.
              .replace(/ (\S+) ，/, '$1，')}
          </Text>
        )}
        <View style={styles.method}>
          <Text style={styles.label}>{t('payment_method')}</Text>
          <Dropdown
            options={[onlineBanking]}
            value={onlineBanking}
            disabled={amount.value === 0}
            onChange={() => undefined}
          />
        </View>
      </WalletPage>
      {topUp.bankPage && (
        <PaymentDialog title={onlineBanking} onClose={topUp.closeBankPage}>
          <BankPage url={topUp.bankPage} onAddress={topUp.followBankPage} onLost={topUp.closeBankPage} />
        </PaymentDialog>
      )}
    </>
  );
}

/** The document holds a form of its own that has no use here. */
const WITHOUT_FIELDS = "document.querySelectorAll('input').forEach((field) => field.remove()); true;";

/**
 * Holds no state of its own: the screen's hasConsented decides what the box shows and whether the
 * button works. The link is a separate target, so opening the terms doesn't tick the box.
 */
function Consent({ isGiven, onChange }: { isGiven: boolean; onChange: (isGiven: boolean) => void }) {
  const { t } = useTranslation();
  const styles = useThemeAwareObject(createStyles);
  const { FPX_TERMS } = LEGAL_LINKS;
  // Both languages get the same document. The script takes its input elements out, so the member
  // can read there but not fill anything in.
  const openTerms = () =>
    goTo(HOME_STACK_NAV.ewalletTermCondition, {
      webUrl: { en: FPX_TERMS, mandarin: FPX_TERMS },
      injectedJavaScript: WITHOUT_FIELDS,
      privacyPolicy: false,
    });
  return (
    <View style={styles.consent}>
      <CheckboxV2
        medium
        right
        selected={isGiven}
        onChange={onChange}
        checkboxText={t('ewallet.fpx_terms').trim()}
        textStyle={styles.consentText}
      />
      <Pressable role="link" hitSlop={10} onPress={openTerms} style={styles.terms}>
        <Text style={styles.link}>{t('ewallet.fpx_terms2').trim()}</Text>
      </Pressable>
    </View>
  );
}

/**
 * The alignSelf of terms keeps the link as narrow as its text; stretched over the row, it would
 * open the terms from the blank space beside it too.
 */
const createStyles = ({ fonts, spacing }: Theme) =>
  StyleSheet.create({
    limits: fonts.smallRegular,
    method: { gap: spacing.single, marginTop: spacing.double },
    label: fonts.mediumBold,
    consent: { marginTop: spacing.wide },
    consentText: fonts.smallRegular,
    terms: { alignSelf: 'flex-start', marginLeft: 30 },
    link: { ...fonts.smallRegularPrimary, textDecorationLine: 'underline' },
  });
