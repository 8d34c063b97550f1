import { useTranslation } from 'react-i18next';
import type { ProductRecord } from '../../../api/bookingEngine/products';
import { readText } from '../../../api/bookingEngine/records';
import { ask, BookingFailure } from '../../../booking/bookingSteps';
import { toTicketDates } from '../../../booking/ticketSteps';
import { ShowcaseCard } from '../../../components/cards/ShowcaseCard';
import { addToBookingStack, bookingStep } from '../../../navigation/bookingStack';
import { engineMember } from '../../../services/engineMember';
import { store } from '../../../store/store';
import { engineImageUrl } from '../../../utils/engineImage';
import { getTPDates } from '../../../utils/engineRows';
import { getErrorMessage } from '../../../utils/errorMessage';
import { filterCharacters } from '../../../utils/htmlCharacters';
import { type ProductFlow, TICKET_FLOWS } from '../flows';
import { useTicketStep } from '../useTicketStep';
import { ProductListPage } from './ProductListPage';
import { useProducts } from './useProducts';

function TicketProducts({ flow }: { flow: ProductFlow }) {
  const { t } = useTranslation();
  const list = useProducts(flow, flow.listProducts);
  const { isPreparing, takeStep } = useTicketStep(flow.title);

  const chooseDay = (product: ProductRecord) =>
    takeStep(async () => {
      const wentWrong = () => new BookingFailure(t(flow.title), t('auth.went_wrong'));
      const request = { ...engineMember(store.getState()), sid: readText(product, 'a:tpId') };
      const answer = await ask(flow.listDates(request), {
        lost: wentWrong,
        refused: (refusal) => new BookingFailure(t(flow.title), getErrorMessage(refusal)),
      });
      const days = getTPDates(answer);
      if (days.length === 0) throw wentWrong();
      return () =>
        addToBookingStack(bookingStep(flow.datesRoute, toTicketDates(product, days, list.products)));
    });

  return (
    <ProductListPage flow={flow} list={list} isPreparing={isPreparing}>
      {list.products.map((product) => (
        <ProductCard key={readText(product, 'a:tpId')} product={product} onPress={chooseDay} />
      ))}
    </ProductListPage>
  );
}

interface ProductCardProps {
  product: ProductRecord;
  onPress: (product: ProductRecord) => void;
}

export function ProductCard({ product, onPress }: ProductCardProps) {
  const price = readText(product, 'a:prhmRate1');
  return (
    <ShowcaseCard
      type="themeparks"
      header={filterCharacters(readText(product, 'a:tplDisplayDesc'))}
      image={engineImageUrl(readText(product, 'a:tpImageURL'))}
      priceInCurrency={price}
      priceInVP={price}
      productDcCode={readText(product, 'a:DCCode1')}
      item={product}
      onCardPress={onPress}
    />
  );
}

export const NightLifesProductScreen = () => <TicketProducts flow={TICKET_FLOWS.nightLife} />;
export const LifestyleProductScreen = () => <TicketProducts flow={TICKET_FLOWS.lifestyle} />;
export const TransportProductScreen = () => <TicketProducts flow={TICKET_FLOWS.transport} />;
