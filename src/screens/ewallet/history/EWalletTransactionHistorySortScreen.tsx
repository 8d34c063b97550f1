/*
 * Lets the member pick one period and one purse, and gives both to the callback that came with the
 * navigation parameters. The choices are kept as positions in lists and stay local until the
 * button is pressed, so leaving the page otherwise changes nothing. One radio group component
 * draws both lists and leaves the chosen position to the page.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { Button } from '../../../components/buttons/Button';
import { goBack } from '../../../navigation/goTo';
import { useParams } from '../../../navigation/useParams';
import { useThemeAwareObject } from '../../../theme/ThemeProvider';
import type { Theme } from '../../../theme/theme';
import { WalletPage } from '../WalletPage';
import { PERIODS } from './periods';

/**
 * Positions here must match those of the translated texts in the component, as one index serves
 * both.
 */
const PURSES = ['VP', 'SLCC', 'SLRC', ''] as const;
const ALL = PURSES.indexOf('');

/** Chooses the period and the purse of the history below. */
export function EWalletTransactionHistorySortScreen() {
  const { t } = useTranslation();
  const { sortFuntion } = useParams('ewallet-transaction-history-sort-screen');
  // Begins at the first period each time the page opens; the choice made earlier isn't passed in.
  const [period, setPeriod] = useState(0);
  const [purse, setPurse] = useState(ALL);
  const purses = [
    t('ewallet.valmora_Points'),
    'ZinCash (ZC)',
    'ZinTreats (ZT)',
    t('ewallet.sort.display_all'),
  ];

  // The period goes out as an index and the purse as its code: the second and third choices, 1 and
  // 2, give SLCC and SLRC. The callback runs before the page goes back, so the history has the new
  // filter by the time it is seen.
  function confirm() {
    sortFuntion(period, PURSES[purse]);
    goBack();
  }

  return (
    <WalletPage
      title={t('navbar.sort_filter')}
      footer={<Button.ActionButton buttonText={t('ok_text')} onPress={confirm} />}
    >
      <Choices
        label={t('ewallet.sort.month')}
        texts={PERIODS.map((period) => t(period))}
        chosen={period}
        onChoose={setPeriod}
        hasColumns
      />
      <Choices label={t('ewallet.sort.payment')} texts={purses} chosen={purse} onChoose={setPurse} />
    </WalletPage>
  );
}

interface ChoicesProps {
  label: string;
  texts: string[];
  chosen: number;
  onChoose: (index: number) => void;
  hasColumns?: boolean;
}

/**
 * The texts are keys too, so no two in a group may be alike. What is reported is the position,
 * which keeps the choice independent of the language.
 */
function Choices({ label, texts, chosen, onChoose, hasColumns }: ChoicesProps) {
  const styles = useThemeAwareObject(createStyles);
  return (
    <View role="radiogroup" aria-label={label} style={styles.choices}>
      <Text style={styles.label}>{label}</Text>
      {texts.map((text, index) => (
        <TouchableOpacity
          key={text}
          accessibilityRole="radio"
          aria-checked={index === chosen}
          onPress={() => onChoose(index)}
          style={[styles.choice, hasColumns && styles.half, index === chosen && styles.chosen]}
        >
          <Text style={[styles.text, index === chosen && styles.chosenText]}>{text}</Text>
        </TouchableOpacity>
      ))}
    </View>
  );
}

/**
 * The label's full width pushes the choices onto the next line. Half choices start from 40%, so
 * two fit in a row where three would need 120%, and they grow to fill it; a last one left alone
 * takes the whole row.
 */
const createStyles = ({ color, fonts, spacing }: Theme) =>
  StyleSheet.create({
    choices: { flexDirection: 'row', flexWrap: 'wrap', gap: spacing.double },
    label: { ...fonts.mediumBold, width: '100%' },
    choice: {
      alignItems: 'center',
      justifyContent: 'center',
      width: '100%',
      minHeight: 48,
      padding: spacing.single,
      borderRadius: 8,
      backgroundColor: color.lightGrey,
    },
    half: { flexGrow: 1, flexBasis: '40%', width: undefined },
    chosen: { backgroundColor: color.primary },
    text: { ...fonts.smallBold, textAlign: 'center' },
    chosenText: { color: color.white },
  });
