/*
 * Draws the settings of a repeating top-up: a switch, an amount and a row for the source of the
 * money. The switch and the amount live in this component's state alone, so they are gone once the
 * screen unmounts. The money line and the presets write to the same amount, so the last one used
 * wins.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Image, StyleSheet, Text, View } from 'react-native';
import { Button } from '../../../components/buttons/Button';
import { Divider } from '../../../components/layout/Divider';
import { Images } from '../../../theme/images';
import { useThemeAwareObject } from '../../../theme/ThemeProvider';
import type { Theme } from '../../../theme/theme';
import { AMOUNT_FRAME, WalletPage } from '../WalletPage';
import { MoneyInput, PresetAmounts } from './AmountField';

/** The form of a top-up that repeats by itself. The wallet offers none yet, so that nothing is sent. */
export function EWalletTopupAutoScreen() {
  const { t } = useTranslation();
  const styles = useThemeAwareObject(createStyles);
  // Starts off each time the screen mounts. The switch changes only itself; the other inputs stay
  // usable either way.
  const [isOn, setIsOn] = useState(false);
  // Kept as text just as typed, without the parsing that AmountField does. A tap on 100 stores
  // "100", which replaces what was in the line.
  const [amount, setAmount] = useState('');
  return (
    <WalletPage
      title={t('ewallet.auto_topup')}
      frameId={AMOUNT_FRAME}
      footer={<Button.ActionButton buttonText={t('reload_text')} />}
    >
      <View style={styles.row}>
        <Text style={styles.label}>{t('ewallet.auto_topup')}</Text>
        <Button.ToggleButton
          value={isOn}
          onValueChange={setIsOn}
          leftValue={t('ewallet.auto_topup_off')}
          rightValue={t('ewallet.auto_topup_on')}
          spokenLabel={t('ewallet.auto_topup')}
        />
      </View>
      <Text style={styles.label}>{t('ewallet.auto_topup_below')}</Text>
      <MoneyInput keyboardType="number-pad" value={amount} onChangeText={setAmount} />
      <Text style={styles.label}>{t('ewallet.auto_topup_amount')}</Text>
      <PresetAmounts onChoose={(value) => setAmount(String(value))} />
      <Text style={styles.label}>{t('ewallet.auto_topup_source')}</Text>
      <View style={styles.row}>
        <Text style={styles.text}>{t('ewallet.auto_topup_cards')}</Text>
        <Image source={Images.rightRed} resizeMode="contain" style={styles.arrow} />
      </View>
      <Divider />
    </WalletPage>
  );
}

/**
 * minHeight keeps the switch row and the source row equally tall, though their contents differ.
 */
const createStyles = ({ color, fonts }: Theme) =>
  StyleSheet.create({
    row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', minHeight: 44 },
    label: fonts.mediumBold,
    text: fonts.mediumRegular,
    arrow: { width: 16, height: 16, tintColor: color.mediumGrey },
  });
