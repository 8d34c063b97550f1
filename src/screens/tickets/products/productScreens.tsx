/*
 * Draws the product list of the night life, lifestyle and transport flows with one shared
 * component. useProducts loads the list by the flow's own request, and a pressed card goes through
 * takeStep to prepareDays, which finds the days and opens the screen to choose one.
 */
import type { ProductRecord } from '../../../api/bookingEngine/products';
import { readText } from '../../../api/bookingEngine/records';
import { ShowcaseCard } from '../../../components/cards/ShowcaseCard';
import { engineImageUrl } from '../../../utils/engine/engineImage';
import { type ProductFlow, TICKET_FLOWS } from '../flows';
import { useTicketStep } from '../useTicketStep';
import { ProductListPage } from './ProductListPage';
import { prepareDays } from './prepareDays';
import { useProducts } from './useProducts';

function TicketProducts({ flow }: { flow: ProductFlow }) {
  const list = useProducts(flow, flow.listProducts);
  const { isPreparing, takeStep } = useTicketStep(flow.title);

  // The whole list goes along with the pressed product, because prepareDays hands both on to the
  // date screen.
  const chooseDay = (product: ProductRecord) => takeStep(() => prepareDays(flow, product, list.products));

  return (
    <ProductListPage flow={flow} list={list} isPreparing={isPreparing}>
      {list.products.map((product, index) => (
        <ProductCard key={index} product={product} onPress={chooseDay} />
      ))}
    </ProductListPage>
  );
}

interface ProductCardProps {
  product: ProductRecord;
  onPress: (product: ProductRecord) => void;
}

export function ProductCard({ product, onPress }: ProductCardProps) {
  // One amount fills both price props, since the list was loaded in what the guest pays with.
  const price = readText(product, 'a:prhmRate1');
  return (
    <ShowcaseCard
      type="themeparks"
      header={readText(product, 'a:tplDisplayDesc')}
      image={engineImageUrl(readText(product, 'a:tpImageURL'))}
      priceInCurrency={price}
      priceInVP={price}
      productDcCode={readText(product, 'a:DCCode1')}
      item={product}
      onCardPress={onPress}
    />
  );
}

/**
 * These screens differ only in their flow, which sets the title, the requests and the route to the
 * dates.
 */
export const NightLifesProductScreen = () => <TicketProducts flow={TICKET_FLOWS.nightLife} />;
export const LifestyleProductScreen = () => <TicketProducts flow={TICKET_FLOWS.lifestyle} />;
export const TransportProductScreen = () => <TicketProducts flow={TICKET_FLOWS.transport} />;
