import { HttpError, type Routes } from '../router.ts';
import { type FoundItinerary, getFoundItineraries } from '../travel/foundItineraries.ts';
import type { World } from '../world.ts';
import { getSales } from './orderStore.ts';
import {
  giveTickets,
  hasPersonnel,
  isOwnBus,
  isRide,
  isSoldHere,
  ORE,
  type Request,
  type Ride,
  type Ticket,
} from './tickets.ts';

/** Trains in Sweden are sold by another platform than those in Norway, and those across the border. */
export function getSaleSource(ride: Ride) {
  if (isOwnBus(ride)) return 'TURNIT_OFFER';
  const isInSweden = [ride.from, ride.to].every(({ timezone }) => timezone === 'Europe/Stockholm');
  return isInSweden ? 'SILVER_RAIL_OFFER' : 'ENTUR_OFFER';
}

export const buildPriceConfiguration = ({ id, type, name, value, isSoldOut, ride, request }: Ticket) => ({
  id,
  name,
  type: isOwnBus(ride) ? `TAVO_BUS_${type}` : `ENTUR_${type}`,
  totalPrice: { value, currency: request.currency },
  discountInfos: hasPersonnel(request)
    ? [{ discountCode: null, discountPercentage: 50, discountType: 'EMPLOYEE' }]
    : [],
  discount: null,
  enturGrouping: type,
  soldOut: isSoldOut,
  products: request.passengers.map((passenger) => ({ name, description: '', passenger })),
});

/** Whether the ticket can be changed, and paid back. */
const buildSellingPoints = ({ type }: Ticket) => [
  {
    description: type === 'NON_FLEX' ? 'Kan ikke endres' : 'Kan endres',
    included: type !== 'NON_FLEX',
    type: type === 'NON_FLEX' ? 'NON_CHANGEABLE' : 'CHANGEABLE',
  },
  {
    description: type === 'FULL_FLEX' ? 'Kan refunderes' : 'Kan ikke refunderes',
    included: type === 'FULL_FLEX',
    type: type === 'FULL_FLEX' ? 'REFUNDABLE' : 'NON_REFUNDABLE',
  },
];

const buildLegMetadata = (ride: Ride) => ({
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
});

const buildGroup = (ticket: Ticket) => ({
  type: ticket.type,
  name: ticket.name,
  fromPrice: {
    value: ticket.value,
    currency: ticket.request.currency,
    amountInMonetaryUnit: String(ticket.value / ORE),
  },
  priceConfigurationIds: [ticket.id],
  saleSource: getSaleSource(ticket.ride),
  soldOut: ticket.isSoldOut,
  accommodationSellingPoints: [],
  sellingPoint: buildSellingPoints(ticket),
  legsInGroup: [
    { legId: ticket.ride.id, legMetadata: buildLegMetadata(ticket.ride), availableAccommodations: ticket.places },
  ],
});

/** Why a ride can't be bought, and what to do. */
function explainNoSale({ cancellationStatus, operator }: Ride) {
  return cancellationStatus === 'FULLY_CANCELLED'
    ? {
        summary: 'Avgangen er innstilt',
        description: 'Velg en annen avgang.',
      }
    : {
        summary: 'Selges ikke her',
        description: `Kjøp billetten hos ${operator.name}.`,
      };
}

function buildSegment(world: World, itinerary: FoundItinerary, ride: Ride, request: Request) {
  const isSold = isSoldHere(ride);
  const tickets = isSold ? giveTickets(world, itinerary, ride, request) : [];
  return {
    id: `segment-${ride.id}`,
    type: 'LEG',
    legIds: [ride.id],
    shouldShowNewDesign: !getSales(world).isOlderFlow,
    bookability: isSold
      ? { type: 'BOOKABLE', messageType: 'INFO' }
      : { type: 'NOT_BOOKABLE', ...explainNoSale(ride), messageType: 'INFO' },
    segmentMetadata: {
      from: ride.from.displayName,
      to: ride.to.displayName,
      departureScheduled: ride.departureScheduled,
      arrivalScheduled: ride.arrivalScheduled,
      operator: [ride.operator.name],
      mode: [ride.mode],
    },
    priceConfigurations: tickets.map(buildPriceConfiguration),
    groups: tickets.map(buildGroup),
  };
}

function buildOffer(world: World, itinerary: FoundItinerary, request: Request) {
  const segmentOffers = itinerary.legs.filter(isRide).map((ride) => buildSegment(world, itinerary, ride, request));
  const sold = segmentOffers.filter(({ bookability }) => bookability.type === 'BOOKABLE');
  const getCheapest = ({ priceConfigurations }: (typeof sold)[number]) =>
    Math.min(...priceConfigurations.filter(({ soldOut }) => !soldOut).map(({ totalPrice }) => totalPrice.value));
  const value = sold.reduce((sum, segment) => sum + getCheapest(segment), 0);
  const isAll = sold.length === segmentOffers.length;
  return {
    itineraryId: itinerary.id,
    bookability: { type: sold.length === 0 ? 'NOT_BOOKABLE' : isAll ? 'FULLY_BOOKABLE' : 'PARTIALLY_BOOKABLE' },
    connectedSegmentOffers: [],
    ...(sold.length > 0 && { minimumPrice: { value, currency: request.currency } }),
    segmentOffers,
    shouldShowNewDesign: !getSales(world).isOlderFlow,
  };
}

export const offerRoutes: Routes = {
  'POST /booking/api/offer': ({ world, body, request }) => {
    if (!Array.isArray(body.itineraryIds) || !Array.isArray(body.passengers)) {
      throw new HttpError(400, 'itineraryIds and passengers are needed');
    }
    const currency = String(request.headers['x-currency'] ?? 'nok').toUpperCase();
    const wanted = { passengers: body.passengers, addons: body.addons ?? [], currency };
    const itineraries = getFoundItineraries(world);
    const known = (body.itineraryIds as string[]).flatMap((id) => itineraries.get(id)?.itinerary ?? []);
    return { json: { itineraryOffers: known.map((itinerary) => buildOffer(world, itinerary, wanted)) } };
  },
};
