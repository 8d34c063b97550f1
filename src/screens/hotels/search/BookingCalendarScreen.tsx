/*
 * Lets the guest pick the days of a stay, add a promotion code if they have one, and search. The
 * outer component only watches the route's parameters and gives the inner one a new key when they
 * change, which starts its state afresh. The inner one draws what useStaySearch holds: picks in
 * the calendar go in through setStay, and both the search button and the code field's keyboard
 * call the same search.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { BookingPage } from '../../../booking/BookingPage';
import { PaymentMethodToggle } from '../../../booking/PaymentMethodToggle';
import { ActionButton } from '../../../components/buttons/ActionButton';
import { RadioButton } from '../../../components/buttons/RadioButton';
import { Calendar } from '../../../components/calendar/Calendar';
import { Marked } from '../../../components/layout/Marked';
import { goTo } from '../../../navigation/goTo';
import { BOOKING_STACK_NAV } from '../../../navigation/routes';
import { useParams } from '../../../navigation/useParams';
import { useThemeAwareObject } from '../../../theme/ThemeProvider';
import type { Theme } from '../../../theme/theme';
import { automationId } from '../../../utils/automationId';
import type { BookingCalendarParams } from '../params';
import { PromoCodeField } from './PromoCodeField';
import { StayDays } from './StayDays';
import { useStaySearch } from './useStaySearch';

/** Each arrival with new parameters begins a new search; nothing else drops what the guest has chosen. */
export function BookingCalendarScreen() {
  const params = useParams('calendar-tab');
  // The parameters last seen, with a count of their changes that serves as the key below.
  const [arrival, setArrival] = useState({ params, count: 0 });
  // Setting state while rendering makes React render this component again before its children, so
  // the old StaySearch never gets the new parameters. The comparison is by identity: useParams has
  // to return the same object until the next arrival, or this would never settle.
  if (arrival.params !== params) setArrival({ params, count: arrival.count + 1 });
  return <StaySearch key={arrival.count} params={params} />;
}

/**
 * Its state lives as long as its key. Without parameters it starts from the defaults of
 * useStaySearch.
 */
function StaySearch({ params }: { params?: BookingCalendarParams }) {
  const { t } = useTranslation();
  const styles = useThemeAwareObject(createStyles);
  const { today, stay, setStay, promoCode, setPromoCode, isSearching, search } = useStaySearch(params);
  // Open from the start if the parameters brought a code. Later it is independent of the text, so
  // the field stays when the guest empties it.
  const [hasPromoCode, setHasPromoCode] = useState(promoCode !== '');
  // With only an arrival chosen, end is null and the button is disabled. The keyboard's submit
  // goes past the button, so search tests the end for itself.
  const isComplete = stay.end !== null;

  // The code has to go along with its field: one left behind unseen would still turn the next
  // search into a promotion search.
  const dropPromoCode = () => {
    setPromoCode('');
    setHasPromoCode(false);
  };

  // An empty availableDates is passed to the calendar as undefined, not as a list that permits no
  // day. A change without a start date is ignored, because a stay can lack its end but not its
  // start.
  return (
    <BookingPage
      id="BookingCalendar"
      title={t('hotels_text')}
      header={{ backButtonFunction: () => goTo(BOOKING_STACK_NAV.bookingTab) }}
      isLoading={isSearching}
      loaderOpacity={1}
      loaderId="Loader01"
    >
      <Marked name="BookingCalendar.Calendar01">
        <Calendar
          allowRangeSelection
          initialDate={stay.start}
          minDate={today}
          enabledDates={params?.availableDates?.length ? params.availableDates : undefined}
          selectedStartDate={stay.start}
          selectedEndDate={stay.end}
          onDateChange={({ selectedStartDate, selectedEndDate }) =>
            selectedStartDate && setStay({ start: selectedStartDate, end: selectedEndDate })
          }
        />
      </Marked>
      <View style={styles.choices}>
        <StayDays {...stay} screen="BookingCalendar" />
        <PaymentMethodToggle />
        <View style={styles.details}>
          <Text {...automationId('BookingCalendar.Text04')} role="heading" style={styles.header}>
            {t('details_text')}
          </Text>
          <Marked name="BookingCalendar.RadioButton01">
            <RadioButton label={t('one_room_for_this_trip')} selected />
          </Marked>
        </View>
        {hasPromoCode && (
          <PromoCodeField
            code={promoCode}
            onChange={setPromoCode}
            onClose={dropPromoCode}
            onSubmit={search}
          />
        )}
        <View style={styles.buttons}>
          <Marked name="BookingCalendar.ActionButton01" style={styles.buttonPlace}>
            <ActionButton
              primary
              large
              buttonText={t('search_button_text')}
              disabled={!isComplete}
              onPress={search}
              buttonStyle={styles.button}
            />
          </Marked>
          {!hasPromoCode && (
            <Marked name="BookingCalendar.ActionButton02" style={styles.buttonPlace}>
              <ActionButton
                secondary
                large
                buttonText={t('promoCode_placeholder')}
                onPress={() => setHasPromoCode(true)}
                buttonStyle={styles.button}
              />
            </Marked>
          )}
        </View>
      </View>
    </BookingPage>
  );
}

/**
 * Two buttons with a basis of 40 % can share a row and grow to fill it; once the code field is
 * open, the search button is alone and takes the whole width. Where the gap leaves too little
 * room, the second one wraps.
 */
const createStyles = ({ fonts, spacing }: Theme) =>
  StyleSheet.create({
    choices: { gap: spacing.wide, padding: spacing.wide },
    details: { gap: spacing.single },
    header: fonts.mediumBold,
    buttons: { flexDirection: 'row', flexWrap: 'wrap', gap: spacing.double },
    buttonPlace: { flexGrow: 1, flexBasis: '40%' },
    button: { flexGrow: 1, width: '100%', maxWidth: '100%' },
  });
