/*
 * Shows the summary of a check-in, takes the guest's agreement and the choice of auto check-in,
 * and starts either a payment or a check-in without one. `useSummary` supplies the figures and
 * choices; `useCheckInPayment` turns them into the button's handlers and those of the gateway
 * component, `IPay`. The second hook gets functions of the first, by which it can send the guest
 * back or show the present charges. Both endings lead through `openQueueForGuests`.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text } from 'react-native';
import { ActionButton } from '../../../components/buttons/ActionButton';
import { CheckboxV2 } from '../../../components/forms/CheckboxV2';
import { TitledPage } from '../../../components/frames/TitledPage';
import { LoaderV2 } from '../../../components/layout/LoaderV2';
import { Marked } from '../../../components/layout/Marked';
import { goTo } from '../../../navigation/goTo';
import { endOnHomePage } from '../../../navigation/resetTabs';
import { HOME_STACK_NAV } from '../../../navigation/routes';
import { usePhoneBackButton } from '../../../platform/device/usePhoneBackButton';
import { IPay } from '../../../platform/payment/paymentGateway';
import { AppAnalytics } from '../../../services/analytics';
import { hotelIdOf } from '../../../services/hotelSystem/memberGuest';
import { store } from '../../../store/store';
import { useThemeAwareObject } from '../../../theme/ThemeProvider';
import type { Theme } from '../../../theme/theme';
import { stayingGuests } from '../guests/guestRows';
import { useCheckInPayment } from '../payment/useCheckInPayment';
import { PaymentChoice } from '../summary/PaymentChoice';
import { PaymentNotice } from '../summary/PaymentNotice';
import { useSummary } from '../summary/useSummary';
import { SummaryTable } from './SummaryTable';
import { summaryRows } from './summaryRows';

/**
 * The result is dropped, so nothing here waits for the analytics.
 */
const track = (event: string) => void AppAnalytics.currentInstance.trackEvent(event);

/** Only a guest of the stay gets a key, and waits for it in the queue. */
function openQueueForGuests() {
  // Read from the store when the check-in ends and not during a render, so the guests are those of
  // that moment. A member who checked in others without staying goes to the home screen.
  const { checkin, user } = store.getState();
  const isStaying = checkin.guestInfo.some(({ user_id }) => user_id === hotelIdOf(user));
  if (isStaying) endOnHomePage(HOME_STACK_NAV.checkInQueueScreen);
  else goTo(HOME_STACK_NAV.homeScreen);
}
/**
 * Both outcomes lead to the same place, so the argument that `checkedIn` is called with goes
 * unused here.
 */
const endings = { checkedIn: openQueueForGuests, requested: openQueueForGuests };

/** The second step of the earlier check-in, after `CheckInScreen`. */
export function CheckInPaymentScreen() {
  const { t } = useTranslation();
  const styles = useThemeAwareObject(createStyles);
  const summary = useSummary();
  const { checkin, totals, stayPayment, hasToPay, autoCheckIn, payment } = summary;
  const [hasAgreed, setHasAgreed] = useState(false);
  // `isCommitted` is a ref, read at the moment of a press, while the two flags redraw the page:
  // `isBusy` puts the loader in place of the content, and `isRunning` alone keeps the content but
  // disables the button.
  const { onCheckInPressed, onPayPressed, gatewayHandlers, isCommitted, isRunning, isBusy } =
    useCheckInPayment({
      totals,
      isAutoCheckIn: autoCheckIn.isChosen,
      payMode: payment.mode,
      backendUrl: payment.backendUrl,
      goBackToGuests: summary.goBackToGuests,
      showPresentCharges: summary.showPresentCharges,
      endings,
      track,
    });
  // Does nothing while a payment is committed, so neither the header's back button nor the phone's
  // takes the guest away from money that is under way.
  const leave = () => void (isCommitted.current || summary.leave());
  usePhoneBackButton(leave);
  // Ticking and unticking send the same event. The choice then reaches the table's rows and the
  // payment hook through `autoCheckIn.isChosen`.
  const chooseAutoCheckIn = (isChosen: boolean) => {
    track('DigitalKey click toggle autoCheckin');
    autoCheckIn.choose(isChosen);
  };

  // `IPay` stands outside the condition on `isBusy`, so it stays mounted when the loader replaces
  // the content. `hasToPay` switches the button's text, handler and automation id together, and
  // makes a chosen payment mode a condition for pressing it.
  return (
    <>
      <IPay {...gatewayHandlers} />
      <TitledPage
        headerHeight={90}
        title={t('room_checkin_text')}
        bar={{ backButtonFunction: leave }}
        scrollContainerStyle={styles.page}
      >
        {isBusy ? (
          <LoaderV2 />
        ) : (
          <>
            <Text style={styles.title}>{t('summary_text')}</Text>
            <SummaryTable
              guests={stayingGuests(checkin.guestInfo)}
              rows={summaryRows(checkin, autoCheckIn.isChosen)}
              totals={totals}
            />
            <Text style={styles.title}>{t('checkin_acknowledgement')}</Text>
            <Marked name="CheckInPaymentView.Checkbox01">
              <CheckboxV2
                right
                medium
                selected={hasAgreed}
                onChange={setHasAgreed}
                textStyle={styles.text}
                checkboxText={t('check_in_declaration')}
              />
            </Marked>
            <Marked name="CheckInPaymentView.Checkbox02">
              <CheckboxV2
                right
                medium
                selected={autoCheckIn.isChosen}
                disable={autoCheckIn.isLocked}
                onChange={chooseAutoCheckIn}
                textStyle={styles.text}
                checkboxText={t('auto_check_in')}
              />
            </Marked>
            {stayPayment && !isRunning && <PaymentNotice payment={stayPayment} />}
            {hasToPay && <PaymentChoice title={t('payment_method')} payment={payment} />}
            <ActionButton
              primary
              large
              automationID={hasToPay ? '_check_in_proceed_2' : '_check_in_proceed_1'}
              buttonText={hasToPay ? t('pay_and_checkin') : t('room_checkin_text')}
              disabled={!hasAgreed || isRunning || (hasToPay && !payment.mode)}
              onPress={hasToPay ? onPayPressed : onCheckInPressed}
              buttonStyle={styles.button}
            />
          </>
        )}
      </TitledPage>
    </>
  );
}

const createStyles = ({ fonts, spacing }: Theme) =>
  StyleSheet.create({
    page: {
      marginTop: spacing.double,
      gap: spacing.double,
      paddingHorizontal: spacing.double,
      paddingBottom: spacing.wide,
    },
    title: fonts.largeBold,
    text: fonts.mediumRegular,
    button: { alignSelf: 'center' },
  });
