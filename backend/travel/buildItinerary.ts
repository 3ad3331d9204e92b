import { createHash } from 'node:crypto';
import moment from 'moment-timezone';
import { encodePolyline } from './encodePolyline.ts';
import type { Journey, Ride } from './findJourneys.ts';
import { getReferences } from './references.ts';
import { getDistance, getStop, getWalkMinutes, type Position, type Stop } from './stops.ts';
import { getPseudoRandom, type Trip } from './timetable.ts';
import { getTrack, join } from './track.ts';
import { getTrainAtPlatform } from './trainAtPlatform.ts';
import { getTransferMessage } from './transferMessage.ts';
import { getVehiclePosition } from './vehiclePosition.ts';

export interface Place extends Position {
  name: string;
}

export const formatMinute = (minute: number): string => moment.tz(minute * 60_000, 'Europe/Oslo').format();
const split = (minutes: number) => ({
  days: Math.floor(minutes / 1440),
  hours: Math.floor(minutes / 60) % 24,
  minutes: minutes % 60,
});
const toPlace = ({ name, latitude, longitude }: Place) => ({
  displayName: name,
  location: { latitude, longitude },
  timezone: 'Europe/Oslo',
});
const hash = (text: string) => createHash('sha256').update(text).digest('hex').slice(0, 24);

const baseLeg = (mode: string, departure: number, arrival: number, path: readonly Position[]) => ({
  mode,
  departureScheduled: formatMinute(departure),
  arrivalScheduled: formatMinute(arrival),
  duration: split(arrival - departure),
  shape: encodePolyline(path),
});

const SPEEDS = { WALK: 1, BIKE: 4 };

/** A walk or bike ride. */
export function buildWalkOrBikeLeg(mode: keyof typeof SPEEDS, from: Place, to: Place, departure: number) {
  const metres = getDistance(from, to);
  const minutes = Math.ceil(getWalkMinutes(metres) / SPEEDS[mode]);
  return {
    ...baseLeg(mode, departure, departure + minutes, [from, to]),
    id: hash(`${mode} ${from.name} ${to.name} ${departure}`),
    from: toPlace(from),
    to: toPlace(to),
    distanceInMetres: Math.round(metres * 1.33),
  };
}

/** The track of a train at a stop; undefined for other vehicles. */
export const getPlatform = (stop: Stop, { line, isReplaced }: Trip): string | undefined =>
  line.mode === 'TRAIN' && !isReplaced
    ? String(1 + Math.floor(getPseudoRandom(`${stop.key} ${line.id}`) * 9))
    : undefined;

export const buildLine = ({ line, calls }: Trip) => ({
  name: line.name,
  colour: line.colour,
  textColour: '#ffffff',
  operator: line.operator,
  serviceLineId: line.serviceLineId,
  serviceDestination: calls.at(-1)?.stop.name,
  serviceDeparture: calls[0]?.stop.name,
});

function buildStop(stop: Stop, trip: Trip, call: number) {
  const platform = getPlatform(stop, trip);
  return {
    displayName: stop.name,
    externalReferences: getReferences(stop),
    timezone: stop.timezone,
    location: { latitude: stop.latitude, longitude: stop.longitude },
    ...(platform && { platform }),
    ...(trip.delay > 0 && call === 0 && { hasInaccuratePrediction: true }),
  };
}

export function getSituationMessages({ isCancelled, isReplaced, delay, line }: Trip) {
  if (isCancelled) {
    return [
      {
        title: 'Innstilt',
        description: `${line.name} er innstilt på grunn av mangel på personell.`,
        advice: 'Ta neste avgang. Billetten din gjelder også der.',
        severity: 'WARN',
      },
    ];
  }
  if (isReplaced) {
    return [
      {
        title: 'Buss for tog',
        description: 'Det går buss for tog på grunn av arbeid på sporet.',
        severity: 'WARN',
      },
    ];
  }
  if (delay > 5) {
    const description = 'Ventet på kryssende tog.';
    return [{ title: 'Forsinket', description, severity: 'WARN' }];
  }
  return [];
}

const SERVICES = [
  { key: 'BRENK_CAFE', title: 'Kafé', description: 'Varm mat, smørbrød og drikke om bord.' },
  { key: 'FREE_WIFI', title: 'Gratis wifi', description: 'Koble deg til nettet «Tavo» fra setet ditt.' },
  { key: 'BIKE', title: 'Sykkel', description: 'Sykkelen din kan være med når du kjøper billett til den.' },
  { key: 'QUIET_CAR', title: 'Stillevogn', description: 'En vogn uten telefonsamtaler og musikk.' },
  { key: 'WHEELCHAIR', title: 'Rullestolplass', description: 'Egen plass med heis og tilpasset toalett.' },
];

