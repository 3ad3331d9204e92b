import moment from 'moment-timezone';
import { boughtTrip } from '../../testing/boughtTrip';
import type { TicketListItem } from '../../travel/trips/ticketListItem';
import { getFirstSeatReservationSeasonTrip } from './getFirstSeatReservationSeasonTrip';

const seats = { fromId: '337', toId: '58025', isEligibleForSeatReservation: true };

const item = (orderId: string, information: object | undefined, days = 1, type = 'trip') =>
  ({
    ...boughtTrip({ orderId, latestValidTo: moment().add(days, 'days').toISOString() }),
    ...(information && { itinerary: undefined, seasonAndZoneTicketInformation: information }),
    type,
  }) as unknown as TicketListItem;

test('offers seat reservation for the first valid season ticket that allows it', () => {
  const without = [
    item('of the older kind', seats, 1, 'ticket'),
    item('a journey', undefined),
    item('for buses', { ...seats, turnitSeasonTicketMetadata: {} }),
    item('for zones', { isEligibleForSeatReservation: true }),
    item('without seats', { ...seats, isEligibleForSeatReservation: false }),
    item('over', seats, -1),
  ];
  const pick = (...more: TicketListItem[]) => getFirstSeatReservationSeasonTrip([...without, ...more])?.orderId;
  expect([pick(), pick(item('one', seats), item('other', seats))]).toEqual([undefined, 'one']);
});
