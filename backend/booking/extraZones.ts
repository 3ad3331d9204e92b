import { randomUUID } from 'node:crypto';
import { ORE_PER_KRONE } from '../orders/journeyPrices.ts';
import { offerProduct } from '../orders/periodSales.ts';
import { type Call, HttpError, type Routes } from '../router.ts';
import { type BoughtTrip, getTrips, isHeldBy } from '../tickets/trips.ts';
import { findZones } from './zoneTickets.ts';

const KRONER_FOR_A_ZONE = 31;
const MINUTES = 60;

interface SeasonInformation {
  ticketDescription: string;
  zones: string[];
  isEligibleForExtraZones?: boolean;
}

const getInformation = ({ seasonAndZoneTicketInformation }: BoughtTrip) =>
  seasonAndZoneTicketInformation as SeasonInformation | undefined;

/** Finds a ticket for the part of the route that the traveller's season tickets don't cover. */
function searchExtraZones(call: Call) {
  const { world, body, userId } = call;
  if (!userId) throw new HttpError(401, 'Logg inn først');
  const now = world.now().getTime();
  const held = getTrips(world).filter(
    (trip) =>
      isHeldBy(userId, trip) &&
      !trip.isCancelled &&
      getInformation(trip)?.isEligibleForExtraZones &&
      Date.parse(trip.earliestValidFrom) <= now &&
      Date.parse(trip.latestValidTo) > now,
  );
  const way = findZones({ ...body, operator: 'VOVAV', fromPlace: body.from, toPlace: body.to });
  const needed = way?.covered ?? [];
  const extensions = held.map((trip) => {
    const { ticketDescription, zones } = getInformation(trip) as SeasonInformation;
    const missing = needed.filter(({ name }) => !zones.includes(name));
    const coversAPart = missing.length < needed.length;
    const amountInOere = missing.length * KRONER_FOR_A_ZONE * ORE_PER_KRONE;
    const [first, last] = [missing[0], missing.at(-1)];
    const detail = { passengerType: 'ADULT', passengerCategory: 'Voksen', productDescription: 'Enkeltbillett' };
    const product = first && {
      ...{ id: randomUUID(), operator: 'VOVAV', operatorName: 'Vovav', description: 'Enkeltbillett' },
      validFrom: body.validFrom,
      durationDetails: { duration: 'HOUR', durationInMinutes: MINUTES },
      zoneData: {
        description: missing.map(({ name }) => name).join(', '),
        ...{ from: first.name, to: last?.name ?? '', fromId: first.id, toId: last?.id ?? '' },
      },
      supplementProducts: [],
      priceOptions: [{ amountInOere, details: [{ ...detail, amountInOere, discountInfos: null }] }],
    };
    const offered =
      product && coversAPart ? [offerProduct(call, { product, minutes: MINUTES, isForOthers: false })] : [];
    return {
      offered,
      ticket: {
        description: ticketDescription,
        zoneDescription: zones.join(', '),
        validTo: trip.latestValidTo,
        passengerDescription: trip.validations[0]?.passengerDescription ?? 'Voksen',
        linkedProducts: offered.map(({ id }) => id),
      },
      zones,
    };
  });
  const known = extensions.flatMap(({ zones }) => zones);
  return {
    products: extensions.flatMap(({ offered }) => offered),
    existingTickets: extensions.map(({ ticket }) => ticket),
    availableViaZones: (way?.between ?? [])
      .filter(({ name }) => !known.includes(name))
      .map(({ id, name }) => ({ zoneId: id, displayName: name, description: `Reiser du gjennom ${name}?` })),
  };
}

export const extraZonesRoutes: Routes = {
  'POST /booking/api/local-operators/search/additional-ticket/for-user': (call) => ({ json: searchExtraZones(call) }),
};
