import { HttpError } from '../router.ts';
import { getDistance, type Position } from '../travel/stops.ts';
import type { World } from '../world.ts';
import type { Address } from './addresses.ts';

export interface Company {
  name: string;
  phoneNumber: string;
  email?: string;
}

export interface Offer {
  id: string;
  /** Without a user the offer can't be paid. */
  userId: string | undefined;
  company: Company;
  /** The highest price, in kroner. */
  amount: number;
  route: { from: Address; to: Address };
  pickupTime: string;
  timeOfExpiration: string;
}

export interface Payment {
  offer: Offer;
  messageToDriver: string | undefined;
  status: 'PENDING' | 'SUCCESS' | 'ERROR' | 'CANCEL';
  errorCause?: 'VIPPS' | 'COULD_NOT_ACCEPT_TRIP';
}

export interface TaxiRide {
  tripId: string;
  bookingNumber: string;
  offer: Offer;
  bookedAt: string;
  /** Set by a test or a cancellation. Without it the ride proceeds automatically. */
  status?: string;
  car?: { carId: string } & Partial<Position>;
  rating?: unknown;
  receipts: number;
}

interface Taxis {
  offers: Map<string, Offer>;
  payments: Map<string, Payment>;
  /** Every end-to-end test ends with a check: one ride for each approved payment, and no others. */
  rides: TaxiRide[];
  /** Whether requests that start a payment get no answer. */
  areStartsLost: boolean;
}

const taxisOfWorlds = new WeakMap<World, Taxis>();

export function getTaxis(world: World): Taxis {
  const taxis = taxisOfWorlds.get(world) ?? { offers: new Map(), payments: new Map(), rides: [], areStartsLost: false };
  taxisOfWorlds.set(world, taxis);
  return taxis;
}

const OFFER_LIFETIME = 10 * 60_000;

const companies: (Company & { price: number; statistics?: object })[] = [
  {
    name: 'Byens Taxi',
    phoneNumber: '22000001',
    email: 'hei@byenstaxi.example',
    price: 1,
    statistics: { percentageBelowMaxPrice: 8, averageRating: 4.7, totalRatings: 132 },
  },
  { name: 'Fjordtaxi', phoneNumber: '22000002', price: 1.1 },
];

/** Estimates the distance by road from the direct one. */
const getRoadLength = (from: Position, to: Position) => 1.4 * getDistance(from, to);

/** A car drives 25 km/h in towns, and faster on longer trips. */
export function getDuration(from: Position, to: Position): number {
  const metres = getRoadLength(from, to);
  return Math.round(120 + metres / (7 + Math.min(metres / 5000, 13)));
}

export function createOffers(world: World, userId: string | undefined, route: Offer['route'], pickupTime: string) {
  const { offers } = getTaxis(world);
  const kilometres = getRoadLength(route.from, route.to) / 1000;
  return companies.map(({ price, statistics, ...company }) => {
    const offer: Offer = {
      id: `o${offers.size + 1}`,
      userId,
      company,
      amount: Math.round((price * (150 + 25 * kilometres)) / 10) * 10,
      route,
      pickupTime,
      timeOfExpiration: new Date(world.now().getTime() + OFFER_LIFETIME).toISOString(),
    };
    offers.set(offer.id, offer);
    const { id, amount, timeOfExpiration } = offer;
    return { id, companyDetails: company, amount, timeOfExpiration, ...statistics };
  });
}

export function beginPayment(world: World, userId: string, offerId: string, messageToDriver?: string) {
  const { offers, payments } = getTaxis(world);
  const offer = offers.get(offerId);
  if (offer?.userId !== userId) throw new HttpError(403, 'Tilbudet gjelder ikke deg');
  const known = payments.get(offerId);
  if (known && known.status !== 'CANCEL') return known;
  if (Date.parse(offer.timeOfExpiration) < world.now().getTime()) throw new HttpError(409, 'Prisen er for gammel');
  const payment: Payment = { offer, messageToDriver, status: 'PENDING' };
  payments.set(offerId, payment);
  return payment;
}

export function getPayment(world: World, offerId: string | undefined): Payment {
  const payment = getTaxis(world).payments.get(offerId ?? '');
  if (!payment) throw new HttpError(404, 'Betalingen finnes ikke');
  return payment;
}

/** Orders the taxi, but only once, even if the payment is approved several times. */
export function approvePayment(world: World, offerId: string | undefined): void {
  const payment = getPayment(world, offerId);
  const { rides } = getTaxis(world);
  if (payment.status === 'SUCCESS') return;
  payment.status = 'SUCCESS';
  const number = rides.length + 1;
  rides.push({
    tripId: `t${number}`,
    bookingNumber: String(700_000 + number),
    offer: payment.offer,
    bookedAt: world.now().toISOString(),
    receipts: 0,
  });
}

export const findRide = (world: World, tripId: string | undefined): TaxiRide | undefined =>
  getTaxis(world).rides.find((ride) => ride.tripId === tripId);

/** The seconds that each part of a ride takes if no test sets its status. */
const STEPS = [
  ['UNASSIGNED', 15],
  ['ASSIGNED', 15],
  ['ON_ITS_WAY', 60],
  ['ARRIVED', 20],
  ['PASSENGER_ON_BOARD', 60],
] as const;

const along = (from: Position, to: Position, part: number): Position => ({
  latitude: from.latitude + part * (to.latitude - from.latitude),
  longitude: from.longitude + part * (to.longitude - from.longitude),
});

/** The current status of a ride, and where its car is. */
export function getLiveStatus(world: World, ride: TaxiRide): { status: string; trackingStatus?: TaxiRide['car'] } {
  if (ride.status) return { status: ride.status, ...(ride.car && { trackingStatus: ride.car }) };
  const { pickupTime, route } = ride.offer;
  const start = Math.max(Date.parse(ride.bookedAt), Date.parse(pickupTime) - 90_000);
  let seconds = (world.now().getTime() - start) / 1000;
  const carStart = { latitude: route.from.latitude + 0.02, longitude: route.from.longitude - 0.02 };
  for (const [status, duration] of STEPS) {
    if (seconds < duration) {
      const part = Math.max(seconds, 0) / duration;
      const car = {
        UNASSIGNED: undefined,
        ASSIGNED: undefined,
        ON_ITS_WAY: along(carStart, route.from, part),
        ARRIVED: along(route.from, route.from, 0),
        PASSENGER_ON_BOARD: along(route.from, route.to, part),
      }[status];
      return { status, ...(car && { trackingStatus: { carId: 'AB 1234', ...car } }) };
    }
    seconds -= duration;
  }
  return { status: 'FINISHED' };
}
