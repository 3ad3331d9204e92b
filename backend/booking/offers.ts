import { getReisDiscounts } from '../discounts/rollingDiscounts.ts';
import { getStepfareDiscounts } from '../discounts/stepfare.ts';
import { connectCheapestTickets } from '../orders/connectedOffers.ts';
import {
  getCategoryName,
  getSum,
  giveTickets,
  hasPersonnel,
  hasPromotion,
  hasStepfare,
  isOwnBus,
  isRide,
  isSoldHere,
  ORE_PER_KRONE,
  type Request,
  type RideLeg,
  type Ticket,
} from '../orders/journeyPrices.ts';
import { getSales } from '../orders/orderStore.ts';
import { HttpError, type Routes } from '../router.ts';
import { getFlexUse } from '../tickets/flexTickets.ts';
import { type FoundItinerary, getFoundItineraries } from '../travel/foundItineraries.ts';
import type { World } from '../world.ts';
import { getSpotBookability } from './spotReservations.ts';

/** Trains within Sweden are sold by another system than trains in Norway or across the border. */
export function getSaleSource(ride: RideLeg) {
  if (isOwnBus(ride)) return 'TURNIT_OFFER';
  const isInSweden = [ride.from, ride.to].every(({ timezone }) => timezone === 'Europe/Stockholm');
  return isInSweden ? 'SILVER_RAIL_OFFER' : 'ENTUR_OFFER';
}

/** Whether the ticket can be changed and refunded. */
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

export const buildPriceConfiguration = (ticket: Ticket) => ({
  id: ticket.id,
  name: ticket.name,
  type: isOwnBus(ticket.ride) ? `TAVO_BUS_${ticket.type}` : `ENTUR_${ticket.type}`,
  totalPrice: { value: ticket.value, currency: ticket.request.currency },
  discountInfos: [
    ...(hasPersonnel(ticket.request) ? [{ discountCode: null, discountPercentage: 50, discountType: 'EMPLOYEE' }] : []),
    ...ticket.discounts,
  ],
  discount: hasPersonnel(ticket.request) ? { discountPercentage: 50 } : null,
  enturGrouping: ticket.type,
  soldOut: ticket.isSoldOut,
  sellingPoint: buildSellingPoints(ticket),
  products: ticket.request.passengers.map((passenger) => ({
    name: ticket.name,
    description: getCategoryName(passenger),
    passenger,
  })),
});

const buildLegMetadata = (ride: RideLeg) => ({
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

const toPrice = (value: number, { request: { currency } }: Ticket) => ({
  value,
  currency,
  amountInMonetaryUnit: String(value / ORE_PER_KRONE),
});

const buildGroup = (ticket: Ticket, others: Ticket[] = []) => ({
  type: ticket.type,
  name: ticket.name,
  fromPrice: toPrice(ticket.value, ticket),
  priceConfigurationIds: [ticket, ...others].map(({ id }) => id),
  saleSource: getSaleSource(ticket.ride),
  soldOut: [ticket, ...others].every(({ isSoldOut }) => isSoldOut),
  accommodationSellingPoints: [],
  sellingPoint: buildSellingPoints(ticket),
  ...(hasPromotion(ticket.request) && {
    originalPrice: toPrice(getSum(ticket.usualPrices), ticket),
    valueTagForGroup: { name: 'Rabattkode', valueTagType: 'IMS_NDS_PROMOTION_CODE' },
  }),
  legsInGroup: [
    { legId: ticket.ride.id, legMetadata: buildLegMetadata(ticket.ride), availableAccommodations: ticket.places },
  ],
});

/** The older way of buying shows all changeable tickets as one group. */
function buildGroups(tickets: Ticket[]) {
  const [cheapest, flexible, ...others] = tickets;
  if (!cheapest?.isOlderFlow || !flexible) return tickets.map((ticket) => buildGroup(ticket));
  return [buildGroup(cheapest), buildGroup(flexible, others)];
}

/** Why a ride can't be bought, and what to do instead. */
function explainNoSale({ cancellationStatus, operator }: RideLeg) {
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

function buildSegment(world: World, ride: RideLeg, tickets: Ticket[]) {
  const isSold = isSoldHere(ride);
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
    groups: buildGroups(tickets),
  };
}

const flexBookability = {
  paid: { type: 'FULLY_BOOKABLE_FLEX_TICKET', description: 'Bruk flexbilletten' },
  unpaid: { type: 'NOT_BOOKABLE_FLEX_TICKET', description: 'Flexbilletten gjelder ikke her' },
};

function buildOffer(world: World, itinerary: FoundItinerary, request: Request, userId?: string) {
  const rides = itinerary.legs.filter(isRide);
  const isWanted = (ticket: Ticket) => !request.singleTicketOnly || hasStepfare(ticket);
  const stepfare = getStepfareDiscounts(world, userId, rides);
  const sold = rides
    .filter(isSoldHere)
    .map((ride) =>
      giveTickets(world, itinerary, ride, request, [...stepfare, ...getReisDiscounts(world, userId, ride)]).filter(
        isWanted,
      ),
    );
  const segmentOffers = rides.map((ride) =>
    buildSegment(world, ride, sold.find(([ticket]) => ticket?.ride === ride) ?? []),
  );
  const isOlderFlow = getSales(world).isOlderFlow ?? false;
  const connectedSegmentOffers = isOlderFlow ? connectCheapestTickets(sold) : [];
  const cheapest = sold.map((tickets) => Math.min(...tickets.filter((one) => !one.isSoldOut).map((one) => one.value)));
  const value = connectedSegmentOffers[0]?.price.value ?? getSum(cheapest);
  const isAll = sold.length === segmentOffers.length;
  const flexUse = getFlexUse(world, request.passengers, itinerary.legs.filter(isRide));
  const type = sold.length === 0 ? 'NOT_BOOKABLE' : isAll ? 'FULLY_BOOKABLE' : 'PARTIALLY_BOOKABLE';
  return {
    itineraryId: itinerary.id,
    bookability:
      getSpotBookability(world, request.passengers, rides) ??
      (flexUse && sold.length > 0 ? flexBookability[flexUse] : { type }),
    connectedSegmentOffers,
    ...(sold.length > 0 && { minimumPrice: { value, currency: request.currency } }),
    segmentOffers,
    shouldShowNewDesign: !isOlderFlow,
  };
}

export const offerRoutes: Routes = {
  'POST /booking/api/offer': ({ world, body, request, userId }) => {
    if (!Array.isArray(body.itineraryIds) || !Array.isArray(body.passengers)) {
      throw new HttpError(400, 'itineraryIds and passengers are needed');
    }
    const currency = String(request.headers['x-currency'] ?? 'nok').toUpperCase();
    const { passengers, addons = [], promotionCode, singleTicketOnly } = body;
    const wanted = { passengers, addons, currency, singleTicketOnly, ...(promotionCode && { promotionCode }), userId };
    const itineraries = getFoundItineraries(world);
    const known = (body.itineraryIds as string[]).flatMap((id) => itineraries.get(id)?.itinerary ?? []);
    return { json: { itineraryOffers: known.map((itinerary) => buildOffer(world, itinerary, wanted, userId)) } };
  },
};
