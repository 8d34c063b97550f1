/*
 * Shows the consent boxes for a new account and tells the parent whether enough has been ticked.
 * Each box sets one flag, the two flags and the account kind give hasConsented, and an effect
 * passes that on. A card sign-up has a header and two boxes, any other kind one box. The links
 * inside the labels hand an address to the parent and leave the opening to it.
 */
import { type ReactNode, useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { Checkbox } from '../../../components/forms/Checkbox';
import { LEGAL_LINKS } from '../../../config/legalLinks';
import { inLanguage } from '../../../i18n/i18n';
import { useThemeAwareObject } from '../../../theme/ThemeProvider';
import type { Theme } from '../../../theme/theme';
import type { AccountKind } from './signUpForm';

interface ConsentBoxesProps {
  kind: AccountKind;
  /** Whether everything has been agreed to that this kind of account needs. */
  onChange: (hasConsented: boolean) => void;
  onOpenPage: (address: string) => void;
}

export function ConsentBoxes({ kind, onChange, onOpenPage }: ConsentBoxesProps) {
  const { t } = useTranslation();
  const styles = useThemeAwareObject(createStyles);
  const [hasReadStatement, setHasReadStatement] = useState(false);
  const [hasReadTerms, setHasReadTerms] = useState(false);
  // The terms box is not shown for 'online', so its flag must not count there. With the statement
  // alone ticked, 'online' gives true and 'card' gives false.
  const hasConsented = hasReadStatement && (hasReadTerms || kind === 'online');
  // Also reports the starting false. Pass a stable onChange, because a new function on each render
  // runs the effect again each time.
  useEffect(() => onChange(hasConsented), [hasConsented, onChange]);

  // The language is chosen at the press, not when the text is drawn.
  const link = (text: string, { en, mandarin }: (typeof LEGAL_LINKS)['pdpa']) => (
    <Text role="link" style={styles.link} onPress={() => onOpenPage(inLanguage(en, mandarin))}>
      {text}
    </Text>
  );
  const box = (setIsTicked: (isTicked: boolean) => void, label: ReactNode) => (
    <Checkbox onChecked={() => setIsTicked(true)} onUnchecked={() => setIsTicked(false)}>
      <Text style={styles.label}>{label}</Text>
    </Checkbox>
  );
  const isCard = kind === 'card';

  return (
    <View style={styles.boxes}>
      {isCard && <Text style={styles.header}>{t('signup.signupKRXHeader')}</Text>}
      {box(
        setHasReadStatement,
        <>
          {t(isCard ? 'signup.signupKRXPdps' : 'signup.signupTermsPdps')}
          {link(t('terms.pdps'), LEGAL_LINKS.pdpa)}
          {t('signup.signupTermsPdps2')}
        </>,
      )}
      {isCard &&
        box(
          setHasReadTerms,
          <>
            {t('signup.signupKRXTnc')}
            {link(t('terms.tnc'), LEGAL_LINKS.termsOfService)}
          </>,
        )}
    </View>
  );
}

const createStyles = ({ fonts, spacing }: Theme) =>
  StyleSheet.create({
    boxes: { gap: spacing.double, padding: spacing.single },
    header: fonts.smallRegularOnPrimary,
    label: { ...fonts.smallRegularOnPrimary, flex: 1, lineHeight: 20, marginStart: spacing.single },
    link: { ...fonts.smallBoldOnPrimary, fontSize: 14, textDecorationLine: 'underline' },
  });
