/*
 * Shows the form on which a new payment PIN is typed twice and confirmed. State and checks live in
 * usePinSetUp: typed text goes to enterPin and enterConfirmation, comes back as form.pin and
 * form.confirmation, and the button calls confirm. The page itself only draws what the hook
 * returns, and hands isBusy to the loader around it.
 */
import { useTranslation } from 'react-i18next';
import { Image, StyleSheet, Text } from 'react-native';
import { Button } from '../../../components/buttons/Button';
import { FormInput } from '../../../components/forms/FormInput';
import { FIELD_EDGE, GlassCard } from '../../../components/frames/GlassCard';
import { PageComponent } from '../../../components/frames/PageComponent';
import { PicturePage } from '../../../components/frames/PicturePage';
import { TopLanguageComponent } from '../../../components/frames/TopLanguageComponent';
import { ViewWithLoader } from '../../../components/layout/ViewWithLoader';
import { PAYMENT_PIN } from '../../../constants/paymentPin';
import { useParams } from '../../../navigation/useParams';
import { Images } from '../../../theme/images';
import { useThemeAwareObject } from '../../../theme/ThemeProvider';
import type { Theme } from '../../../theme/theme';
import { usePinSetUp } from './usePinSetUp';

/**
 * Spread into both fields so that they take the same input; with different limits, a PIN typed in
 * one might not fit in the other. The number pad only chooses a keyboard, and pasted text may
 * still hold other characters, which the hook strips.
 */
const PIN_FIELD = {
  password: true,
  maxLength: PAYMENT_PIN.most,
  keyboardType: 'number-pad',
  autoComplete: 'off',
} as const;

/** Takes the wallet's new payment PIN. */
export function SecurePinScreen() {
  const { t } = useTranslation();
  const styles = useThemeAwareObject(createStyles);
  // The route's params bring the otp that was typed before this page, which the hook sends along
  // with the PIN.
  const form = usePinSetUp(useParams('secure-pin-screen'));
  // The button is enabled once both entries are long enough, even if they differ, and confirm then
  // tells of the mismatch. Both fields are controlled, so a character that the hook strips doesn't
  // stay in the field.
  return (
    <ViewWithLoader isLoading={form.isBusy}>
      <PicturePage header={<PageComponent.PageHeader headerText="" rightAction={<TopLanguageComponent />} />}>
        <GlassCard style={styles.card}>
          <Text role="heading" style={styles.title}>
            {t('settingsCard.enter_pin')}
          </Text>
          <Image
            source={Images.keyIcon}
            resizeMode="contain"
            tintColor={styles.title.color}
            style={styles.key}
          />
          <FormInput.FormTextInput
            {...PIN_FIELD}
            value={form.pin}
            placeholder={t('settingsCard.enter_pin_here')}
            onChangeText={form.enterPin}
          />
          <Text style={styles.hint}>{t('new_pin_requirements')}</Text>
          <FormInput.FormTextInput
            {...PIN_FIELD}
            value={form.confirmation}
            placeholder={t('settingsCard.enter_confirm_pin_here')}
            onChangeText={form.enterConfirmation}
          />
          <Button.ActionButton
            buttonStyle={FIELD_EDGE}
            buttonText={t('button.confirm_text').toUpperCase()}
            disabled={!form.canConfirm}
            onPress={form.confirm}
          />
        </GlassCard>
      </PicturePage>
    </ViewWithLoader>
  );
}

/**
 * The key picture takes its tint from the title's colour, so the title needs a font style that
 * sets one.
 */
const createStyles = ({ fonts, spacing }: Theme) =>
  StyleSheet.create({
    card: { gap: spacing.single },
    title: { ...fonts.largeBoldPrimary, textAlign: 'center' },
    key: { alignSelf: 'center', width: 72, height: 72, marginVertical: spacing.single },
    hint: { ...fonts.smallRegularPrimary, marginHorizontal: 10, textAlign: 'center' },
  });
