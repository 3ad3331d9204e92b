import { HttpError, type Routes } from '../router.ts';
import { type FoundItinerary, getFoundItineraries } from '../travel/foundItineraries.ts';
import { getDistance } from '../travel/stops.ts';
import { getChance } from '../travel/timetable.ts';

interface Passenger {
  age: number | null;
  categories: { type: string }[];
}
type Ride = Extract<FoundItinerary['legs'][number], { operator: unknown }>;

const ORE = 100;

/** What part of the full price somebody pays. */
function getShare({ age, categories }: Passenger): number {
  if (age !== null && age < 6) return 0;
  if (age !== null && (age < 18 || age >= 67)) return 0.5;
  return categories.some(({ type }) => type === 'student' || type === 'senior_citizen') ? 0.6 : 1;
}

const isRide = (leg: FoundItinerary['legs'][number]): leg is Ride => 'operator' in leg;
const isSoldHere = ({ operator }: Ride) => operator.name.includes('Tavo');

/** In whole kroner; the same ride always costs the same. */
function getPrice(ride: Ride, passengers: Passenger[], factor: number): number {
  const kilometres = getDistance(ride.from.location, ride.to.location) / 1000;
  const full = (39 + kilometres * 1.35) * (0.85 + getChance(ride.id) * 0.3) * factor;
  return passengers.reduce((sum, passenger) => sum + Math.round(full * getShare(passenger)) * ORE, 0);
}

const groupKinds = [
  { type: 'NON_FLEX', name: 'Lavpris', factor: 0.7, isChangeable: false },
  { type: 'SEMI_FLEX', name: 'Standard', factor: 1, isChangeable: true },
  { type: 'FULL_FLEX', name: 'Fleksibel', factor: 1.25, isChangeable: true },
] as const;

function buildSegment(ride: Ride, passengers: Passenger[], currency: string) {
  const isSold = isSoldHere(ride) && ride.cancellationStatus !== 'FULLY_CANCELLED';
  const price = (value: number) => ({ value, currency, amountInMonetaryUnit: String(value / ORE) });
  const tickets = isSold
    ? groupKinds.map((kind) => ({
        kind,
        id: `${ride.id}-${kind.type}`,
        value: getPrice(ride, passengers, kind.factor),
      }))
    : [];
  const legMetadata = {
    from: ride.from.displayName,
    to: ride.to.displayName,
    fromExternalReferences: ride.from.externalReferences,
    toExternalReferences: ride.to.externalReferences,
    departureScheduled: ride.departureScheduled,
    departureRealtime: ride.departureRealTime,
    arrivalScheduled: ride.arrivalScheduled,
    arrivalRealtime: ride.arrivalRealTime,
    operator: ride.operator,
    mode: ride.mode,
    line: ride.line,
  };
  return {
    id: `segment-${ride.id}`,
    type: 'LEG',
    legIds: [ride.id],
    shouldShowNewDesign: true,
    bookability: isSold
      ? { type: 'BOOKABLE', messageType: 'INFO' }
      : {
          type: 'NOT_BOOKABLE',
          summary: 'Selges ikke her',
          description: `Kjøp billetten hos ${ride.operator.name}.`,
          messageType: 'INFO',
        },
    priceConfigurations: tickets.map(({ kind, id, value }) => ({
      id,
      name: kind.name,
      type: `SILVER_RAIL_${kind.type}`,
      totalPrice: { value, currency },
      discountInfos: [],
      discount: null,
      enturGrouping: kind.type,
      soldOut: false,
    })),
    groups: tickets.map(({ kind, id, value }) => ({
      type: kind.type,
      name: kind.name,
      fromPrice: price(value),
      priceConfigurationIds: [id],
      saleSource: 'SILVER_RAIL_OFFER',
      soldOut: false,
      accommodationSellingPoints: [],
      sellingPoint: [
        {
          description: kind.isChangeable ? 'Kan endres' : 'Kan ikke endres',
          included: kind.isChangeable,
          type: kind.isChangeable ? 'CHANGEABLE' : 'NON_CHANGEABLE',
        },
      ],
      legsInGroup: [
        {
          legId: ride.id,
          legMetadata,
          availableAccommodations: [{ accommodationType: 'STANDARD_SEATING', name: 'Vanlig plass' }],
        },
      ],
    })),
  };
}

function buildOffer(itinerary: FoundItinerary, passengers: Passenger[], currency: string) {
  const segmentOffers = itinerary.legs.filter(isRide).map((ride) => buildSegment(ride, passengers, currency));
  const sold = segmentOffers.filter(({ bookability }) => bookability.type === 'BOOKABLE');
  const value = sold.reduce(
    (sum, { priceConfigurations }) => sum + Math.min(...priceConfigurations.map(({ totalPrice }) => totalPrice.value)),
    0,
  );
  const isAll = sold.length === segmentOffers.length;
  return {
    itineraryId: itinerary.id,
    bookability: { type: sold.length === 0 ? 'NOT_BOOKABLE' : isAll ? 'FULLY_BOOKABLE' : 'PARTIALLY_BOOKABLE' },
    connectedSegmentOffers: [],
    ...(sold.length > 0 && { minimumPrice: { value, currency } }),
    segmentOffers,
    shouldShowNewDesign: true,
  };
}

export const offerRoutes: Routes = {
  'POST /booking/api/offer': ({ world, body, request }) => {
    if (!Array.isArray(body.itineraryIds) || !Array.isArray(body.passengers)) {
      throw new HttpError(400, 'itineraryIds and passengers are needed');
    }
    const currency = String(request.headers['x-currency'] ?? 'nok').toUpperCase();
    const itineraries = getFoundItineraries(world);
    const known = (body.itineraryIds as string[]).flatMap((id) => itineraries.get(id)?.itinerary ?? []);
    return { json: { itineraryOffers: known.map((itinerary) => buildOffer(itinerary, body.passengers, currency)) } };
  },
};
