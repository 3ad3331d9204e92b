import { type Ticket, TicketDecoder } from '../travel/trips/olderTicket';

/** An older ticket in the backend's format. Pass only the fields that matter to the test. */
export const olderTicketJson = (more: object = {}) => ({
  ticketId: '77 001 231',
  orderId: 'AB12CD31',
  ticketType: 'ENKELTBILLETT',
  operator: 'TAVO',
  operatorDisplayName: 'Tavo',
  stationFrom: 'Oslo S',
  stationTo: 'Hamar',
  validFrom: '2026-12-22T10:00:00',
  validTo: '2026-12-22T14:00:00',
  passengerCategoryDescription: 'Voksen',
  validationData: {
    token: 'o1',
    fetchFrom: '2026-12-22T00:00:00',
    fetchTo: '2026-12-23T00:00:00',
    operatingTimeOffsetInMinutes: 240,
  },
  ...more,
});

/** The same ticket, decoded. */
export function exampleOlderTicket(more: object = {}): Ticket {
  const result = TicketDecoder.decode(olderTicketJson(more));
  if (!result.isOk) throw new Error(result.error);
  return { ...result.value, type: 'ticket' };
}
