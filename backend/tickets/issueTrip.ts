import { getValue } from '../orders/connectedOffers.ts';
import { isOwnBus } from '../orders/journeyPrices.ts';
import type { Order, Segment } from '../orders/orderStore.ts';
import type { World } from '../world.ts';
import { issueFlexTicket, takeFlexRides } from './flexTickets.ts';
import { getOffset, issuePeriodTicket } from './issuePeriodTicket.ts';
import { type BoughtTrip, getTrips } from './trips.ts';

/** In minutes: the operating day of trains begins at four in the morning. */
const DAY_BEGINS = 240;
const HOUR = 3_600_000;

const toIso = (time: number) => new Date(time).toISOString();

function issueValidations(order: Order, { ticket, place, seats }: Segment) {
  const { ride } = ticket;
  const [departure, arrival] = [Date.parse(ride.departureScheduled), Date.parse(ride.arrivalScheduled)];
  return order.travellers.map(({ categoryName }, index) => {
    const ticketId = String(900_000 + (Math.abs(hash(`${order.id} ${ride.id} ${index}`)) % 100_000));
    const seat = seats[index];
    return {
      ticketId,
      validFrom: ride.departureScheduled,
      validTo: ride.arrivalScheduled,
      passengerDescription: categoryName,
      passengerType: categoryName === 'Voksen' ? 'ADULT' : 'REDUCED',
      productName: ticket.name,
      operator: { id: 'TAVO', displayName: ride.operator.name },
      journey: {
        from: ride.from.displayName,
        to: ride.to.displayName,
        journeyType: 'MULTIMODAL',
        ...(!isOwnBus(ride) && { trainNumber: ride.serviceJourney?.privateCode }),
        line: { name: ride.line.name, modality: ride.mode, colors: { background: ride.line.colour } },
        ...(seat && {
          reservation: {
            ...(seat.carNumber && { carNumber: String(seat.carNumber) }),
            ...(seat.seatFloorNumber && { floorNumber: String(seat.seatFloorNumber) }),
            seat: String(seat.seatNumber),
            accommodationType: place?.accommodationType,
          },
        }),
      },
      belongsTo: { belongsOn: 'CURRENT_DEVICE' },
      distributionReference: { id: String(55_000_000 + (Math.abs(hash(ticketId)) % 1_000_000)) },
      validationFetchInfo: {
        token: `${order.id}-${ticketId}`,
        fetchFrom: toIso(departure - 24 * HOUR),
        fetchTo: toIso(arrival + 6 * HOUR),
        operatingTimeOffsetInMinutes: DAY_BEGINS,
      },
    };
  });
}

/** Tickets use other names for add-ons than orders. */
const ADDON_TYPES: Record<string, string> = { BIKE: 'BICYCLE', EXTRA_LUGGAGE: 'EXTRA_BAGGAGE' };

/** A bicycle on a train is bought with the ticket, on a bus as an add-on of its own. */
const describeAddons = ({ addons, ticket: { request, ride } }: Segment) => [
  ...addons.map(({ addon: { name, type }, quantity }) => ({ name, count: quantity, type: ADDON_TYPES[type] })),
  ...request.addons
    .filter(({ type }) => type === 'bicycle' && !isOwnBus(ride))
    .map(({ numberToBuy }) => ({ name: 'Sykkel', count: numberToBuy, type: 'BICYCLE' })),
];

/** What was bought for a ride, in the format of a trip's leg. */
function describePurchase(segment: Segment, passengers: number) {
  const { ticket, place, seats } = segment;
  const [first] = seats;
  return {
    products: [{ name: ticket.name, count: passengers }],
    addonProducts: describeAddons(segment),
    ...(first && {
      seats: [
        {
          seats: seats.map(({ seatNumber }) => String(seatNumber)),
          ...(first.carNumber && { carNumber: String(first.carNumber) }),
          ...(first.seatFloorNumber && { floorNumber: String(first.seatFloorNumber) }),
          accommodationType: place?.accommodationType,
          accommodationDisplayName: place?.name,
        },
      ],
    }),
  };
}

function hash(text: string): number {
  let sum = 0;
  for (const letter of text) sum = (sum * 31 + letter.charCodeAt(0)) | 0;
  return sum;
}

const getStart = (time: string) => Date.parse(`${time}${getOffset(time)}`);

/** Turns a paid order into a trip for each direction. */
export function issueTrip(world: World, order: Order): void {
  takeFlexRides(world, order);
  if (order.period?.rides) issueFlexTicket(world, order, order.period, getStart(order.period.product.validFrom));
  else if (order.period) getTrips(world).push(issuePeriodTicket(world, order, order.period));
  for (const segments of order.journeys) {
    const itinerary = segments[0]?.ticket.itinerary;
    if (!itinerary) continue;
    const validations = segments.flatMap((segment) => issueValidations(order, segment));
    const legs = itinerary.legs.map((leg) => {
      const segment = segments.find(({ ticket }) => ticket.ride.id === leg.id);
      return segment ? { ...leg, ...describePurchase(segment, order.travellers.length) } : leg;
    });
    const trip: BoughtTrip = {
      orderId: order.id,
      buyerUserId: order.userId,
      numberOfPassengers: order.travellers.length,
      earliestValidFrom: itinerary.departure,
      latestValidTo: itinerary.arrival,
      readyFrom: toIso(world.now().getTime() + world.timeToIssue),
      externalReferences: [{ id: `entur-${order.id}`, source: 'ENTUR' }],
      totalPrice: { value: getValue(segments), currency: order.currency },
      itinerary: { ...itinerary, legs, departureTime: itinerary.departure, arrivalTime: itinerary.arrival },
      validations,
    };
    getTrips(world).push(trip);
  }
}
