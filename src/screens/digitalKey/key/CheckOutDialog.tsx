/*
 * Asks the guest to copy a displayed code before the check-out button works. The code, the typed
 * digits and the verdict on them come from one hook result that the caller passes in. Typing goes
 * back through its setter, and after a wrong entry the cells shake and then clear the digits.
 */
import { useTranslation } from 'react-i18next';
import { Image, StyleSheet, Text } from 'react-native';
import { ActionButtonV2 } from '../../../components/buttons/ActionButtonV2';
import { Images } from '../../../theme/images';
import { useThemeAwareObject } from '../../../theme/ThemeProvider';
import type { Theme } from '../../../theme/theme';
import { KeyDialog } from '../KeyDialog';
import { CodeCells } from './CodeCells';
import type { useCheckOutCode } from './useCheckOutCode';

interface CheckOutDialogProps {
  /**
   * Takes its type from the hook itself, so the dialog follows when the hook's result changes.
   */
  code: ReturnType<typeof useCheckOutCode>;
  onClose: () => void;
  onCheckOut: () => void;
}

/** The last question before the check-out, which ends the key. */
export function CheckOutDialog({ code, onClose, onCheckOut }: CheckOutDialogProps) {
  const { t } = useTranslation();
  const styles = useThemeAwareObject(createStyles);
  // The number of cells comes from the code's own length: a code of 4, 8, 2 and 1 is shown as 4821
  // above four cells.
  return (
    <KeyDialog
      onClose={onClose}
      buttons={
        <ActionButtonV2
          primary
          disabled={!code.isRight}
          buttonText={t('digitalKey.checkout_btn')}
          onPress={onCheckOut}
        />
      }
    >
      <Text style={styles.code}>{code.code.join('')}</Text>
      <Text style={styles.text}>{t('digitalKey.enter_code')}</Text>
      <CodeCells
        length={code.code.length}
        label={t('digitalKey.enter_code')}
        value={code.typed}
        onChange={code.setTyped}
        isWrong={code.isWrong}
        onShaken={() => code.setTyped('')}
      />
      <Image source={Images.digitalKey.random} resizeMode="contain" style={styles.picture} />
      <Text style={styles.text}>{t('digitalKey.checkout_desc')}</Text>
    </KeyDialog>
  );
}

/**
 * The negative margin matches the letter spacing to keep the digits centred, so change both
 * numbers together.
 */
const createStyles = ({ fonts }: Theme) =>
  StyleSheet.create({
    code: { ...fonts.xxlargeBold, letterSpacing: 16, marginRight: -16, textAlign: 'center' },
    text: { ...fonts.mediumRegular, textAlign: 'center' },
    picture: { alignSelf: 'center', width: 160, height: 100 },
  });
