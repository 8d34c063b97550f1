/*
 * Collects the holders of annual passes, one page for each, and books them together at the end.
 * Each page keeps its own holder in state and gets the earlier ones through the params. "Next"
 * opens the same route again with the list one longer and the counter one higher; the last page
 * shows the booking button instead, which hands the full list to passAddition and the result to
 * add. Both buttons wait until isValidHolder accepts the holder.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { BookingPage } from '../../../booking/BookingPage';
import { ActionButton } from '../../../components/buttons/ActionButton';
import { BottomBookingButton } from '../../../components/frames/BottomBookingButton';
import { openAnother } from '../../../navigation/goTo';
import { BOOKING_STACK_NAV } from '../../../navigation/routes';
import { useParams } from '../../../navigation/useParams';
import { useThemeAwareObject } from '../../../theme/ThemeProvider';
import type { Theme } from '../../../theme/theme';
import { TICKET_FLOWS, type TicketFlow } from '../flows';
import { useAddTickets } from '../useAddTickets';
import { passAddition } from './addPasses';
import { PassHolderFields } from './PassHolderFields';
import { isValidHolder, NOBODY } from './passHolder';
import { useKeyboardShown } from './useKeyboardShown';

/**
 * The spread comes first, so the values below replace those of the theme park flow. A refusal and
 * any other failure given here share one text.
 */
const flow: TicketFlow = {
  ...TICKET_FLOWS.themePark,
  rechecks: 0,
  refusalText: 'submitAnnualPassDetailError',
  failure: { text: 'submitAnnualPassDetailError', button: 'ok_text' },
};

/** Asks for the holder of one annual pass; the page of the last pass books them all. */
export function ThemeParkAnnualPassDetailScreen() {
  const { t } = useTranslation();
  const styles = useThemeAwareObject(createStyles);
  const params = useParams('annual-pass-detail-tab');
  // The first page is opened without a counter or a list, and the defaults make it page 1 with no
  // holders before it.
  const { totalNumberOfPasses, currentForm = 1, allPassDetails = [] } = params;
  // NOBODY is shared by the pages and must not be changed in place; the form's changes are merged
  // into a new object.
  const [holder, setHolder] = useState(NOBODY);
  const { isAdding, add } = useAddTickets(flow);
  const isKeyboardShown = useKeyboardShown();
  // With three passes, pages 1 and 2 lead on and page 3 books. With one pass the first page is
  // also the last.
  const isLast = currentForm >= totalNumberOfPasses;
  const isValid = isValidHolder(holder);
  // Holds the current holder even while the form is unfinished, so it may be used only behind a
  // button that isValid unlocks. It is a new array, which leaves the params of the earlier pages
  // as they were.
  const holders = [...allPassDetails, holder];

  // On page 2 of 3 this hands on two holders and the counter 3. The new values must follow the
  // spread, or the old ones would win.
  const askForNext = () =>
    openAnother(BOOKING_STACK_NAV.AnnualPassDetailTab, {
      ...params,
      allPassDetails: holders,
      currentForm: currentForm + 1,
    });

  // The booking button makes way for the keyboard, while hasBookingBar stays set. passAddition is
  // called inside onPress, so the exchange rate is that of the press.
  return (
    <BookingPage
      id="ThemeParkAnnualPassDetailView"
      title={t('details')}
      isLoading={isAdding}
      hasBookingBar={isLast}
      overlay={
        isLast &&
        !isKeyboardShown && (
          <BottomBookingButton
            title={t('booking.book_text')}
            disabled={!isValid || isAdding}
            onPress={() => add(passAddition(params, holders))}
          />
        )
      }
    >
      <View style={styles.page}>
        <View style={styles.header}>
          <Text style={styles.text}>{t('auth.placeHolders.info_pass_holder')}</Text>
          <Text style={styles.text}>{`${currentForm}/${totalNumberOfPasses}`}</Text>
        </View>
        <PassHolderFields
          holder={holder}
          change={(changes) => setHolder((before) => ({ ...before, ...changes }))}
        />
        {!isLast && (
          <ActionButton
            primary
            large
            buttonText={t('buttonLabels.next_pass_holder')}
            disabled={!isValid}
            onPress={askForNext}
            buttonStyle={styles.next}
          />
        )}
      </View>
    </BookingPage>
  );
}

/**
 * The sentence may shrink and wrap, which leaves room for the counter beside it.
 */
const createStyles = ({ fonts, spacing }: Theme) =>
  StyleSheet.create({
    page: { gap: spacing.wide, padding: spacing.wide },
    header: { flexDirection: 'row', justifyContent: 'space-between', gap: spacing.double },
    text: { ...fonts.mediumBold, flexShrink: 1 },
    next: { alignSelf: 'center' },
  });
