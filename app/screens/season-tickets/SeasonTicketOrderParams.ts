import type { Moment } from 'moment-timezone';
import type { AvailableSeasonTicket, SupplementProduct } from '../../travel/period-products/seasonTicketProducts';
import type { SeasonTicketChoice } from '../period-purchase/search/useSeasonTicketChoice';

/** What the search passes to the next steps. */
export interface SeasonTicketOrderParams {
  selectedProduct: AvailableSeasonTicket;
  departureDate: Moment;
  fromName: string;
  toName: string;
  /** Identifies the route. */
  stopsKey: string;
  search: NonNullable<SeasonTicketChoice['search']>;
  zonesInfoMessage?: AvailableSeasonTicket['zonesInfoMessage'];
  selectedSupplementProducts?: SupplementProduct[];
}
