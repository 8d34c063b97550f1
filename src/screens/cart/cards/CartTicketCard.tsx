import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import type { StyleProp, ViewStyle } from 'react-native';
import type { CartLine } from '../../../utils/engine/cartRows';
import { toAmountText } from '../../../utils/money/amounts';
import { quantityOf } from '../cartTotals';
import { CartCard, subTotalRow } from './CartCard';
import { SummaryCardItems } from './SummaryCardItems';

/** What every ticket card takes. */
export interface CartTicketCardProps {
  title: string;
  cardId: string;
  otcsmid: string;
  ispackage?: boolean | string;
  /** Whether the card can be removed. */
  closeIcon?: boolean;
  style?: StyleProp<ViewStyle>;
}

type PricedLine = { label: string; price: string; quantity: number | string };

/** A row for each kind of ticket in a cart, whose rate has two decimals. */
export const toPricedLines = (lines: readonly CartLine[], prefix = ''): PricedLine[] =>
  lines.map((line) => ({
    label: prefix + line['a:ProductType'],
    price: toAmountText(line['a:Rate1']),
    quantity: quantityOf(line),
  }));

interface TicketCardFrameProps {
  name: string;
  title: string;
  titleLines?: number;
  removeIconSize?: number;
  onRemove?: () => void;
  style?: StyleProp<ViewStyle>;
  currency: string;
  lines: PricedLine[];
  subTotal: number;
  /** The rows above the lines: date, time, seats. */
  children: ReactNode;
}

/** Tickets in the cart: their rows, a price for each kind, and what they cost together. */
export function CartTicketCard({ currency, lines, subTotal, children, ...frame }: TicketCardFrameProps) {
  const { t } = useTranslation();
  return (
    <CartCard {...frame}>
      {children}
      {lines.map(({ label, price, quantity }, index) => (
        <SummaryCardItems
          key={index}
          fieldName={label}
          fieldValue={price}
          fieldValueSuffix={` ${currency} x ${quantity}`}
        />
      ))}
      <SummaryCardItems
        fieldName={t('sub_total_text')}
        fieldValue={toAmountText(subTotal)}
        fieldValueSuffix={` ${currency}`}
        style={subTotalRow}
      />
    </CartCard>
  );
}
