import type { SeasonTicketOrderParams } from '../../season-tickets/SeasonTicketOrderParams';

/** What the search hands to the steps after it. */
export type FlexTicketOrderParams = Pick<
  SeasonTicketOrderParams,
  'selectedProduct' | 'fromName' | 'toName' | 'stopsKey' | 'search'
> & { startDate: SeasonTicketOrderParams['departureDate'] };
