import type { World } from '../world.ts';
import { buildPriceConfiguration, getSaleSource } from './offers.ts';
import type { Order, Segment } from './orderStore.ts';
import { getCategoryName, isOwnBus, isRide } from './tickets.ts';

const TAX = 12;

const withTax = (value: number, currency: string) => ({
  value,
  currency,
  vatAmount: Math.round((value * TAX) / (100 + TAX)),
  taxPercentage: TAX,
});

export const getValue = (segments: Segment[]): number =>
  segments.reduce((sum, segment) => sum + segment.ticket.value + (segment.place?.price?.value ?? 0), 0);

type Leg = Segment['ticket']['itinerary']['legs'][number];

const toOriginalLeg = (leg: Leg) => ({ ...leg, subMode: isRide(leg) ? leg.submode : 'NONE' });

function buildSegment({ id, ticket, place, seats }: Segment) {
  const { ride, places, request } = ticket;
  return {
    id,
    addons: request.addons,
    priceConfiguration: buildPriceConfiguration(ticket),
    legs: [
      {
        id: `booked-${ride.id}`,
        originalLeg: toOriginalLeg(ride),
        availableAccommodations: places,
        selectedAccommodation: place ?? null,
        seats,
        availableLegAddons: [],
        selectedLegAddons: [],
      },
    ],
  };
}

function buildJourney(segments: Segment[], index: number) {
  const itinerary = segments[0]?.ticket.itinerary;
  return {
    id: `journey-${index + 1}`,
    originalItinerary: itinerary && { ...itinerary, legs: itinerary.legs.map(toOriginalLeg) },
    segments: segments.map(buildSegment),
  };
}

function buildItems(segment: Segment) {
  const { id, ticket, place } = segment;
  const { currency } = ticket.request;
  const item = (type: string, index: number, name: string, value: number) => ({
    id: `${id}-${type}-${index + 1}`,
    name,
    ...(type === 'TICKET' && { description: getCategoryName(ticket.request.passengers[index]) }),
    price: withTax(value, currency),
    priceWithoutDiscount: withTax(value, currency),
    metadata: { legIds: [ticket.ride.id], type, saleSource: getSaleSource(ticket.ride) },
    discountLines: [],
  });
  const tickets = ticket.prices.map((value, index) => item('TICKET', index, ticket.name, value));
  const { price, name = '' } = place ?? {};
  if (!price) return tickets;
  return [...tickets, ...tickets.map((_, index) => item('ACCOMMODATION', index, name, price.value / tickets.length))];
}

function getRules(segments: Segment[]) {
  const hasWheelchair = segments.some(({ ticket }) => ticket.request.addons.some(({ type }) => type === 'wheelchair'));
  const isBus = segments.some(({ ticket }) => isOwnBus(ticket.ride));
  if (!hasWheelchair && !isBus) return null;
  const requiredWheelchairTraveller = {
    wheelchairTypes: ['MANUAL_WHEELCHAIR', 'ELECTRIC_WHEELCHAIR'],
    wheelchairSizes: [
      { size: 'SMALL', sizeString: '70 x 120 cm', weightString: 'Inntil 300 kg' },
      { size: 'LARGE', sizeString: '80 x 130 cm', weightString: 'Inntil 350 kg' },
    ],
  };
  return {
    requiredNameAllTravellers: false,
    requiredNameMainTraveller: isBus,
    ...(hasWheelchair && { requiredWheelchairTraveller }),
  };
}

/** The whole order, as every change of it is answered. */
export function describeOrder(world: World, { id, userId, status, value, currency, journeys, travellers }: Order) {
  const segments = journeys.flat();
  const { firstName, lastName, email, phoneNumber } = world.profiles.get(userId) ?? {};
  const isBus = segments.some(({ ticket }) => isOwnBus(ticket.ride));
  return {
    id,
    status,
    origin: isBus ? 'TURNIT' : 'ENTUR',
    user: { userId, firstName, lastName, email, phoneNumber: phoneNumber?.nationalNumber },
    periodTickets: [],
    turnitShoppingBasketId: isBus ? `basket-${id}` : null,
    availableJourneyAddons: [],
    selectedJourneyAddons: [],
    journeys: journeys.map(buildJourney),
    order: {
      id: `sale-${id}`,
      orderId: `sale-${id}`,
      metadata: { numberOfTravellers: travellers.length },
      items: segments.flatMap(buildItems),
      salesData: [...new Set(segments.map(({ ticket }) => getSaleSource(ticket.ride)))].map((saleSource) => ({
        saleSource,
      })),
      totalPrice: withTax(value, currency),
    },
    travellerInformationRules: getRules(segments),
    travellers,
    isGiftCardEnabled: false,
    stepfareBookingDetails: { isQualifiedForStepfare: false },
  };
}
