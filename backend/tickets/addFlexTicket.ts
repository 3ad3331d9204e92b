import { getStop } from '../travel/stops.ts';
import type { World } from '../world.ts';
import { getFlexTickets } from './flexTickets.ts';

const DAY = 86_400_000;

/** Gives Kari a flex ticket for ten rides between Stockholm and Uppsala. */
export function addFlexTicket(world: World): void {
  const [from, to] = [getStop('STH'), getStop('UPP')];
  getFlexTickets(world).push({
    userId: '100001',
    readyFrom: 0,
    rides: [],
    ticket: {
      ...{ id: 'flex-1', dinteroOrderId: 'F1', saleSystemOrderId: 'F1', saleSystem: 'SILVER_RAIL' },
      ...{ departureDestination: from.name, departureDestinationId: from.reference.code },
      ...{ arrivalDestination: to.name, arrivalDestinationId: to.reference.code },
      ...{ totalNumberOfRides: 10, validTo: new Date(world.now().getTime() + 150 * DAY).toISOString() },
      ...{ productDescription: 'Flexbillett 10 reiser', passengerDescription: 'Voksen', passengerType: 'ADULT' },
    },
  });
}
