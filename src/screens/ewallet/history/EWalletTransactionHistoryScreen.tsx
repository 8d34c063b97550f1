/*
 * Shows the wallet's transactions grouped by day, loads more as the member scrolls, and can share
 * a picture of the page. The history hook holds the rows and a status, and that status decides
 * what is drawn: a loader over the page, a retry notice, a button to view the transactions, or the
 * list with its footer. Choosing a filter happens on a separate page, which reports back through a
 * callback of the same hook.
 */
import { useMemo, useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { SectionList, StyleSheet, Text, View } from 'react-native';
import { Button } from '../../../components/buttons/Button';
import { IconButton } from '../../../components/buttons/IconButton';
import { TitledPage } from '../../../components/frames/TitledPage';
import { EmptyNotice } from '../../../components/layout/EmptyNotice';
import { RetryNotice } from '../../../components/layout/RetryNotice';
import { Spinner } from '../../../components/layout/Spinner';
import { ViewWithLoader } from '../../../components/layout/ViewWithLoader';
import { goTo } from '../../../navigation/goTo';
import { HOME_STACK_NAV } from '../../../navigation/routes';
import { shareReceipt } from '../../../services/shareReceipt';
import { Images } from '../../../theme/images';
import { useThemeAwareObject } from '../../../theme/ThemeProvider';
import type { Theme } from '../../../theme/theme';
import { TransactionRow } from './TransactionRow';
import { groupByDay } from './transactionRows';
import { useHistory } from './useHistory';

/** What has come into the wallet and gone out of it. */
export function EWalletTransactionHistoryScreen() {
  const { t } = useTranslation();
  const styles = useThemeAwareObject(createStyles);
  const history = useHistory();
  // Points at the view that is shared as a picture: the filter bar and the list, without the
  // page's title. That view is marked as not collapsable, since Android may otherwise flatten it
  // away and leave no native view to capture.
  const picture = useRef<View>(null);

  // The old rows are cleared before the filter page opens. That page calls the callback with a
  // period index and a purse only when the member confirms; going back in another way brings no
  // new choice.
  function openSort() {
    history.clear();
    goTo(HOME_STACK_NAV.eWalletTransactionHistorySortScreen, { sortFuntion: history.updateStateFromSort });
  }

  // The page's own scrolling is off because the list scrolls by itself. Inside another vertical
  // scroller it would lose its windowing, and reaching the end would no longer be noticed
  // properly.
  return (
    <ViewWithLoader isLoading={history.status === 'loading'}>
      <TitledPage
        title={t('navbar.transactionHistoryEwallet')}
        bar={{
          actions: [
            <IconButton
              key="share"
              iconImage={Images.download}
              iconStyle={styles.icon}
              spokenLabel={t('shareReceipt')}
              onPress={() => shareReceipt(picture)}
            />,
          ],
        }}
        headerHeight={86}
        showInitialAnimation
        scrollEnabled={false}
        scrollContainerStyle={styles.frame}
      >
        <View ref={picture} collapsable={false} style={styles.page}>
          <View style={styles.bar}>
            <Text style={styles.barText}>{t('navbar.sort_filter')}</Text>
            <IconButton
              iconImage={Images.SortFilter}
              iconStyle={styles.icon}
              spokenLabel={t('navbar.sort_filter')}
              onPress={openSort}
            />
          </View>
          <Transactions history={history} />
        </View>
      </TitledPage>
    </ViewWithLoader>
  );
}

function Transactions({ history }: { history: ReturnType<typeof useHistory> }) {
  const { t } = useTranslation();
  const styles = useThemeAwareObject(createStyles);
  const { rows, status, reload, loadMore } = history;
  // Grouped again only when the rows change, not when the status alone does, such as on starting
  // to load more.
  const days = useMemo(() => groupByDay(rows), [rows]);

  // Only a failure without rows takes over the page. When rows are already there, they stay
  // readable and the retry link goes below them in the footer.
  if (status === 'failed' && rows.length === 0) return <RetryNotice onRetry={reload} />;
  // Differs from a history without transactions, which shows the list's own empty notice: here the
  // rows are yet to be asked for, so there is a button to do it.
  if (status === 'emptied')
    return (
      <EmptyNotice text="">
        <Button.ActionButton outline buttonText={t('ewallet.view_transactions')} onPress={reload} />
      </EmptyNotice>
    );
  // Transaction ids serve as keys and must be unique across all days. The threshold of 0.1 asks
  // for more once the end is within a tenth of the list's visible height.
  return (
    <SectionList
      sections={days}
      keyExtractor={({ id }) => id}
      renderItem={({ item }) => <TransactionRow transaction={item} />}
      renderSectionHeader={({ section }) => (
        <Text role="heading" style={styles.day}>
          {section.title}
        </Text>
      )}
      stickySectionHeadersEnabled={false}
      ListEmptyComponent={<EmptyNotice />}
      ListFooterComponent={
        <>
          {status === 'loadingMore' && <Spinner style={styles.more} />}
          {status === 'failed' && <Button.LinkButton buttonText={t('retry_text')} onPress={reload} />}
        </>
      }
      onEndReached={loadMore}
      onEndReachedThreshold={0.1}
      style={styles.list}
    />
  );
}

/**
 * Frame, page and list all have flex 1: the list needs a bounded height to scroll within, and
 * loses it if one of them is dropped.
 */
const createStyles = ({ color, fonts, spacing }: Theme) =>
  StyleSheet.create({
    frame: { flex: 1 },
    page: { flex: 1, backgroundColor: color.background },
    icon: { width: 44, height: 44 },
    bar: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      paddingLeft: spacing.wide,
      paddingRight: spacing.double,
      backgroundColor: color.darkGrey,
    },
    barText: { ...fonts.mediumBold, color: color.white },
    list: { flex: 1 },
    day: {
      ...fonts.smallBold,
      paddingVertical: spacing.single,
      paddingHorizontal: spacing.wide,
      backgroundColor: color.lightGrey,
    },
    more: { margin: spacing.double },
  });
