/*
 * Draws the page on which a one-time code is typed, checked or asked for again. The route params
 * choose the wording and the picture, while useOtp holds the typed digits, both countdowns and the
 * two busy flags. Typing goes through enterCode, which returns cleaned digits as the field's
 * value, and "Verify" opens only at exactly six of them. The link for another code shows the
 * remaining wait until it may be pressed.
 */
import { useTranslation } from 'react-i18next';
import { Image, StyleSheet, Text, View } from 'react-native';
import { Button } from '../../../components/buttons/Button';
import { FormInput } from '../../../components/forms/FormInput';
import { FIELD_EDGE, GlassCard } from '../../../components/frames/GlassCard';
import { PageComponent } from '../../../components/frames/PageComponent';
import { PicturePage } from '../../../components/frames/PicturePage';
import { useParams } from '../../../navigation/useParams';
import { Images } from '../../../theme/images';
import { useThemeAwareObject } from '../../../theme/ThemeProvider';
import type { Theme } from '../../../theme/theme';
import { minutesAndSeconds } from './useCountdowns';
import { useOtp } from './useOtp';

/** Takes the six digits that were just sent, for every flow that proves a contact. */
export function OtpScreen() {
  const { t } = useTranslation();
  const styles = useThemeAwareObject(createStyles);
  const params = useParams('otp-view-screen');
  const { code, enterCode, seconds, isVerifying, isResending, verify, resend } = useOtp(params);
  // The comparison ignores case, so "EMAIL" gives "email"; another platform or none gives
  // "mobile". The result completes the translation keys and picks the picture, so it must stay one
  // of these two words.
  const channel = params.otpSentPlatform?.toLowerCase() === 'email' ? 'email' : 'mobile';
  // The resend countdown is not held at zero: 75 seconds into a wait of 60 it stands at -15.
  // Testing for more than zero keeps the link open then.
  const mustWait = seconds.resend > 0;

  return (
    <PicturePage header={<PageComponent.PageHeader headerText={t(`otp.verify_${channel}_header`)} />}>
      <Image source={Images.contactMethod[channel].gold} resizeMode="contain" style={styles.icon} />
      <GlassCard style={styles.card}>
        <Text style={styles.text}>{params.message || t(`otp.sentTo.${channel}`)}</Text>
        <FormInput.FormTextInput
          value={code}
          placeholder={t('otp.enterOtpHere')}
          keyboardType="number-pad"
          autoComplete="one-time-code"
          textContentType="oneTimeCode"
          maxLength={6}
          onChangeText={enterCode}
        />
        <Text style={styles.text}>
          {t('otp.expireIn1')} {minutesAndSeconds(seconds.expiry)} {t('otp.expireIn2')}
        </Text>
        <View>
          <Text style={styles.text}>{t(`otp.didNotReceive.${channel}`)}</Text>
          <Button.LinkButton
            bold
            disabled={mustWait}
            isLoading={isResending}
            buttonText={
              mustWait
                ? t('otp.tryAgainCountdown', { countdownSeconds: seconds.resend })
                : t('otp.tryAgain_text')
            }
            onPress={resend}
          />
          {channel === 'email' && <Text style={styles.hint}>{t('otp.emailJunkHints')}</Text>}
        </View>
        <Button.ActionButton
          buttonStyle={FIELD_EDGE}
          buttonText={t('button.verify_text')}
          disabled={code.length !== 6}
          isLoading={isVerifying}
          onPress={verify}
        />
      </GlassCard>
    </PicturePage>
  );
}

/**
 * Kept outside the component, so useThemeAwareObject receives the same function on each render.
 */
const createStyles = ({ fonts, spacing }: Theme) =>
  StyleSheet.create({
    icon: { alignSelf: 'center', width: 110, height: 110 },
    card: { gap: spacing.double, padding: spacing.double },
    text: { ...fonts.mediumRegular, textAlign: 'center' },
    hint: { ...fonts.smallRegular, textAlign: 'center' },
  });
