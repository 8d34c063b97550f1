/*
 * Lists the shows the booking engine offers and opens the next booking step for the one pressed.
 * useProducts loads the list, useGrowingList cuts it to the part drawn so far, and a pressed card
 * hands its whole record to openShow. That asks for the show's dates, lets stepAfterShow choose
 * the route, and gives takeStep a function that opens it. The lost and refused callbacks build a
 * BookingFailure, whose text takeStep shows over the list.
 */
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { GET_SHOWLIST, type ShowRecord } from '../../../api/bookingEngine/products';
import { readText } from '../../../api/bookingEngine/records';
import { GET_SHOWDATE } from '../../../api/bookingEngine/schedules';
import { GET_SHOWRATE } from '../../../api/bookingEngine/ticketRates';
import type { AdapterResponse } from '../../../api/mfpAdapterRequest';
import { ask, BookingFailure } from '../../../booking/bookingSteps';
import { stepAfterShow, toShownShow } from '../../../booking/ticketSteps';
import { ShowsCard } from '../../../components/cards/ShowsCard';
import { Spinner } from '../../../components/layout/Spinner';
import { addToBookingStack } from '../../../navigation/bookingStack';
import { engineMember, ticketCurrency } from '../../../services/engine/engineMember';
import { store } from '../../../store/store';
import { engineImageUrl } from '../../../utils/engine/engineImage';
import { getShowDates } from '../../../utils/engine/engineRows';
import { getErrorMessage } from '../../../utils/requests/errorMessage';
import { TICKET_FLOWS } from '../flows';
import { useTicketStep } from '../useTicketStep';
import { ProductListPage } from './ProductListPage';
import { useGrowingList } from './useGrowingList';
import { useProducts } from './useProducts';

const flow = TICKET_FLOWS.shows;

export function ShowsProductScreen() {
  const list = useProducts(flow, GET_SHOWLIST);
  // Eight records are drawn at first, and eight more come three seconds after a scroll to the end.
  // Twenty shows appear as 8, 16 and then 20, after which hasMore is false and the page gets no
  // scroll handler.
  const { shown, hasMore, grow } = useGrowingList(list.products);
  const { isPreparing, openShow } = useOpenShow();

  return (
    <ProductListPage
      flow={flow}
      list={list}
      isPreparing={isPreparing}
      onScrollEnd={hasMore ? grow : undefined}
    >
      {shown.map((show, index) => (
        <ShowsCard
          key={index}
          id={readText(show, 'a:PID')}
          header={readText(show, 'a:slDisplayDesc')}
          startDate={readText(show, 'a:slReportDesc')}
          location={readText(show, 'a:svlDisplayDesc')}
          image={engineImageUrl(readText(show, 'a:sImageURL'))}
          priceInCurrency={readText(show, 'a:prhmRate1')}
          productDcCode={readText(show, 'a:DCCode1')}
          onPress={() => openShow(show)}
        />
      ))}
      {hasMore && (
        // For the eye alone: the list goes on, but nobody has to wait for it.
        <View aria-hidden>
          <Spinner size="large" />
        </View>
      )}
    </ProductListPage>
  );
}

function useOpenShow() {
  const { t } = useTranslation();
  const { isPreparing, takeStep } = useTicketStep(flow.title);

  const fail = (text: string) => new BookingFailure(t(flow.title), text);
  const refused = (answer: AdapterResponse) => fail(getErrorMessage(answer));

  const openShow = (show: ShowRecord) =>
    takeStep(async () => {
      // Read at the press, so the requests below share one member and one currency even if the
      // store changes while they run.
      const state = store.getState();
      const member = engineMember(state);
      const { dpmid } = ticketCurrency(state);
      const sid = readText(show, 'a:SID');
      const schedule = await ask(GET_SHOWDATE({ ...member, sid }), {
        lost: () => fail(t('auth.went_wrong')),
        refused,
      });
      const shownShow = { ...toShownShow(show), sid };
      // stepAfterShow gets a function rather than the rates, so it decides whether and for which
      // request they are fetched. Fields of its request override those of the member, but dpmid
      // comes last and stays that of the ticket currency.
      const { route, params } = await stepAfterShow(shownShow, getShowDates(schedule), async (request) => {
        const lost = () => fail(t('invalid_expired_show_text'));
        const rates = await ask(GET_SHOWRATE({ ...member, ...request, dpmid }), { lost, refused });
        return rates.result;
      });
      // Navigation is returned, not done here: takeStep calls it only while this step is still the
      // wanted one.
      return () => addToBookingStack({ name: route.routeName, params });
    });

  return { isPreparing, openShow };
}
