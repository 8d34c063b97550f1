/*
 * Lets the member choose how to top up and opens the screen for it. The methods come from the
 * feature flags in the store, cut down to the types that METHODS knows. Choosing one only stores
 * it; the footer button then calls the open of its METHODS entry.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text } from 'react-native';
import { Button } from '../../../components/buttons/Button';
import { Chevron } from '../../../components/forms/selects/Chevron';
import { SelectControl } from '../../../components/forms/selects/SelectControl';
import type { TextKey } from '../../../i18n/textKeys';
import { goTo } from '../../../navigation/goTo';
import { HOME_STACK_NAV } from '../../../navigation/routes';
import { store } from '../../../store/store';
import { useThemeAwareObject } from '../../../theme/ThemeProvider';
import type { Theme } from '../../../theme/theme';
import { isTrue } from '../../../utils/isTrue';
import { WalletPage } from '../WalletPage';
import { cashTopUpFlags, type MethodFlag } from './topUpFlags';

/**
 * Maps the type of a method flag to its label and its screen. The flag's type is a plain string,
 * so the value may be undefined and each lookup has to allow for that. A new method needs an entry
 * here, or it is filtered out of the list.
 */
const METHODS: Record<string, { label: TextKey; open: () => void } | undefined> = {
  fpx: { label: 'ewallet.online_topup', open: () => goTo(HOME_STACK_NAV.ewalletTopupScreen) },
  kiosk: { label: 'ewallet.kiosk_topup', open: () => goTo(HOME_STACK_NAV.ewalletTopupKioskScreen) },
  pin: { label: 'ewallet.pincode_topup', open: () => goTo(HOME_STACK_NAV.ewalletTopUpPinScreen) },
};

/** The first step of a top-up: how the money is to come. */
export function EWalletTopupSelectionScreen() {
  const { t } = useTranslation();
  const styles = useThemeAwareObject(createStyles);
  // Read once when the screen mounts, so the rows don't change under the member if the flags do.
  // With the types fpx, pin and card, card is dropped for want of an entry. Inactive methods are
  // kept here and closed in the list by isClosed.
  const [offered] = useState(() =>
    (cashTopUpFlags(store.getState().home.apiStatus).method ?? []).filter(({ type }) => METHODS[type]),
  );
  const [chosen, setChosen] = useState<MethodFlag>();
  // The rows have passed the filter above, so the fallback label is there for the type checker.
  const labelOf = ({ type }: MethodFlag) => t(METHODS[type]?.label ?? 'ewallet.topup_method');

  // Until something is chosen, the button is disabled and the control shows the placeholder.
  return (
    <WalletPage
      title={t('top_up_ewallet')}
      footer={
        <Button.ActionButton
          buttonText={t('ewallet.next_capital')}
          disabled={!chosen}
          onPress={() => chosen && METHODS[chosen.type]?.open()}
        />
      }
    >
      <Text style={styles.caption}>{t('ewallet.topup_method')}</Text>
      <SelectControl
        data={offered}
        rowText={labelOf}
        isClosed={({ active }) => !isTrue(active)}
        onSelect={setChosen}
        renderButton={(method) => (
          <Text style={method ? styles.chosen : styles.placeholder}>
            {method ? labelOf(method) : t('please_select_text')}
          </Text>
        )}
        renderIcon={(isOpen) => <Chevron isOpen={isOpen} isFaint={false} />}
        buttonStyle={styles.select}
      />
    </WalletPage>
  );
}

const createStyles = ({ color, fonts, spacing }: Theme) =>
  StyleSheet.create({
    caption: { ...fonts.mediumBold, fontSize: 18 },
    select: {
      minHeight: 48,
      paddingHorizontal: spacing.single,
      borderBottomWidth: 1,
      borderColor: color.mediumGrey,
    },
    chosen: fonts.mediumRegular,
    placeholder: { ...fonts.mediumRegular, color: color.quietText },
  });
