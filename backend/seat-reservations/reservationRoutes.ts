import moment from 'moment-timezone';
import { type Call, HttpError, ownUserId, type Routes } from '../router.ts';
import { type BoughtTrip, getTrips, isHeldBy } from '../tickets/trips.ts';
import { formatMinute } from '../travel/buildItinerary.ts';
import type { Journey, Ride } from '../travel/findJourneys.ts';
import { getMinute } from '../travel/foundItineraries.ts';
import type { World } from '../world.ts';
import { describeDeparture, findDepartures, findStation, hasSeats, toLeg } from './departures.ts';
import { getReservations, type JourneyReservation, type ReservedLeg } from './reservationStore.ts';
import { getSeatsOfTrain } from './seats.ts';

const A_DAY = 2;
const DAYS_AHEAD = 7;

const getFirstLeg = ({ legs }: JourneyReservation): ReservedLeg => legs[0] as ReservedLeg;
const getDay = (minute: number) => formatMinute(minute).slice(0, 10);

const getOwn = (call: Call): JourneyReservation[] => {
  const userId = ownUserId(call);
  return getReservations(call.world).all.filter((one) => one.userId === userId);
};

function findTicket(call: Call, ticketId: unknown): BoughtTrip {
  const userId = ownUserId(call);
  const trip = getTrips(call.world).find(
    (one) =>
      isHeldBy(userId, one) && !one.isCancelled && one.validations.some((ticket) => ticket.ticketId === `${ticketId}`),
  );
  if (!trip) throw new HttpError(404, 'Vi finner ikke billetten');
  return trip;
}

const findReservation = (own: JourneyReservation[], { rides }: Journey) => {
  const wanted = rides.map((ride) => toLeg(ride).identifier).join(' ');
  return own.find(({ legs }) => legs.map(({ identifier }) => identifier).join(' ') === wanted);
};

/** Whether a seat may be reserved on a journey, or why not. */
function getStatus(world: World, ticket: BoughtTrip, own: JourneyReservation[], journey: Journey): string {
  const { rides } = journey;
  const first = toLeg(rides[0] as Ride);
  const reserved = findReservation(own, journey);
  const time = first.departure * 60_000;
  const ofDay = own.filter((one) => one !== reserved && getDay(getFirstLeg(one).departure) === getDay(first.departure));
  if (first.departure < getMinute(world)) return 'RESERVATION_AFTER_DEPARTURE';
  if (time < Date.parse(ticket.earliestValidFrom) || time > Date.parse(ticket.latestValidTo)) {
    return 'TICKET_NOT_VALID_AT_DEPARTURE_TIME';
  }
  if (ofDay.some((one) => getFirstLeg(one).from === first.from)) return 'MAX_ONE_RESERVATION_PER_DIRECTION_PER_DAY';
  if (ofDay.length >= A_DAY) return 'MAX_ACTIVE_RESERVATIONS_PER_DAY';
  return rides.some(hasSeats) ? 'RESERVATION_ALLOWED' : 'NO_SEATS';
}

const readMinute = (text: unknown) => {
  const time = moment.tz(String(text), moment.ISO_8601, 'Europe/Oslo');
  if (!time.isValid()) throw new HttpError(400, 'A time is needed');
  return Math.ceil(time.valueOf() / 60_000);
};

function reserve(call: Call): void {
  const { world, body } = call;
  const ticket = findTicket(call, body.ticketId);
  const own = getOwn(call);
  const [from, to] = [findStation(body.departureStationCode), findStation(body.arrivalStationCode)];
  const time = readMinute(body.departureTime);
  const journey = findDepartures(world, from, to, time).journeys.find(
    ({ rides }) => toLeg(rides[0] as Ride).departure === time,
  );
  const [{ legIdentifier, seatSpecification }] = body.seatReservations;
  const ride = journey?.rides.find((one) => toLeg(one).identifier === legIdentifier);
  if (!journey || !ride || !hasSeats(ride)) throw new HttpError(404, 'Vi finner ikke avgangen');
  const known = findReservation(own, journey);
  const knownLeg = known?.legs.find(({ identifier }) => identifier === legIdentifier);
  if (knownLeg?.seat || (!known && getStatus(world, ticket, own, journey) !== 'RESERVATION_ALLOWED')) {
    throw new HttpError(409, 'Du kan ikke reservere flere seter på denne reisen');
  }
  const free = getSeatsOfTrain(world, toLeg(ride).run).filter(({ isTaken }) => !isTaken);
  const seat = seatSpecification
    ? free.find(
        ({ carNumber, seatNumber }) =>
          carNumber === seatSpecification.car && seatNumber === seatSpecification.seatNumber,
      )
    : free[0];
  if (!seat) throw new HttpError(409, 'Setet er tatt');
  const held = { carNumber: seat.carNumber, seatNumber: seat.seatNumber };
  if (knownLeg) {
    knownLeg.seat = held;
    return;
  }
  const reservations = getReservations(world);
  reservations.lastId += 1;
  reservations.all.push({
    id: reservations.lastId,
    userId: ownUserId(call),
    ticketId: `${body.ticketId}`,
    legs: journey.rides.map(toLeg).map((leg) => (leg.identifier === legIdentifier ? { ...leg, seat: held } : leg)),
  });
}

