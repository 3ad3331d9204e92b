import { createProduct } from '../tickets/createProduct.ts';
import { type BoughtTrip, getTrips } from '../tickets/trips.ts';
import type { World } from '../world.ts';

const DAY = 86_400_000;

/** Gives Kari a season ticket with which she can reserve seats between two stations. */
export function addTrainSeasonTicket(world: World): BoughtTrip {
  const now = world.now().getTime();
  const trip = createProduct({
    orderId: 'HAM-123-OSL',
    ticketId: '900300',
    type: 'SEASON_TICKET_STATION_BASED',
    validFrom: now - 3 * DAY,
    validTo: now + 27 * DAY,
    operator: { id: 'TAVO', displayName: 'Tavo' },
    information: {
      ...{ ticketDescription: '30-dagersbillett', from: 'Oslo S', to: 'Hamar', fromId: '337', toId: '58025' },
      isEligibleForSeatReservation: true,
    },
  });
  const journey = { from: 'Oslo S', to: 'Hamar', journeyType: 'SEASON_STATION' };
  const held = { ...trip, validations: trip.validations.map((validation) => ({ ...validation, journey })) };
  getTrips(world).push(held);
  return held;
}
