import moment from 'moment-timezone';
import { HttpError } from '../router.ts';
import { formatMinute, getSituationMessages, getTrainNumber } from '../travel/buildItinerary.ts';
import { findJourneys, type Journey, type Ride } from '../travel/findJourneys.ts';
import { getMinute } from '../travel/foundItineraries.ts';
import { getStop, type Stop, stops } from '../travel/stops.ts';
import { getHops, type Trip } from '../travel/timetable.ts';
import type { World } from '../world.ts';
import type { JourneyReservation, ReservedLeg } from './reservationStore.ts';

/** In minutes. Trains on shorter routes have no numbered seats. */
const SHORTEST_WITH_SEATS = 60;
const PAGE = 5;

const getNumber = ({ reference }: Stop) => /\d+$/.exec(reference.code)?.[0];

/** Finds a station by its number in the register. */
export function findStation(code: unknown): Stop {
  const stop = stops.find((one) => getNumber(one) === String(code));
  if (!stop) throw new HttpError(404, 'Stasjonen finnes ikke');
  return stop;
}

const getDay = (minute: number) => formatMinute(minute).slice(0, 10);

/** One page of the day's trains and the start of the next page. */
export function findDepartures(world: World, from: Stop, to: Stop, start: number) {
  const question = { from: new Map([[from.key, 0]]), to: new Map([[to.key, 0]]), time: start, count: PAGE + 1 };
  const found = findJourneys({
    ...{ ...question, arriveBy: false, modes: ['TRAIN'], isOnlyTavo: true, now: getMinute(world) },
  }).filter(({ departure }) => getDay(departure) === getDay(start));
  return { journeys: found.slice(0, PAGE), next: found[PAGE]?.departure };
}

const getLineColours = ({ line }: Trip) => ({
  name: line.name,
  colors: { background: line.colour.slice(1), text: 'ffffff' },
});

/** The scheduled times. */
const getTimes = ({ from, to }: Ride) => ({
  departure: from.departure - from.trip.delay,
  arrival: to.arrival - to.trip.delay,
});

export const toLeg = (ride: Ride): ReservedLeg => ({
  identifier: `${ride.from.trip.id}~${ride.from.from}~${ride.to.to}`,
  run: ride.from.trip.id,
  ...{ from: getStop(ride.from.from).name, to: getStop(ride.to.to).name },
  ...getTimes(ride),
  line: getLineColours(ride.from.trip),
});

export const hasSeats = (ride: Ride): boolean => {
  const { departure, arrival } = getTimes(ride);
  const { isCancelled, isReplaced } = ride.from.trip;
  return !isCancelled && !isReplaced && arrival - departure >= SHORTEST_WITH_SEATS;
};

const describeStation = (key: string) => {
  const stop = getStop(key);
  return { name: stop.name, code: getNumber(stop), country: stop.timezone === 'Europe/Oslo' ? '76' : '74' };
};

function describeLeg(ride: Ride, reservation: JourneyReservation | undefined) {
  const { trip } = ride.from;
  const { identifier, departure, arrival, from, to, line } = toLeg(ride);
  const seat = reservation?.legs.find((leg) => leg.identifier === identifier)?.seat;
  return {
    id: identifier,
    ...{ from, to, line },
    departureScheduled: formatMinute(departure),
    transportType: trip.isReplaced ? 'BUS' : 'TRAIN',
    messages: getSituationMessages(trip).map(({ severity }) => ({ type: severity })),
    bookable: hasSeats(ride),
    ...(seat && { reservation: { railcarId: seat.carNumber, seatNumber: seat.seatNumber } }),
    trainJourney: {
      identifier,
      departureStation: describeStation(ride.from.from),
      arrivalStation: describeStation(ride.to.to),
      departureTime: formatMinute(departure),
      arrivalTime: formatMinute(arrival),
      train: { number: getTrainNumber(trip) },
    },
    saleInfo: { datedServiceJourneyId: trip.id },
  };
}

/** A departure in the format of the app's list. */
export function describeDeparture(
  { rides }: Journey,
  reservation: JourneyReservation | undefined,
  reservationStatus: string,
) {
  const [first, last] = [rides[0] as Ride, rides.at(-1) as Ride];
  const isLate = rides.some(({ from }) => from.trip.delay > 0);
  const [message] = rides.flatMap(({ from }) => getSituationMessages(from.trip));
  return {
    tripId: rides.map((ride) => toLeg(ride).identifier).join(' '),
    from: getStop(first.from.from).name,
    to: getStop(last.to.to).name,
    departureScheduled: formatMinute(getTimes(first).departure),
    arrivalScheduled: formatMinute(getTimes(last).arrival),
    ...(isLate && {
      departureRealTime: formatMinute(first.from.departure),
      arrivalRealTime: formatMinute(last.to.arrival),
    }),
    numberOfStops: rides.reduce((sum, { from, to }) => sum + to.call - from.call, 0),
    numberOfTransfers: rides.length - 1,
    legs: rides.map((ride) => describeLeg(ride, reservation)),
    hasReservation: reservation !== undefined,
    reservationStatus,
    ...(message && { mainMessage: { message: message.title, backgroundColor: '#fbe675', textColor: '#1d1d1b' } }),
    cancellableAfterDeparture: false,
    ...(reservation && { journeyReservationId: reservation.id }),
  };
}

interface MapParams {
  datedServiceJourneyId?: string;
  trainJourneyDto: { trainNumber?: string; departureTime?: string; departureStation?: { number?: number | null } };
}

/** The train of a seat map. All given parameters must match. */
export function findTrainOfMap(world: World, { datedServiceJourneyId, trainJourneyDto }: MapParams): Trip | undefined {
  const { trainNumber, departureTime, departureStation } = trainJourneyDto;
  const time = moment.tz(String(departureTime), 'YYYYMMDD[T]HHmm', true, 'Europe/Oslo').valueOf() / 60_000;
  if (Number.isNaN(time)) return undefined;
  return getHops(time, getMinute(world)).find(
    ({ trip, from, departure }) =>
      trip.id === datedServiceJourneyId &&
      getTrainNumber(trip) === trainNumber &&
      departure - trip.delay === time &&
      getNumber(getStop(from)) === String(departureStation?.number),
  )?.trip;
}