const describeReservation = (reservation: JourneyReservation) => ({
  id: reservation.id,
  departureTime: formatMinute(getFirstLeg(reservation).departure),
  arrivalTime: formatMinute(reservation.legs.at(-1)?.arrival ?? 0),
  departureStationName: getFirstLeg(reservation).from,
  cancellableAfterDeparture: false,
  legs: reservation.legs.map(({ from, to, departure, arrival, line, seat }) => ({
    departureTime: formatMinute(departure),
    arrivalTime: formatMinute(arrival),
    ...{ departureStationName: from, arrivalStationName: to, line },
    ...(seat && { reservation: { railcarId: seat.carNumber, seatNumber: seat.seatNumber } }),
  })),
});

function findOwnReservation(call: Call): JourneyReservation {
  const reservation = getOwn(call).find(({ id }) => String(id) === call.params.id);
  if (!reservation) throw new HttpError(404, 'Reservasjonen finnes ikke');
  if (getFirstLeg(reservation).departure < getMinute(call.world)) {
    throw new HttpError(409, 'Toget har gått, så setet kan ikke avbestilles');
  }
  return reservation;
}

function forget({ world }: Call, reservation: JourneyReservation): void {
  const reservations = getReservations(world);
  reservations.all = reservations.all.filter((one) => one !== reservation);
}

const RULES = [
  {
    header: 'To seter om dagen',
    text: 'Med periodebilletten kan du reservere ett sete i hver retning hver dag, opptil en uke frem i tid.',
  },
  { header: 'Avbestill i tide', text: 'Du kan avbestille frem til toget går. Da kan andre bruke setet.' },
];

const SPOT_RULES = [
  {
    header: 'Plass på bussen',
    text: 'Med periodebilletten reserverer du plass på hver buss som du reiser med. Det koster ingenting.',
  },
];

const OWN = '/seat/users/:userId/journeyreservations';

/** Seat reservations on trains with a season ticket. */
export const reservationRoutes: Routes = {
  'POST /seat/users/:userId/itineraries/search': (call) => {
    const { world, body } = call;
    const ticket = findTicket(call, body.ticketId);
    const own = getOwn(call);
    const start = body.scrollContext ? Number(body.scrollContext) : readMinute(body.time);
    const { journeys, next } = findDepartures(world, findStation(body.from), findStation(body.to), start);
    const itineraries = journeys.map((journey) =>
      describeDeparture(journey, findReservation(own, journey), getStatus(world, ticket, own, journey)),
    );
    const itineraryResponse = { itineraries, scrollBack: null, scrollForth: next ? String(next) : '' };
    return { json: { data: { itineraryResponse } } };
  },
  [`GET ${OWN}`]: (call) => {
    const ticketId = call.url.searchParams.get('ticketId');
    findTicket(call, ticketId);
    const journeyReservations = getOwn(call)
      .filter((one) => one.ticketId === ticketId)
      .map(describeReservation);
    return { json: { data: { journeyReservations } } };
  },
  [`POST ${OWN}`]: (call) => {
    reserve(call);
    return { status: 201, json: {} };
  },
  [`POST ${OWN}/:id/cancel`]: (call) => {
    forget(call, findOwnReservation(call));
    return { json: {} };
  },
  [`DELETE ${OWN}/:id/legs/:legIdentifier`]: (call) => {
    const reservation = findOwnReservation(call);
    const leg = reservation.legs.find(({ identifier }) => identifier === call.params.legIdentifier);
    if (!leg?.seat) throw new HttpError(404, 'Reservasjonen finnes ikke');
    delete leg.seat;
    if (reservation.legs.every(({ seat }) => !seat)) forget(call, reservation);
    return { status: 204 };
  },
  'GET /seat/reservation/information': () => ({
    json: {
      texts: {
        seatReservationTextualRules: RULES,
        seatReservationSeasonTicketInfo: RULES[0],
        introductoryText: ['Reserver sete på toget med periodebilletten din.'],
      },
      rules: { maxActiveReservationsPerDay: A_DAY, maxDaysInFutureAvailableForReservation: DAYS_AHEAD },
    },
  }),
  'GET /seat/spot-reservation/information': () => ({
    json: { texts: { spotReservationTextualRules: SPOT_RULES, spotReservationSeasonTicketInfo: SPOT_RULES[0] } },
  }),
};
