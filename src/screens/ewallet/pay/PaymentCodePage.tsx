/*
 * Draws a payment code with its remaining time and the member's id below it. The code's whole
 * state comes in from usePaymentCode, which the caller runs with its own handlers, so this page
 * keeps none and only passes renew and retry back. It shows one of three things: a retry notice, a
 * loader, or the code itself.
 */
import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { Image, StyleSheet, Text, View } from 'react-native';
import { TitledPage } from '../../../components/frames/TitledPage';
import { RetryNotice } from '../../../components/layout/RetryNotice';
import { ViewWithLoader } from '../../../components/layout/ViewWithLoader';
import { ExpiringCode } from '../../../components/qr/ExpiringCode';
import { useAppSelector } from '../../../store/hooks';
import { Images } from '../../../theme/images';
import { useThemeAwareObject } from '../../../theme/ThemeProvider';
import type { Theme } from '../../../theme/theme';
import type { usePaymentCode } from './usePaymentCode';

interface PaymentCodePageProps {
  title: string;
  /**
   * The hook's result is taken whole, so a value added there reaches this page without a change to
   * the type.
   */
  paymentCode: ReturnType<typeof usePaymentCode>;
  /** Stands above the code. */
  children: ReactNode;
}

/** Shows a payment code to whoever is to scan it. */
export function PaymentCodePage({ title, paymentCode, children }: PaymentCodePageProps) {
  const { t } = useTranslation();
  const styles = useThemeAwareObject(createStyles);
  const memberId = useAppSelector(({ user }) => user.memberid);
  // The failure meant here is that of fetching the wallet keys, and retry fetches them again.
  // Trouble while asking about a payment goes to the caller's handlers instead and leaves the code
  // on the page.
  const { code, timeLeft, isExpired, renew, hasFailed, retry } = paymentCode;

  // The failure is looked at first: without keys the code is still empty, and the loader would
  // otherwise go on with no way to retry. An expired code keeps its text, so it stays on the page
  // with renew at hand and doesn't bring the loader back.
  return (
    <TitledPage title={title} showInitialAnimation>
      {hasFailed ? (
        <RetryNotice onRetry={retry} />
      ) : (
        <ViewWithLoader isLoading={!code}>
          <View style={styles.page}>
            {children}
            <ExpiringCode
              value={code}
              label={title}
              timeLeft={timeLeft}
              isExpired={isExpired}
              onRenew={renew}
            />
            <View style={styles.member}>
              <Image source={Images.bookingValmoraLogoRed} resizeMode="contain" style={styles.brand} />
              <View style={styles.memberTexts}>
                <Text allowFontScaling={false} style={styles.memberId}>
                  {memberId}
                </Text>
                <Text allowFontScaling={false} style={styles.caption}>
                  {t('member_id_text')}
                </Text>
              </View>
            </View>
          </View>
        </ViewWithLoader>
      )}
    </TitledPage>
  );
}

const createStyles = ({ fonts, spacing }: Theme) =>
  StyleSheet.create({
    page: { flexGrow: 1, alignItems: 'center', gap: spacing.wide, padding: spacing.wide },
    member: { flexDirection: 'row', alignItems: 'center', gap: spacing.double },
    brand: { width: 56, height: 48 },
    memberTexts: { flexShrink: 1 },
    memberId: fonts.largeBold,
    caption: fonts.smallRegular,
  });
