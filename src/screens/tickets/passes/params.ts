import type { TicketAgeGroupRate } from '../../../api/bookingEngine/ticketRates';
import type { AnnualPassHolder } from './passHolder';

/** The holders of annual passes are wanted, one on each page. */
export type AnnualPassDetailParams = {
  productId: string;
  /** As the engine sent them; the first is the pass that is bought. */
  ticketAgeGroup: TicketAgeGroupRate[];
  tpscTime: string;
  tpscDuration: string;
  totalNumberOfPasses: number;
  /** Counted from 1. */
  currentForm?: number;
  /** Those of the pages before. */
  allPassDetails?: AnnualPassHolder[];
};

declare module '../../../navigation/params' {
  interface RouteParams {
    'annual-pass-detail-tab': AnnualPassDetailParams;
  }
}
