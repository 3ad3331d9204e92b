import { describeStepfare } from '../discounts/stepfare.ts';
import { getPlaceValue, getPrices } from '../orders/connectedOffers.ts';
import { getCategoryName, isOwnBus, isPaidByFlexTicket, isRide, type PlaceKind } from '../orders/journeyPrices.ts';
import { getSales, type Order, type Segment } from '../orders/orderStore.ts';
import type { World } from '../world.ts';
import { getAddons } from './addons.ts';
import { buildPriceConfiguration, getSaleSource } from './offers.ts';

const TAX = 12;

const withTax = (value: number, currency: string) => ({
  value,
  currency,
  vatAmount: Math.round((value * TAX) / (100 + TAX)),
  taxPercentage: TAX,
});

type Leg = Segment['ticket']['itinerary']['legs'][number];

const toOriginalLeg = (leg: Leg) => ({ ...leg, subMode: isRide(leg) ? leg.submode : 'NONE' });

/** Orders use another field than offers to say that travellers can pick their seat. */
const toBookedPlace = ({ seatMap, ...place }: PlaceKind, hasSeatStep: boolean) => ({
  ...place,
  ...(seatMap && hasSeatStep && { seatChoosing: { seatMapAvailable: true } }),
});

/** The booked place with the traveller's choices. */
const describePlace = ({ place, compartments, wishes }: Segment, hasSeatStep: boolean) =>
  place && {
    ...toBookedPlace(place, hasSeatStep),
    selectedQuantity: compartments,
    selections: place.availablePlaceSelections?.map(({ type, name, availablePlaces, optional }) => ({
      ...{ type, name, availableTypes: availablePlaces, selectedType: wishes[type], optional },
    })),
    availablePlaceSelections: place.availablePlaceSelections?.map((selection) => ({
      ...selection,
      selectedPlace:
        selection.availablePlaces.find(({ type }) => type === wishes[selection.type]) ?? selection.selectedPlace,
    })),
  };

function buildSegment(segment: Segment, hasOlderSeatStep: boolean) {
  const { id, ticket, seats, addons } = segment;
  const { ride, places, request, isOlderFlow } = ticket;
  const hasSeatStep = hasOlderSeatStep || !isOlderFlow;
  return {
    id,
    addons: request.addons,
    priceConfiguration: buildPriceConfiguration(ticket),
    legs: [
      {
        id: `booked-${ride.id}`,
        originalLeg: toOriginalLeg(ride),
        availableAccommodations: places.map((place) => toBookedPlace(place, hasSeatStep)),
        selectedAccommodation: describePlace(segment, hasSeatStep) ?? null,
        seats,
        availableLegAddons: getAddons(ride, request.currency),
        selectedLegAddons: addons.map(({ addon: { id: addonId, name, price }, quantity }) => ({
          ...{ id: addonId, name, price, quantity },
        })),
      },
    ],
  };
}

function buildJourney(world: World, segments: Segment[], index: number) {
  const hasOlderSeatStep = getSales(world).hasOlderSeatStep ?? false;
  const itinerary = segments[0]?.ticket.itinerary;
  return {
    id: `journey-${index + 1}`,
    originalItinerary: itinerary && { ...itinerary, legs: itinerary.legs.map(toOriginalLeg) },
    segments: segments.map((segment) => buildSegment(segment, hasOlderSeatStep)),
  };
}

function buildItems(segment: Segment, position: number, segments: Segment[]) {
  const { id, ticket, place, compartments, addons, seats } = segment;
  const { currency } = ticket.request;
  const item = (type: string, index: number, name: string, value: number, usual = value) => ({
    id: `${id}-${type}-${index + 1}`,
    name,
    ...(type === 'TICKET' && { description: getCategoryName(ticket.request.passengers[index]) }),
    price: withTax(value, currency),
    priceWithoutDiscount: withTax(usual, currency),
    metadata: { legIds: [ticket.ride.id], type, saleSource: getSaleSource(ticket.ride) },
    discountLines: [],
  });
  const tickets = getPrices(ticket, segments[position - 1]?.ticket).map((value, index) =>
    item('TICKET', index, ticket.name, value, ticket.usualPrices[index]),
  );
  const extras = addons.map(({ addon, quantity }, index) =>
    item('ADDON', index, `${quantity} ${addon.name}`, addon.price.value * quantity),
  );
  const value = getPlaceValue(segment);
  const count = place?.limit ? compartments : tickets.length;
  const places = Array.from({ length: count }, (_, index) =>
    item('ACCOMMODATION', index, place?.name ?? '', value / count),
  );
  const chosenSeats = seats.flatMap(({ seatNumber, price }, index) =>
    price ? item('SEAT', index, `Sete ${seatNumber}`, price) : [],
  );
  return [...tickets, ...(value > 0 ? places : []), ...chosenSeats, ...extras];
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

/** The whole order, which is the answer to every change. */
export function describeOrder(world: World, order: Order) {
  const { id, userId, status, value, currency, journeys, travellers, period } = order;
  const segments = journeys.flat();
  const { firstName, lastName, email, phoneNumber } = world.profiles.get(userId) ?? {};
  const isBus = segments.some(({ ticket }) => isOwnBus(ticket.ride)) || period?.product.operator === 'TAVO_BUSS';
  return {
    id,
    status,
    origin: isBus ? 'TURNIT' : 'ENTUR',
    user: { userId, firstName, lastName, email, phoneNumber: phoneNumber?.nationalNumber },
    periodTickets: period ? [period.product] : [],
    turnitShoppingBasketId: isBus ? `basket-${id}` : null,
    availableJourneyAddons: [],
    selectedJourneyAddons: [],
    journeys: journeys.map((segments, index) => buildJourney(world, segments, index)),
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
    isGiftCardEnabled: currency === 'NOK',
    useNewCheckout: currency === 'SEK',
    stepfareBookingDetails: describeStepfare(world, order),
    flexTicketBookingDetails: { isFlexTicketRide: segments.some(({ ticket }) => isPaidByFlexTicket(ticket.request)) },
  };
}
