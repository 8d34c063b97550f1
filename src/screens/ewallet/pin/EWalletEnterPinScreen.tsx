import { useTranslation } from 'react-i18next';
import { Image, StyleSheet, Text, View } from 'react-native';
import { Button } from '../../../components/buttons/Button';
import { InputField } from '../../../components/forms/InputField';
import { TitledPage } from '../../../components/frames/TitledPage';
import { ViewWithLoader } from '../../../components/layout/ViewWithLoader';
import { goTo } from '../../../navigation/goTo';
import { HOME_STACK_NAV } from '../../../navigation/routes';
import { useParams } from '../../../navigation/useParams';
import { Images } from '../../../theme/images';
import { useThemeAwareObject } from '../../../theme/ThemeProvider';
import type { Theme } from '../../../theme/theme';
import { usePinEntry } from './usePinEntry';

/** Asks for the payment PIN. */
export function EWalletEnterPinScreen() {
  const { t } = useTranslation();
  const styles = useThemeAwareObject(createStyles);
  const { pin, setPin, isBusy, confirm } = usePinEntry(useParams('ewallet-enter-pin-screen'));
  const resetPin = () => goTo(HOME_STACK_NAV.contactAuthActivationScreen, { action: 'FORGET_PIN' });

  return (
    <ViewWithLoader isLoading={isBusy}>
      <TitledPage title="">
        <View style={styles.content}>
          <Text role="heading" style={styles.title}>
            {t('enter_six_digit')}
          </Text>
          <Image alt="" source={Images.keyIcon} resizeMode="contain" style={styles.key} />
          <InputField
            password
            isPrivate
            fieldName="pin"
            placeHolderText={t('enter_six_digit')}
            keyboardType="number-pad"
            maxLength={8}
            value={pin}
            onChange={(_, text) => setPin(text)}
            onSubmitEditing={confirm}
          />
          <Button.ActionButton
            buttonText={t('settingsCard.confirm_text').toUpperCase()}
            buttonStyle={styles.confirm}
            onPress={confirm}
          />
          <Button.LinkButton buttonText={t('forget_pin')} textStyle={styles.forgotten} onPress={resetPin} />
        </View>
      </TitledPage>
    </ViewWithLoader>
  );
}

const createStyles = ({ color, fonts, spacing }: Theme) =>
  StyleSheet.create({
    content: { alignItems: 'center', gap: spacing.wide, padding: spacing.wide },
    title: fonts.largeBoldPrimary,
    key: { width: 96, height: 96, tintColor: color.primary },
    confirm: { alignSelf: 'stretch' },
    forgotten: { color: color.quietText },
  });
