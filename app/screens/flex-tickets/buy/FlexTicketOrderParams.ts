import type { SeasonTicketOrderParams } from '../../season-tickets/SeasonTicketOrderParams';

/** What the search passes to the next steps. */
export type FlexTicketOrderParams = Pick<
  SeasonTicketOrderParams,
  'selectedProduct' | 'fromName' | 'toName' | 'stopsKey' | 'search'
> & { startDate: SeasonTicketOrderParams['departureDate'] };
