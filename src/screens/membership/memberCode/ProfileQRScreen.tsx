import { useTranslation } from 'react-i18next';
import { Image, StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { CollapsableNavbar } from '../../../components/frames/CollapsableNavbar';
import { PageTopNavigation } from '../../../components/frames/PageTopNavigation';
import { useFrameWidth } from '../../../components/frames/useFrameWidth';
import { LoaderV2 } from '../../../components/layout/LoaderV2';
import { RetryNotice } from '../../../components/layout/RetryNotice';
import { QRCodeImage } from '../../../components/qr/QRCodeImage';
import { goTo, navigationRef } from '../../../navigation/goTo';
import { PROFILE_STACK_NAV } from '../../../navigation/routes';
import { useParams } from '../../../navigation/useParams';
import { Images } from '../../../theme/images';
import { useThemeAwareObject } from '../../../theme/ThemeProvider';
import type { Theme } from '../../../theme/theme';
import { useQrCode } from './useQrCode';

const HEADER_HEIGHT = 70;

/** The member's QR code, which is good for a short while. */
export function ProfileQRScreen() {
  const { t } = useTranslation();
  const styles = useThemeAwareObject(createStyles);
  const params = useParams('profile-qr-screen');
  const { status, payload, timeLeft, fetchCode } = useQrCode(params);
  const size = 0.7 * useFrameWidth();

  return (
    <CollapsableNavbar
      headerElm={PageTopNavigation}
      headerHeight={HEADER_HEIGHT}
      headerProps={{
        label: t('profileScreen.my_qr_code'),
        navigation: navigationRef,
        qrScannerIcon: true,
        onScan: () => goTo(PROFILE_STACK_NAV.zoomQRScreen),
      }}
      scrollContainerStyle={styles.page}
    >
      {status === 'failed' && <RetryNotice onRetry={fetchCode} />}
      {status === 'loading' && (
        <View style={[styles.waiting, { width: size, height: size }]}>
          <LoaderV2 />
        </View>
      )}
      {payload && (status === 'valid' || status === 'expired') && (
        <>
          <StatusLine timeLeft={timeLeft} isExpired={status === 'expired'} />
          <View>
            <View accessible role="img" aria-label={t('profileScreen.my_qr_code')}>
              <QRCodeImage value={payload} size={size} />
            </View>
            {status === 'expired' && <Renewal onPress={fetchCode} />}
          </View>
        </>
      )}
      <View style={styles.member}>
        <Image alt="" source={Images.bookingValmoraLogoRed} resizeMode="contain" style={styles.logo} />
        <Text allowFontScaling={false} style={styles.memberId}>
          {params.memberid}
        </Text>
        <Text style={styles.caption}>{t('member_id_text')}</Text>
      </View>
    </CollapsableNavbar>
  );
}

function StatusLine({ timeLeft, isExpired }: { timeLeft: string; isExpired: boolean }) {
  const { t } = useTranslation();
  const styles = useThemeAwareObject(createStyles);
  return (
    <View style={styles.statusLine}>
      {isExpired ? (
        <>
          <Text allowFontScaling={false} style={styles.status}>
            {t('qr.expired_part1')}
          </Text>
          <Image alt="" source={Images.refreshSolidBg} style={styles.smallRefresh} />
          <Text allowFontScaling={false} style={styles.status}>
            {t('qr.expired_part2')}
          </Text>
        </>
      ) : (
        !!timeLeft && (
          <Text allowFontScaling={false} style={styles.status}>
            {t('qr.expires_in_part1')}
            <Text style={styles.timeLeft}>{` ${timeLeft} `}</Text>
            {t('qr.expires_in_part2')}
          </Text>
        )
      )}
    </View>
  );
}

/** Covers a code that no longer works. */
function Renewal({ onPress }: { onPress: () => void }) {
  const { t } = useTranslation();
  const styles = useThemeAwareObject(createStyles);
  return (
    <TouchableOpacity
      accessibilityRole="button"
      aria-label={t('refresh_text')}
      onPress={onPress}
      style={styles.renewal}
    >
      <View style={styles.cover} />
      <Image alt="" source={Images.refreshSolidBg} style={styles.largeRefresh} />
    </TouchableOpacity>
  );
}

const createStyles = ({ color, fonts, spacing }: Theme) =>
  StyleSheet.create({
    page: {
      flexGrow: 1,
      alignItems: 'center',
      justifyContent: 'center',
      gap: spacing.double,
      padding: spacing.double,
    },
    waiting: { alignItems: 'center', justifyContent: 'center' },
    statusLine: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      flexWrap: 'wrap',
      minHeight: 24,
    },
    status: fonts.mediumRegular,
    timeLeft: { ...fonts.mediumBold, color: color.primary },
    smallRefresh: { width: 14, height: 14 },
    renewal: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
    cover: { ...StyleSheet.absoluteFill, backgroundColor: color.white, opacity: 0.9 },
    largeRefresh: { width: 120, height: 120 },
    member: { alignItems: 'center', gap: spacing.single },
    logo: { width: 160, height: 48 },
    memberId: fonts.xlargeBold,
    caption: fonts.mediumRegular,
  });
