import { HttpError, type Routes } from '../router.ts';
import { findOpenOrder } from './orderStore.ts';
import type { Ride } from './tickets.ts';

const isAt = ({ externalReferences }: Ride['from'], nsrCode: string) =>
  externalReferences.some(({ origin, code }) => origin === 'NSR' && code === nsrCode);

export const seatRoutes: Routes = {
  'POST /seat/reservations/reserve-seats': ({ world, body, userId }) => {
    const order = findOpenOrder(world, body.orderId, userId);
    const segment = order.journeys
      .flat()
      .find(({ ticket: { ride } }) => isAt(ride.from, body.fromNsrCode) && isAt(ride.to, body.toNsrCode));
    if (!segment) throw new HttpError(400, 'Bestillingen har ingen slik strekning');
    const seats: { car: number; seatNumber: number }[] = body.seats;
    if (seats.length > 0) {
      segment.seats = seats.map(({ car, seatNumber }) => ({ type: 'TRAIN', carNumber: car, seatNumber }));
    }
    return { json: {} };
  },
};
