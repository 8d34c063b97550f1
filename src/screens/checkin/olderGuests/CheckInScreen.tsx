/*
 * Shows the guest form and, once the guests are confirmed, the taxes and the button that asks for
 * a room. The guests come from useGuests and the steps from useProceed, which here stops after the
 * taxes; their arrival locks the form and brings up the second part. The two hooks and this screen
 * meet in the check-in store, which is reset on mount before the guests are loaded.
 */
import { useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { ActionButton } from '../../../components/buttons/ActionButton';
import { BoomboxOfferBooking } from '../../../components/cards/BoomboxOfferBooking';
import { GuestCounter } from '../../../components/forms/GuestCounter';
import { TitledPage } from '../../../components/frames/TitledPage';
import { LoaderV2 } from '../../../components/layout/LoaderV2';
import { PRE_ASSIGN_ROOM_STATUS } from '../../../constants/checkinCodes';
import { goTo } from '../../../navigation/goTo';
import { HOME_STACK_NAV } from '../../../navigation/routes';
import { usePhoneBackButton } from '../../../platform/device/usePhoneBackButton';
import { SET_GUEST_INFO } from '../../../services/hotelSystem/guests';
import { SET_REFRESH_PAGE } from '../../../services/hotelSystem/reservation';
import { SET_SPECIAL_REQUEST_DATA } from '../../../services/hotelSystem/rooms';
import { SET_SUSTAINABILITY_CHARGE, SET_TOURISM_TAX } from '../../../services/hotelSystem/taxes';
import { useAppDispatch, useAppSelector } from '../../../store/hooks';
import { Images } from '../../../theme/images';
import { useThemeAwareObject } from '../../../theme/ThemeProvider';
import type { Theme } from '../../../theme/theme';
import { automationId } from '../../../utils/automationId';
import { stayingGuests } from '../guests/guestRows';
import { MultiNightMergePrompt } from '../guests/MultiNightMergePrompt';
import { useGuests } from '../guests/useGuests';
import { useProceed } from '../guests/useProceed';
import { GuestForm } from './GuestForm';
import { taxText } from './taxText';
import { useVaxNotice } from './VaxDeclaration';

/**
 * The first step of the earlier check-in: the guests are confirmed first, and then a room is asked for. No route
 * leads here.
 */
export function CheckInScreen() {
  const { t } = useTranslation();
  const styles = useThemeAwareObject(createStyles);
  // Has to stand before useGuests: effects of a component run in the order they are declared, so
  // the old guests are gone before a load can start.
  useFreshStart();
  const form = useGuests();
  // Stepwise, so proceed ends with the taxes and the room is asked for only by takeRoom, which
  // then opens the payment tab.
  const step = useProceed({ next: HOME_STACK_NAV.checkInPaymentTab, isStepwise: true });
  // The phone's own button must do the same as the one in the title bar, or the room and the merge
  // wouldn't be given back.
  usePhoneBackButton(step.leave);
  // Only says that the second row was opened by hand; it may still be empty.
  const [isSharerWanted, setIsSharerWanted] = useState(false);
  // A sharer whom the hotel has registered shows up without a tap, because useGuests fills in the
  // number.
  const hasSharer = isSharerWanted || form.guests[1].user_id !== '';
  // An empty list counts too: the taxes are known, and there is nothing to pay. Nothing sets them
  // back to undefined, so the form stays locked while this screen is mounted.
  const isSubmitted = step.taxes !== undefined;
  const notice = useVaxNotice();
  const shown = hasSharer ? form.guests : form.guests.slice(0, 1);
  // Looks at the visible rows only, so an empty sharer doesn't hold up a guest who stays alone.
  // With both rows open, a sharer without a mobile number keeps the button disabled. The
  // declaration is needed only while there is a notice. Whether the members are known isn't asked
  // here: proceed does that.
  const isComplete = shown.every(
    (guest) =>
      !guest.phoneErrorMessage &&
      guest.countryCode &&
      guest.mobile_number &&
      (!notice || guest.acknowledgedVaxDeclaration),
  );
  // Both are needed: hasSharer stays true as long as either the row is wanted or a number is left
  // in it.
  const removeSharer = () => {
    form.clear(1);
    setIsSharerWanted(false);
  };

  return (
    <TitledPage
      headerHeight={90}
      title={t('room_checkin_text')}
      bar={{ backButtonFunction: step.leave }}
      scrollContainerStyle={styles.page}
    >
      {step.isBusy ? (
        <LoaderV2 />
      ) : (
        <>
          <Text {...automationId('CheckInScreen.Text01')} style={styles.title}>
            {t('enter_guest_details')}
          </Text>
          <View style={isSubmitted && styles.locked}>
            <GuestCounter
              fieldName="guests"
              preHeader={t('no_of_guests')}
              count={shown.length}
              minNo={1}
              supportMinNo
              maxNo={2}
              incrementAction={() => setIsSharerWanted(true)}
              decrementAction={removeSharer}
            />
            <GuestForm form={form} hasSharer={hasSharer} notice={notice} />
          </View>
          <ActionButton
            large
            primary
            automationID="submit_guest_info"
            buttonText={t('confirm_guest_details')}
            disabled={isSubmitted || !isComplete}
            onPress={step.proceed}
            buttonStyle={styles.button}
          />
          {isSubmitted && <RoomStep onCheckIn={step.takeRoom} />}
        </>
      )}
      {step.mergeOffer && (
        <MultiNightMergePrompt
          offer={step.mergeOffer}
          sharer={stayingGuests(form.guests)[1]}
          onMerge={step.merge}
          onKeepApart={step.keepApart}
        />
      )}
    </TitledPage>
  );
}

/** Forgets what was chosen before, and loads the guests. */
function useFreshStart() {
  const dispatch = useAppDispatch();
  // The flag comes last, since raising it starts the load, which looks at the guests in the store.
  // Old wishes would otherwise go along with the new room request, and old taxes could be shown
  // for this stay. It runs once per mount, so wishes made while the screen stays mounted are kept.
  useEffect(() => {
    SET_GUEST_INFO(dispatch, []);
    SET_SPECIAL_REQUEST_DATA(dispatch, []);
    SET_TOURISM_TAX(dispatch, null);
    SET_SUSTAINABILITY_CHARGE(dispatch, null);
    SET_REFRESH_PAGE(dispatch, true);
  }, [dispatch]);
}

/** What is to be paid, wishes for the room, and the room. */
function RoomStep({ onCheckIn }: { onCheckIn: () => void }) {
  const { t } = useTranslation();
  const styles = useThemeAwareObject(createStyles);
  // The taxes are read from the store and not from the step's list, because the text needs the two
  // kinds apart. Without a sustainability charge the amount becomes NaN, which isn't above 0, so
  // the caption is left out.
  const { tourismTaxInfo, sustainabilityChargeInfo, checkinRoomData } = useAppSelector(
    ({ checkin }) => checkin,
  );
  // With a preassigned room there is nothing left to wish for, so the special request card is
  // hidden.
  const isRoomFixed = checkinRoomData?.PreassignRoom === PRE_ASSIGN_ROOM_STATUS.IS_PRE_ASSIGN;
  return (
    <>
      <Text style={styles.text}>{taxText(t, tourismTaxInfo, sustainabilityChargeInfo)}</Text>
      {Number(sustainabilityChargeInfo?.TotalAmount) > 0 && (
        <Text style={styles.caption}>{t('tax_sc_caption')}</Text>
      )}
      {!isRoomFixed && (
        <BoomboxOfferBooking
          enabled
          visible
          textContent={t('special_request')}
          buttonText={t('request_text')}
          iconImage={Images.bookingLogoWhite}
          onPress={() => goTo(HOME_STACK_NAV.specialRequestTab)}
        />
      )}
      <ActionButton
        large
        primary
        automationID="_check_in_proceed"
        buttonText={t('room_checkin_text')}
        onPress={onCheckIn}
        buttonStyle={styles.button}
      />
    </>
  );
}

/**
 * The locked style does more than fade the form: pointerEvents 'none' keeps touches from the
 * counter and the fields, so the guests can't be edited there after they were registered.
 */
const createStyles = ({ color, fonts, spacing }: Theme) =>
  StyleSheet.create({
    page: {
      marginTop: spacing.double,
      gap: spacing.double,
      paddingHorizontal: spacing.double,
      paddingBottom: spacing.wide,
    },
    title: fonts.mediumBold,
    locked: { opacity: 0.5, pointerEvents: 'none' },
    text: fonts.mediumRegular,
    caption: { ...fonts.smallRegular, color: color.quietText },
    button: { alignSelf: 'center' },
  });
