export const FlexTicketKeys = {
  LastFetchedTimestamp: 'last-fetched-timestamp',
  ActiveFlexTickets: 'active-flex-tickets',
  FetchActiveFlexTickets: 'fetch-active-flex-tickets',
  CurrentFlexTicket: 'current-flex-ticket',
  UseFlexTicketAtom: 'use-flex-ticket-atom',
} as const;
