import { getValue } from '../orders/connectedOffers.ts';
import { isOwnBus, type RideLeg } from '../orders/journeyPrices.ts';
import { findOpenOrder, type Order, type Seat, type Segment } from '../orders/orderStore.ts';
import { type Call, HttpError, type Routes } from '../router.ts';
import { findTrainOfMap } from '../seat-reservations/departures.ts';
import { findFreeSeats, getSeatsOfTrain, getSeatsOnMap } from '../seat-reservations/seats.ts';

const isAt = ({ externalReferences }: RideLeg['from'], nsrCode: string) =>
  externalReferences.some(({ origin, code }) => origin === 'NSR' && code === nsrCode);

const findSegmentBetween = ({ journeys }: Order, from: string, to: string): Segment | undefined =>
  journeys.flat().find(({ ticket: { ride } }) => isAt(ride.from, from) && isAt(ride.to, to));

/** Buses are numbered from 1 in the order of the journey. */
const findBus = ({ journeys }: Order, [number = 0]: number[]): Segment | undefined =>
  journeys.flat().filter(({ ticket }) => isOwnBus(ticket.ride))[number - 1];

function takeSeats({ world }: Call, order: Order, segment: Segment | undefined, wanted: Seat[]): void {
  if (!segment) throw new HttpError(400, 'Bestillingen har ingen slik strekning');
  if (wanted.length === 0) return;
  const seats = findFreeSeats(world, order.id, segment, wanted);
  if (!seats) throw new HttpError(409, 'Setet er tatt');
  segment.seats = seats;
  order.value = getValue(order.journeys.flat());
}

export const seatRoutes: Routes = {
  'POST /seat/reservations/reserve-seats': (call) => {
    const { world, body, userId } = call;
    const order = findOpenOrder(world, body.orderId, userId);
    const wanted = body.seats.map(({ car, seatNumber }: { car: number; seatNumber: number }) => ({
      ...{ carNumber: car, seatNumber },
    }));
    takeSeats(call, order, findSegmentBetween(order, body.fromNsrCode, body.toNsrCode), wanted);
    return { json: {} };
  },
  // Called by the seat map itself, with the parameters from the app.
  'POST /seat/map': ({ world, body, userId }) => {
    if (body.trainJourneyDto) {
      const train = findTrainOfMap(world, body);
      return { json: { seats: train ? getSeatsOfTrain(world, train.id) : [], held: [], count: 1 } };
    }
    const order = findOpenOrder(world, body.orderGuid ?? body.orderId, userId);
    const segment = body.legNumbers
      ? findBus(order, body.legNumbers)
      : findSegmentBetween(order, body.fromNsr, body.toNsr);
    const isFound =
      segment !== undefined && (body.legNumbers || body.specificationValue === segment.place?.accommodationType);
    return {
      json: {
        seats: isFound ? getSeatsOnMap(world, order.id, segment) : [],
        held: isFound && body.legNumbers ? segment.seats : [],
        count: order.travellers.length,
      },
    };
  },
  'POST /seat/map/bus-seats': (call) => {
    const { world, body, userId } = call;
    const order = findOpenOrder(world, body.orderId, userId);
    takeSeats(call, order, findBus(order, body.legNumbers), body.seats);
    return { json: {} };
  },
};