/** The train's number as travellers know it. */
export const getTrainNumber = ({ id }: Trip): string => String(100 + Math.floor(getPseudoRandom(`number ${id}`) * 900));

export const getRideId = ({ from, to }: Ride): string => hash(`${from.trip.id} ${from.from} ${to.to}`);

/** The vehicle's path through these stops. The path of a part has the same points as the whole one. */
const getPath = (calls: Trip['calls'], { line }: Trip): Position[] =>
  join(
    calls.map(({ stop }) => stop),
    (from, to) => getTrack(from, to, line.mode),
  );

function buildRide({ from, to }: Ride, now: number) {
  const { trip } = from;
  const { line } = trip;
  const calls = trip.calls.slice(from.call, to.call + 2);
  const mode = trip.isReplaced ? 'BUS' : line.mode;
  const [first, last] = [getStop(from.from), getStop(to.to)];
  const { platformDetails, trainFormation } = getTrainAtPlatform(trip, from.departure, now) ?? {};
  return {
    ...baseLeg(mode, from.departure - trip.delay, to.arrival - trip.delay, getPath(calls, trip)),
    id: getRideId({ from, to }),
    departureRealTime: formatMinute(from.departure),
    arrivalRealTime: formatMinute(to.arrival),
    intermediateStops: calls.slice(1, -1).map(({ stop, time }) => ({
      displayName: stop.name,
      departureScheduled: formatMinute(time),
      departureRealTime: formatMinute(time + trip.delay),
      isCancelled: trip.isCancelled,
    })),
    serviceJourney: {
      id: trip.id,
      privateCode: getTrainNumber(trip),
      startDate: trip.date,
      shape: encodePolyline(getPath(trip.calls, trip)),
    },
    branding: { name: line.operator.name },
    operator: line.operator,
    authority: line.operator,
    line: buildLine(trip),
    from: { ...buildStop(first, trip, from.call), ...(platformDetails && { platformDetails }) },
    ...(trainFormation && { trainFormation }),
    to: buildStop(last, trip, to.call),
    vehiclePositionStatusMessage: getVehiclePosition(trip, now),
    situationMessages: getSituationMessages(trip),
    onBoardServices: mode === 'TRAIN' && trip.calls.length > 5 ? SERVICES : [],
    submode: trip.isReplaced ? 'RAIL_REPLACEMENT_BUS' : 'NONE',
    cancellationStatus: trip.isCancelled ? 'FULLY_CANCELLED' : 'NOT_CANCELLED',
  };
}

/** A change at one stop, or the walk to another stop. */
function buildChange(before: Ride, after: Ride) {
  const [from, to] = [getStop(before.to.to), getStop(after.from.from)];
  const walk = from === to ? undefined : buildWalkOrBikeLeg('WALK', from, to, before.to.arrival);
  const start = before.to.arrival + (walk?.duration.minutes ?? 0);
  const transfer = {
    ...baseLeg('TRANSFER', start, after.from.departure, [to]),
    id: hash(`TRANSFER ${before.to.trip.id} ${after.from.trip.id}`),
    transferMessage: getTransferMessage(after.from.departure - start),
  };
  return walk ? [walk, transfer] : [transfer];
}

/** A journey in the format of the planner, including the walks at both ends. */
export function buildItinerary({ rides, departure, arrival }: Journey, from: Place, to: Place, now: number) {
  const [first, last] = [rides[0] as Ride, rides.at(-1) as Ride];
  const legs: (ReturnType<typeof buildRide> | ReturnType<typeof buildChange>[number])[] = rides.flatMap(
    (ride, index) => {
      const before = rides[index - 1];
      return before ? [...buildChange(before, ride), buildRide(ride, now)] : [buildRide(ride, now)];
    },
  );
  if (departure < first.from.departure)
    legs.unshift(buildWalkOrBikeLeg('WALK', from, getStop(first.from.from), departure));
  if (arrival > last.to.arrival) legs.push(buildWalkOrBikeLeg('WALK', getStop(last.to.to), to, last.to.arrival));
  const trips = rides.map((ride) => ride.from.trip);
  const tags = [
    'CHEAPEST',
    'FASTEST',
    rides.length === 1 && 'DIRECT',
    trips.some(({ line }) => line.isNightTrain) && 'NIGHT_TRAIN',
  ];
  return {
    id: hash(legs.map(({ id }) => id).join(' ')),
    departure: formatMinute(departure),
    arrival: formatMinute(arrival),
    totalDuration: split(arrival - departure),
    legs,
    from: toPlace(from),
    to: toPlace(to),
    messages: [],
    permittedValueTags: tags.filter(Boolean),
    ...(trips.some(({ isReplaced }) => isReplaced) && {
      tag: {
        text: 'Buss for tog',
        type: 'ALTERNATIVE_TRANSPORT',
      },
    }),
  };
}
