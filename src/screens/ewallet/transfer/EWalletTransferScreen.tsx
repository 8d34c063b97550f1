/*
 * Lets the member pick who gets the money: a search row, the person from the latest transfer if
 * one is known, and a list of users with a wallet. useRecipients owns the lookup and its state,
 * and the page turns its flags into a spinner, rows or a notice. Typing filters the list at once,
 * while the search key and the search icon both call findByNumber. Picking a person opens the
 * amount page and the scan button opens the QR page, and both take the purse's id and amount
 * along.
 */
import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { IconButton } from '../../../components/buttons/IconButton';
import { InputField } from '../../../components/forms/InputField';
import { TitledPage } from '../../../components/frames/TitledPage';
import { EmptyNotice } from '../../../components/layout/EmptyNotice';
import { RetryNotice } from '../../../components/layout/RetryNotice';
import { Spinner } from '../../../components/layout/Spinner';
import { goTo } from '../../../navigation/goTo';
import { HOME_STACK_NAV } from '../../../navigation/routes';
import { useParams } from '../../../navigation/useParams';
import { Images } from '../../../theme/images';
import { useThemeAwareObject } from '../../../theme/ThemeProvider';
import type { Theme } from '../../../theme/theme';
import type { EwalletUser } from '../api';
import { RecipientRow } from './RecipientRow';
import { useRecipients } from './useRecipients';

/**
 * Widens the search icon's touch area by 20 on each side without taking room in the layout.
 */
const TWENTY_AROUND = { top: 20, right: 20, bottom: 20, left: 20 };

/** Asks who shall get the money. */
export function EWalletTransferScreen() {
  const { t } = useTranslation();
  const styles = useThemeAwareObject(createStyles);
  // The hook follows window changes, so after a rotation the list gets half of the new height,
  // such as 400 of 800.
  const { height } = useWindowDimensions();
  // The chosen purse comes nested under amount.type. Its amount goes on as maxAmount, the limit
  // the next page falls back on when the store has no balance for that id.
  const { id: type, amount: maxAmount } = useParams('ewallet-transfer-screen').amount.type;
  // At most one of rows, EmptyNotice and RetryNotice appears: hasFailed needs a missing list, and
  // isNobody needs both no failure and no rows.
  const { recent, shown, isNobody, isLoading, hasFailed, retry, searchText, search, findByNumber } =
    useRecipients();
  // The whole user travels as item, so the amount page can show name and picture without asking
  // the wallet again.
  const choose = (item: EwalletUser) =>
    goTo(HOME_STACK_NAV.ewalletTransferToScreen, { item, maxAmount, type });

  const scan = (
    <IconButton
      iconImage={Images.qrscannerIconRed}
      iconStyle={styles.scanIcon}
      spokenLabel={t('ewallet.scan_a_qr')}
      onPress={() => goTo(HOME_STACK_NAV.ewalletTransferQrScreen, { maxAmount, type })}
    />
  );

  // The page itself doesn't scroll because the user list is a ScrollView of its own. That list
  // keeps taps "handled", so a row reacts to the first tap even while the keyboard is open.
  return (
    <TitledPage
      scrollEnabled={false}
      title={t('transfer_text')}
      bar={{ actions: [scan] }}
      scrollContainerStyle={styles.page}
    >
      <View style={styles.search}>
        <View style={styles.field}>
          <InputField
            fieldName="searchText"
            placeHolderText={t('enter_phone_name')}
            returnKeyType="search"
            value={searchText}
            onChange={(_, text) => search(text)}
            onSubmitEditing={findByNumber}
          />
        </View>
        <IconButton
          iconImage={Images.searchIconRed}
          hitSlop={TWENTY_AROUND}
          spokenLabel={t('search_button_text')}
          onPress={findByNumber}
        />
      </View>
      {recent && (
        <View>
          <Text role="heading" style={styles.title}>
            {t('recent_transaction')}
          </Text>
          <RecipientRow user={recent} onPress={() => choose(recent)} />
        </View>
      )}
      <View style={styles.users}>
        <Text role="heading" style={styles.title}>
          {t('zin_user')}
        </Text>
        {isLoading ? (
          <Spinner style={styles.spinner} />
        ) : (
          <ScrollView keyboardShouldPersistTaps="handled" style={[styles.users, { height: height / 2 }]}>
            {shown?.map((user) => (
              <RecipientRow key={user.id} user={user} onPress={() => choose(user)} />
            ))}
            {isNobody && <EmptyNotice />}
            {hasFailed && <RetryNotice onRetry={retry} />}
          </ScrollView>
        )}
      </View>
    </TitledPage>
  );
}

/**
 * The users style serves both the outer View and the ScrollView in it. Both must be able to
 * shrink, or the list would insist on its half of the window.
 */
const createStyles = ({ fonts, spacing }: Theme) =>
  StyleSheet.create({
    page: { flex: 1, gap: spacing.wide, paddingHorizontal: spacing.wide },
    scanIcon: { width: 24, height: 24 },
    search: { flexDirection: 'row', alignItems: 'center', gap: spacing.double, marginTop: spacing.double },
    field: { flex: 1 },
    /** Less than half the window where a small phone has no more room. */
    users: { flexShrink: 1 },
    title: { ...fonts.mediumBold, marginBottom: spacing.single },
    spinner: { marginTop: spacing.wide },
  });
