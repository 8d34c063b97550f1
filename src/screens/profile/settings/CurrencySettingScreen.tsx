/*
 * Lists the currencies from `useCurrencies` and changes the currency only after an alert is
 * confirmed. The tick compares each `dccode` with the one in the `home` state, so it moves when
 * the store changes and not at the press. After a failed load a button below the list tries again.
 */
import { useTranslation } from 'react-i18next';
import { Button } from '../../../components/buttons/Button';
import { goBack } from '../../../navigation/goTo';
import { systemAlert } from '../../../platform/systemAlert';
import type { Currency } from '../../../services/engine/currency';
import { useAppSelector } from '../../../store/hooks';
import { ChoicePage } from './ChoicePage';
import { useCurrencies } from './useCurrencies';

/** The currency in which the member sees prices and pays. */
export function CurrencySettingScreen() {
  const { t } = useTranslation();
  const present = useAppSelector(({ home }) => home.dccode);
  const { isLoading, hasFailed, currencies, reload, choose } = useCurrencies();

  // Only OK passes the currency to `choose`. Cancel does more than close the alert: it also leaves
  // this page.
  const confirm = (currency: Currency) =>
    systemAlert('SLValmora', t('auth.wipecart'), [
      { text: t('ok_text'), onPress: () => choose(currency) },
      { text: t('contentDetails.cancelButton').toUpperCase(), style: 'cancel', onPress: goBack },
    ]);

  return (
    <ChoicePage
      id="CurrencySettingView"
      listId="View02"
      title={t('settingsCard.currency_text')}
      isLoading={isLoading}
      choices={currencies}
      nameOf={({ name }) => name}
      textIdOf={({ dccode }) => dccode}
      isChosen={({ dccode }) => dccode === present}
      onChoose={confirm}
    >
      {hasFailed && <Button.LinkButton buttonText={t('retry_text')} onPress={reload} />}
    </ChoicePage>
  );
}
