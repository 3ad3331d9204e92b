import type { Moment } from 'moment-timezone';
import type { AvailableSeasonTicket, SupplementProduct } from '../../travel/period-products/seasonTicketProducts';
import type { SeasonTicketChoice } from '../period-purchase/search/useSeasonTicketChoice';

/** What the search hands to the steps after it. */
export interface SeasonTicketOrderParams {
  selectedProduct: AvailableSeasonTicket;
  departureDate: Moment;
  fromName: string;
  toName: string;
  /** Tells this way from others. */
  stopsKey: string;
  search: NonNullable<SeasonTicketChoice['search']>;
  zonesInfoMessage?: AvailableSeasonTicket['zonesInfoMessage'];
  selectedSupplementProducts?: SupplementProduct[];
}
