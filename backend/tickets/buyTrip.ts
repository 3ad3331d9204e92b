import { searchRoutes } from '../travel/search.ts';
import { getStop } from '../travel/stops.ts';
import type { World } from '../world.ts';
import { type BoughtTrip, getTrips } from './trips.ts';

const toPlace = (key: string) => {
  const { name, latitude, longitude, reference } = getStop(key);
  return {
    latitude,
    longitude,
    userQuery: { searchTerm: name },
    externalReferences: [{ id: reference.code, origin: reference.origin }],
  };
};

export interface JourneyToBuy {
  /** The keys of two stops. */
  from: string;
  to: string;
  date: string;
  /** Added to each ride. */
  extras?: object;
  /** Changes to the usual trip. */
  change?: (trip: BoughtTrip) => object;
}

/** Searches for a journey as the planner does, and gives it to Kari and her child as a bought trip. */
export async function buyTrip(world: World, { from, to, date, extras, change }: JourneyToBuy): Promise<BoughtTrip> {
  const body = { from: toPlace(from), to: toPlace(to), date, filter: {} };
  const answer = await searchRoutes['POST /itinerary/api/travel-planner/search']?.({ body, world } as never);
  const [found] = (answer?.json as { suggestions?: BoughtJourney[] } | undefined)?.suggestions ?? [];
  if (!found) throw new Error(`No journey from ${from} to ${to}`);
  const validity = { validFrom: found.departure, validTo: found.arrival };
  // Keeps the ticket numbers unique.
  const number = 900_123 + 1000 * getTrips(world).filter(({ itinerary }) => itinerary).length;
  const usual: BoughtTrip = {
    orderId: 'ABC-123-DEF',
    buyerUserId: '100001',
    numberOfPassengers: 2,
    earliestValidFrom: found.departure,
    latestValidTo: found.arrival,
    totalPrice: { value: 42_900, currency: 'NOK' },
    externalReferences: [{ id: 'KLM-456-NOP', source: 'ENTUR' }],
    itinerary: {
      ...found,
      departureTime: found.departure,
      arrivalTime: found.arrival,
      legs: found.legs.map((leg) => ('line' in leg ? { ...leg, ...extras } : leg)),
    },
    validations: [
      { ...validity, ...createTicket(String(number), 'Voksen', 'ADULT', found.departure) },
      { ...validity, ...createTicket(String(number + 1), 'Barn', 'CHILD', found.departure) },
    ],
  };
  const trip = { ...usual, ...change?.(usual) };
  getTrips(world).push(trip);
  return trip;
}

interface BoughtJourney {
  departure: string;
  arrival: string;
  legs: { departureScheduled: string; arrivalScheduled: string }[];
}

const DAY = 86_400_000;

function createTicket(ticketId: string, passengerDescription: string, passengerType: string, departure: string) {
  const inDays = (days: number) => new Date(Date.parse(departure) + days * DAY).toISOString();
  return {
    ticketId,
    passengerDescription,
    passengerType,
    productName: 'Fleksibel',
    operator: { id: 'TAVO', displayName: 'Tavo' },
    belongsTo: { belongsOn: 'CURRENT_DEVICE' },
    distributionReference: { id: '55120098' },
    validationFetchInfo: {
      token: `t${ticketId}`,
      fetchFrom: inDays(-0.5),
      fetchTo: inDays(1),
      operatingTimeOffsetInMinutes: 240,
    },
  };
}
