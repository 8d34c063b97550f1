/*
 * Shows the points total handed over by the previous page, above the transactions that
 * `usePointsHistory` loads for the member. The hook owns loading, paging and failure; the screen
 * only picks what to show for each state. Sections come ready grouped and ordered, and are drawn
 * by `Section` and `Entry` as they stand.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { LinkButton } from '../../../components/buttons/LinkButton';
import { TitledPage } from '../../../components/frames/TitledPage';
import { RetryNotice } from '../../../components/layout/RetryNotice';
import { Spinner } from '../../../components/layout/Spinner';
import { inLanguage } from '../../../i18n/i18n';
import { useParams } from '../../../navigation/useParams';
import { useThemeAwareObject } from '../../../theme/ThemeProvider';
import type { Theme } from '../../../theme/theme';
import type { HistoryEntry, HistorySection } from './historySections';
import { usePointsHistory } from './usePointsHistory';

const HEADER_HEIGHT = 90;
/**
 * Gives dates such as "08 Jan 2027".
 */
const DAY = 'DD MMM YYYY';

/** The member's latest points transactions. */
export function TransactionViewScreen() {
  const { t } = useTranslation();
  const styles = useThemeAwareObject(createStyles);
  const { VP = '0', memberid } = useParams('transaction-view-screen');
  // A failure takes the place of the spinner, so the two never show together. Neither hides the
  // sections already loaded: they stay above the notice or the spinner while more is fetched or a
  // retry is offered.
  const { status, failure, sections, expiryDate, canLoadMore, loadMore, retry } = usePointsHistory(memberid);
  // A dash becomes '0.00', which as a number isn't above zero, so the line about expiring points
  // is left out too. That line also needs an `expiryDate`, so a total of '120' alone doesn't bring
  // it up.
  const total = VP === '-' ? '0.00' : VP;

  return (
    <TitledPage
      headerHeight={HEADER_HEIGHT}
      title={t('navbar.transactions_text')}
      bar={{ popup: true, backButton: false }}
      showInitialAnimation
      scrollContainerStyle={styles.page}
    >
      <Text style={styles.total}>{total}</Text>
      <Text style={styles.caption}>{t('accountCard.total_valmora_points_text')}</Text>
      {Number(total) > 0 && !!expiryDate && (
        <Text style={styles.expiry}>{[total, t('will_expire_on_text'), expiryDate].join(' ')}</Text>
      )}
      {sections.map((section, index) => (
        <Section key={index} {...section} />
      ))}
      {!!failure && <RetryNotice text={failure} onRetry={retry} />}
      {!failure && status === 'loading' && <Spinner size="large" style={styles.loading} />}
      {status === 'empty' && <Text style={styles.notice}>{t('transaction.not_found')}</Text>}
      {canLoadMore && (
        <LinkButton
          primary
          bold
          medium
          buttonText={t('load_more_text')}
          onPress={loadMore}
          buttonStyle={styles.loadMore}
        />
      )}
      <View style={styles.footer}>
        <Text style={styles.footerTitle}>{t('transaction.all_transaction_text')}</Text>
        <Text style={styles.footerTitle}>{t('transaction.disclaimer')}</Text>
        <Text style={styles.footerText}>{t('transaction.description')}</Text>
      </View>
    </TitledPage>
  );
}

/**
 * One group of entries under its heading: today's with the full date, any other with its month
 * alone. The entries of a month fall on different days, so they are told to show their own dates.
 */
function Section({ isToday, date, entries }: HistorySection) {
  const { t } = useTranslation();
  const styles = useThemeAwareObject(createStyles);
  // `locale` returns a copy, so the Chinese month name stays in this label and `date` keeps its
  // own locale for the full date. January reads "Jan" in English and "1月" in Chinese.
  const monthLabel = date.locale(inLanguage('en', 'zh-cn')).format('MMM');
  return (
    <View>
      <Text role="heading" style={styles.sectionTitle}>
        {isToday
          ? t('accountCard.transactions_today', { date: date.format(DAY) })
          : t('accountCard.transactions_in', { monthLabel })}
      </Text>
      {entries.map((entry) => (
        <Entry key={entry.id} {...entry} isDated={!isToday} />
      ))}
    </View>
  );
}

/**
 * The date is left out under today's heading, which already gives it. A long name is cut after two
 * lines.
 */
function Entry({ name, value, date, isDated }: HistoryEntry & { isDated: boolean }) {
  const styles = useThemeAwareObject(createStyles);
  return (
    <View style={styles.entry}>
      {isDated && <Text style={styles.date}>{date.format(DAY)}</Text>}
      <View style={styles.line}>
        <Text numberOfLines={2} style={styles.name}>
          {name}
        </Text>
        <Text style={styles.value}>{value}</Text>
      </View>
    </View>
  );
}

/**
 * Built from the theme, so each component that uses these styles gets them through
 * `useThemeAwareObject`. In an entry only `name` may shrink: React Native doesn't shrink items by
 * default, so a long name wraps while the value beside it keeps its full width.
 */
const createStyles = ({ color, fonts, spacing }: Theme) =>
  StyleSheet.create({
    page: { paddingHorizontal: spacing.double },
    total: { ...fonts.xxlargeBold, marginTop: spacing.double },
    caption: fonts.mediumRegular,
    expiry: { ...fonts.smallRegular, marginTop: spacing.single, color: color.quietText },
    sectionTitle: { ...fonts.largeBold, marginTop: spacing.wide, marginBottom: spacing.single },
    entry: { paddingVertical: 12, borderBottomWidth: 1, borderBottomColor: color.lightGrey },
    date: { ...fonts.smallRegular, color: color.quietText },
    line: { flexDirection: 'row', justifyContent: 'space-between', gap: spacing.double },
    name: { ...fonts.mediumRegular, flexShrink: 1 },
    value: fonts.mediumBold,
    loading: { marginVertical: spacing.wide },
    notice: { ...fonts.mediumRegular, marginTop: spacing.wide, textAlign: 'center' },
    loadMore: { alignSelf: 'center', justifyContent: 'center', minHeight: 44, marginTop: spacing.single },
    footer: { gap: spacing.single, marginVertical: spacing.wide },
    footerTitle: fonts.smallBold,
    footerText: { ...fonts.smallRegular, color: color.quietText },
  });
