/*
 * Draws the member's code page from the status that `useQrCode` reports, with the member id below
 * it in each state. The hook owns the code's life: it fetches on opening, counts down and expires.
 * The page returns control to it through `fetchCode`, which serves both the retry after a failure
 * and the renewal of an expired code.
 */
import { useTranslation } from 'react-i18next';
import { Image, StyleSheet, Text, View } from 'react-native';
import { TitledPage } from '../../../components/frames/TitledPage';
import { LoaderV2 } from '../../../components/layout/LoaderV2';
import { RetryNotice } from '../../../components/layout/RetryNotice';
import { ExpiringCode } from '../../../components/qr/ExpiringCode';
import { useCodeSize } from '../../../components/qr/LargeCode';
import { goTo } from '../../../navigation/goTo';
import { PROFILE_STACK_NAV } from '../../../navigation/routes';
import { useParams } from '../../../navigation/useParams';
import { Images } from '../../../theme/images';
import { useThemeAwareObject } from '../../../theme/ThemeProvider';
import type { Theme } from '../../../theme/theme';
import { useQrCode } from './useQrCode';

/** The member's QR code, which is good for a short while. */
export function ProfileQRScreen() {
  const { t } = useTranslation();
  const styles = useThemeAwareObject(createStyles);
  // The parameters have no fallback here, so the page must be opened with them: the hook and the
  // member id below read them directly.
  const params = useParams('profile-qr-screen');
  const { status, payload, timeLeft, fetchCode } = useQrCode(params);
  // The waiting box takes this size in both directions, so the loader has a square of its own
  // while no code is drawn.
  const size = useCodeSize();

  // The payload outlives its validity, so the status has to be tested too: during a renewal the
  // old payload is still there, but 'loading' hides it. An expired code stays drawn, marked by
  // `isExpired`, so that it can be renewed in place.
  return (
    <TitledPage
      title={t('profileScreen.my_qr_code')}
      bar={{ qrScannerIcon: true, onScan: () => goTo(PROFILE_STACK_NAV.zoomQRScreen) }}
      scrollContainerStyle={styles.page}
    >
      {status === 'failed' && <RetryNotice onRetry={fetchCode} />}
      {status === 'loading' && (
        <View style={[styles.waiting, { width: size, height: size }]}>
          <LoaderV2 />
        </View>
      )}
      {payload && (status === 'valid' || status === 'expired') && (
        <ExpiringCode
          value={payload}
          label={t('profileScreen.my_qr_code')}
          timeLeft={timeLeft}
          isExpired={status === 'expired'}
          onRenew={fetchCode}
        />
      )}
      <View style={styles.member}>
        <Image source={Images.bookingValmoraLogoRed} resizeMode="contain" style={styles.logo} />
        <Text allowFontScaling={false} style={styles.memberId}>
          {params.memberid}
        </Text>
        <Text style={styles.caption}>{t('member_id_text')}</Text>
      </View>
    </TitledPage>
  );
}

const createStyles = ({ fonts, spacing }: Theme) =>
  StyleSheet.create({
    page: {
      flexGrow: 1,
      alignItems: 'center',
      justifyContent: 'center',
      gap: spacing.double,
      padding: spacing.double,
    },
    waiting: { alignItems: 'center', justifyContent: 'center' },
    member: { alignItems: 'center', gap: spacing.single },
    logo: { width: 160, height: 48 },
    memberId: fonts.xlargeBold,
    caption: fonts.mediumRegular,
  });
