import { useTranslation } from 'react-i18next';
import { Image, StyleSheet, Text, View } from 'react-native';
import { useAlert } from '../../../components/dialogs/AlertProvider';
import { useFailureAlert } from '../../../components/dialogs/useFailureAlert';
import { CollapsableNavbar } from '../../../components/frames/CollapsableNavbar';
import { PageTopNavigation } from '../../../components/frames/PageTopNavigation';
import { RetryNotice } from '../../../components/layout/RetryNotice';
import { ViewWithLoader } from '../../../components/layout/ViewWithLoader';
import { ExpiringCode } from '../../../components/qr/ExpiringCode';
import { goTo, navigationRef } from '../../../navigation/goTo';
import { endOnHomePage } from '../../../navigation/resetTabs';
import { HOME_STACK_NAV } from '../../../navigation/routes';
import { useAppDispatch, useAppSelector } from '../../../store/hooks';
import { Images } from '../../../theme/images';
import { useThemeAwareObject } from '../../../theme/ThemeProvider';
import type { Theme } from '../../../theme/theme';
import { refreshPurses } from '../api';
import { usePaymentCode } from './usePaymentCode';

/** The member's payment code, for a merchant to scan. */
export function EWalletPayScreen() {
  const { t } = useTranslation();
  const styles = useThemeAwareObject(createStyles);
  const dispatch = useAppDispatch();
  const memberId = useAppSelector(({ user }) => user.memberid);
  const showAlert = useAlert();
  const showFailure = useFailureAlert();
  const { code, timeLeft, isExpired, renew, hasFailed, retry } = usePaymentCode({
    onDone: (result) => {
      if (result.item) refreshPurses(dispatch, result.item);
      endOnHomePage(HOME_STACK_NAV.ewalletReceiptScreen, { result });
    },
    onPinWanted: (transaction) => goTo(HOME_STACK_NAV.ewalletEnterPinScreen, { transaction }),
    onRefused: (message) => showAlert(message),
    onFailed: showFailure,
  });

  return (
    <CollapsableNavbar
      showInitialAnimation
      headerElm={PageTopNavigation}
      headerHeight={70}
      headerProps={{ label: t('navbar.zin_qr'), navigation: navigationRef }}
      scrollContainerStyle={styles.page}
    >
      {hasFailed ? (
        <RetryNotice onRetry={retry} />
      ) : (
        <ViewWithLoader isLoading={!code}>
          <View style={styles.content}>
            <Image alt="" source={Images.zin_shortcut} resizeMode="contain" style={styles.logo} />
            <ExpiringCode
              value={code}
              label={t('navbar.zin_qr')}
              timeLeft={timeLeft}
              isExpired={isExpired}
              onRenew={renew}
            />
            <View style={styles.member}>
              <Image alt="" source={Images.bookingValmoraLogoRed} resizeMode="contain" style={styles.brand} />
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
    </CollapsableNavbar>
  );
}

const createStyles = ({ fonts, spacing }: Theme) =>
  StyleSheet.create({
    page: { alignItems: 'center' },
    content: { alignItems: 'center', gap: spacing.wide, padding: spacing.wide },
    logo: { width: 96, height: 96 },
    member: { flexDirection: 'row', alignItems: 'center', gap: spacing.double },
    brand: { width: 56, height: 48 },
    memberTexts: { flexShrink: 1 },
    memberId: fonts.largeBold,
    caption: fonts.smallRegular,
  });
