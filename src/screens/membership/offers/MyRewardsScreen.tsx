/*
 * Decides from the store whether the offer wallet is open, and shows either the wallet or a
 * message. The open wallet has its own component, so `useOfferWallet` runs only once the feature
 * is active. Both ways share `RewardsPage` for the title and the frame.
 */
import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { FlatList, RefreshControl, StyleSheet, Text } from 'react-native';
import { RefreshButton } from '../../../components/buttons/RefreshButton';
import { HeadedPage } from '../../../components/frames/HeadedPage';
import { LoaderV2 } from '../../../components/layout/LoaderV2';
import { RetryNotice } from '../../../components/layout/RetryNotice';
import { useAppSelector } from '../../../store/hooks';
import { useTheme, useThemeAwareObject } from '../../../theme/ThemeProvider';
import type { Theme } from '../../../theme/theme';
import { isTrue } from '../../../utils/isTrue';
import { getErrorMessage } from '../../../utils/requests/errorMessage';
import { OfferWallet } from './OfferWallet';
import { useOfferWallet } from './useOfferWallet';

/** The offer wallet, or why it is closed. */
export function MyRewardsScreen() {
  const { t } = useTranslation();
  const styles = useThemeAwareObject(createStyles);
  // Until `apiStatus` is there the feature is undefined, which counts as closed and shows the
  // general message.
  const feature = useAppSelector(({ home }) => home.apiStatus?.offerwallet);
  if (isTrue(feature?.active)) return <OpenWallet />;
  return (
    <RewardsPage>
      <Text style={styles.closed}>{getErrorMessage(feature ?? {}) || t('error.backShortly')}</Text>
    </RewardsPage>
  );
}

function OpenWallet() {
  const { theme } = useTheme();
  const styles = useThemeAwareObject(createStyles);
  // No categories and no failure means that the wallet is still loading.
  const { hasFailed, categories, isOutdated, isRefreshing, refresh, retry } = useOfferWallet();

  // Three states that exclude each other. A failure wins over categories that are already there,
  // hiding both the list and the refresh button in favour of the retry. Pulling the list down and
  // pressing the button call the same `refresh` and share `isRefreshing`.
  return (
    <RewardsPage
      action={categories && !hasFailed && <RefreshButton isLoading={isRefreshing} onPress={refresh} />}
    >
      {hasFailed && <RetryNotice onRetry={retry} />}
      {!hasFailed && !categories && <LoaderV2 />}
      {!hasFailed && categories && (
        // A list, though of one: those inside it then draw only what is near the screen.
        <FlatList
          data={[categories]}
          renderItem={({ item }) => <OfferWallet categories={item} isOutdated={isOutdated} />}
          showsVerticalScrollIndicator={false}
          refreshControl={
            <RefreshControl
              refreshing={isRefreshing}
              onRefresh={refresh}
              tintColor={theme.color.primary}
              colors={[theme.color.primary]}
            />
          }
          style={styles.page}
        />
      )}
    </RewardsPage>
  );
}

/**
 * The children reach `HeadedPage` through the spread, together with the action, if there is one.
 */
function RewardsPage(props: { action?: ReactNode; children: ReactNode }) {
  const { t } = useTranslation();
  return <HeadedPage title={t('navbar.myrewards')} {...props} />;
}

const createStyles = ({ fonts, spacing }: Theme) =>
  StyleSheet.create({
    page: { flex: 1, width: '100%' },
    closed: { ...fonts.mediumRegular, padding: spacing.wide, textAlign: 'center' },
  });
