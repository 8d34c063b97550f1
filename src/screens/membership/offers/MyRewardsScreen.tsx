import { useTranslation } from 'react-i18next';
import { Platform, RefreshControl, ScrollView, StyleSheet, Text, View } from 'react-native';
import { Button } from '../../../components/buttons/Button';
import { AppImageBackground } from '../../../components/frames/AppImageBackground';
import { PageHeader } from '../../../components/frames/PageHeader';
import { LoaderV2 } from '../../../components/layout/LoaderV2';
import { RetryNotice } from '../../../components/layout/RetryNotice';
import { useAppSelector } from '../../../store/hooks';
import { useTheme, useThemeAwareObject } from '../../../theme/ThemeProvider';
import type { Theme } from '../../../theme/theme';
import { getErrorMessage } from '../../../utils/errorMessage';
import { isTrue } from '../../../utils/flags';
import { OfferWallet } from './OfferWallet';
import { useOfferWallet } from './useOfferWallet';

/** The offer wallet, or why it is closed. */
export function MyRewardsScreen() {
  const { t } = useTranslation();
  const styles = useThemeAwareObject(createStyles);
  const feature = useAppSelector(({ home }) => home.apiStatus?.offerwallet);
  if (isTrue(feature?.active)) return <OpenWallet />;
  return (
    <RewardsPage>
      <Text style={styles.closed}>{getErrorMessage(feature ?? {}) || t('error.backShortly')}</Text>
    </RewardsPage>
  );
}

/** Browsers have no pull to refresh. */
const needsButton = Platform.OS === 'web';

function OpenWallet() {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const styles = useThemeAwareObject(createStyles);
  const { hasFailed, categories, isRefreshing, refresh, retry } = useOfferWallet();

  return (
    <RewardsPage
      action={
        needsButton &&
        categories &&
        !hasFailed && (
          <Button.LinkButton
            buttonText={t('refresh_text')}
            isLoading={isRefreshing}
            onPress={refresh}
            buttonStyle={styles.refreshButton}
          />
        )
      }
    >
      {hasFailed && <RetryNotice onRetry={retry} />}
      {!hasFailed && !categories && <LoaderV2 />}
      {!hasFailed && categories && (
        <ScrollView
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
        >
          <OfferWallet categories={categories} />
        </ScrollView>
      )}
    </RewardsPage>
  );
}

function RewardsPage({ action, children }: { action?: React.ReactNode; children: React.ReactNode }) {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const styles = useThemeAwareObject(createStyles);
  return (
    <AppImageBackground>
      <View style={styles.page}>
        <PageHeader
          headerText={t('navbar.myrewards')}
          headerTextStyle={styles.header}
          backIconColor={theme.color.primary}
          rightAction={action}
          rightActionStyle={styles.action}
        />
        {children}
      </View>
    </AppImageBackground>
  );
}

const createStyles = ({ color, fonts, spacing }: Theme) =>
  StyleSheet.create({
    page: { flex: 1, width: '100%' },
    header: { color: color.darkGrey },
    action: { width: 'auto' },
    refreshButton: { minWidth: 60 },
    closed: { ...fonts.mediumRegular, padding: spacing.wide, textAlign: 'center' },
  });
