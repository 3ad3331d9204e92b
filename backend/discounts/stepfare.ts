/*
 * Keeps 30-day discount periods for the stretch between Hamar and Oslo S, in either direction, and
 * works out the percentage a user has earned. Paid orders enter through countForStepfare, which
 * adds their trips to the running period or starts one; the other functions read the same list.
 * The percentage isn't stored: it follows from the trips that have arrived by world.now(), so it
 * can rise as time passes.
 */
import moment from 'moment-timezone';
import { type EarnedDiscount, hasStepfare, type RideLeg } from '../orders/journeyPrices.ts';
import { isPaid, type Order } from '../orders/orderStore.ts';
import type { World } from '../world.ts';

interface StepfareTrip {
  orderId: string;
  price: number;
  departureTime: string;
  arrivalTime: string;
}

export interface Period {
  id: number;
  userId: string;
  userType: 'ADULT' | 'STUDENT';
  fromName: string;
  fromCode: string;
  toName: string;
  toCode: string;
  startDate: string;
  endDate: string;
  trips: StepfareTrip[];
  isHere: boolean;
  movesLeft: number;
}

const DAY = 86_400_000;
const DAYS = 30;
const MOVES = 3;

/**
 * Must stay in ascending order, since describePeriod takes the last level reached. The next trip
 * counts too, so the level that needs 6 is reached after five arrivals.
 */
const discountLevels = [
  { percentageLevel: 0, prerequisiteNumberOfTrips: 1 },
  { percentageLevel: 10, prerequisiteNumberOfTrips: 6 },
  { percentageLevel: 20, prerequisiteNumberOfTrips: 11 },
  { percentageLevel: 30, prerequisiteNumberOfTrips: 21 },
];

/**
 * Keyed by world, so that separate worlds share no periods.
 */
const periodsOfWorlds = new WeakMap<World, Period[]>();

export function getPeriods(world: World): Period[] {
  const known = periodsOfWorlds.get(world) ?? [];
  periodsOfWorlds.set(world, known);
  return known;
}

export const isPeriodOver = (world: World, { endDate }: Period): boolean => new Date(endDate) <= world.now();

/** The period in the format of the app. Trips count once they have arrived. */
export function describePeriod(world: World, period: Period) {
  // Keeps userId and movesLeft out of the answer. The raw trips and isHere are taken out as well,
  // because they return below in another form.
  const { userId: _, trips, isHere, movesLeft: __, ...told } = period;
  const hasArrived = ({ arrivalTime }: StepfareTrip) => new Date(arrivalTime) <= world.now();
  const countedTrips = trips.filter(hasArrived);
  // With seven arrived trips the count is 7 + 1 = 8, which meets 1 and 6 but not 11, so 10 percent
  // applies.
  const reached = discountLevels.filter((level) => level.prerequisiteNumberOfTrips <= countedTrips.length + 1);
  return {
    ...told,
    expired: isPeriodOver(world, period),
    seasonTicketPrice: 245_000,
    authority: 'OSTLANDET',
    discountDetails: { currentPercentageLevel: reached.at(-1)?.percentageLevel ?? 0, discountLevels },
    countedTrips,
    upcomingTrips: trips.filter((trip) => !hasArrived(trip)),
    belongsToCurrentDevice: isHere,
  };
}

/**
 * Takes the digits at the end of the NSR code, so one ending in ':337' gives '337'. Without such a
 * reference or such digits the result is empty.
 */
const getCode = ({ externalReferences }: { externalReferences: { origin: string; code: string }[] }): string =>
  /\d+$/.exec(externalReferences.find(({ origin }) => origin === 'NSR')?.code ?? '')?.[0] ?? '';

/**
 * In alphabetical order, because getStretch sorts the two names of the ride before it compares
 * them.
 */
const STRETCH = ['Hamar', 'Oslo S'];

/** The ends of the journey if it is on the only stretch with this discount. */
function getStretch([ride, ...others]: RideLeg[]) {
  if (!ride || others.length > 0 || [ride.from.displayName, ride.to.displayName].sort().join() !== STRETCH.join())
    return undefined;
  return {
    fromName: ride.from.displayName,
    fromCode: getCode(ride.from),
    toName: ride.to.displayName,
    toCode: getCode(ride.to),
  };
}

/**
 * Judges the order by its first journey. An empty journey passes the ticket check, but getStretch
 * then returns undefined for it.
 */
const getStretchOfOrder = ({ journeys: [segments = []] }: Order) =>
  segments.every(({ ticket }) => hasStepfare(ticket))
    ? getStretch(segments.map(({ ticket }) => ticket.ride))
    : undefined;

const findRunningPeriod = (world: World, userId: string | undefined): Period | undefined =>
  getPeriods(world).find((period) => period.userId === userId && period.isHere && !isPeriodOver(world, period));

const findPeriod = (world: World, order: Order): Period | undefined =>
  getStretchOfOrder(order) && findRunningPeriod(world, order.userId);

/** The discount that the user's period gives on a journey. */
export function getStepfareDiscounts(world: World, userId: string | undefined, rides: RideLeg[]): EarnedDiscount[] {
  const period = getStretch(rides) && findRunningPeriod(world, userId);
  const discountPercentage = period ? describePeriod(world, period).discountDetails.currentPercentageLevel : 0;
  return discountPercentage > 0 ? [{ discountType: 'STEPFARE_OSTLANDET', discountPercentage, discountCode: null }] : [];
}

export function describeStepfare(world: World, order: Order) {
  const period = findPeriod(world, order);
  return {
    isQualifiedForStepfare: getStretchOfOrder(order) !== undefined,
    ...(period && { stepfarePeriod: describePeriod(world, period), downtownZoneStop: 'OSLO_S' }),
  };
}

/** A paid order starts a period, or counts as a trip of the current one. */
export function countForStepfare(world: World, order: Order): void {
  const stretch = getStretchOfOrder(order);
  // Takes one trip from the first segment of each journey, so an order out and back counts as two.
  const trips = order.journeys.flatMap(([segment]) => {
    if (!segment) return [];
    const { departureScheduled: departureTime, arrivalScheduled: arrivalTime } = segment.ticket.ride;
    return { orderId: order.id, price: segment.ticket.value, departureTime, arrivalTime };
  });
  const [first] = trips;
  if (!stretch || !first || !isPaid(order)) return;
  const known = findPeriod(world, order);
  // A running period takes the trips even if the order asks to start one, so periods on this phone
  // don't overlap.
  if (known) known.trips.push(...trips);
  else if (order.startsStepfare) {
    const startDate = first.departureTime;
    addPeriod(world, { ...stretch, userId: order.userId, startDate, trips, isHere: true, movesLeft: MOVES });
  }
}

function addPeriod(world: World, period: Omit<Period, 'id' | 'endDate' | 'userType'>): void {
  const periods = getPeriods(world);
  // Adds calendar days in Oslo time, which keeps the local hour when the clocks change. A start at
  // 08:00 on 10 March ends at 08:00 on 9 April, although that is 719 hours and not 720.
  const endDate = moment.tz(period.startDate, 'Europe/Oslo').add(DAYS, 'days').toISOString();
  periods.push({ ...period, id: 3 + periods.length, userType: 'ADULT', endDate });
}

/** Kari's period on another phone, with seven trips. It can be moved once more. */
export function addPeriodOfOtherPhone(world: World): void {
  const getDay = (days: number, hours = 0) =>
    new Date(world.now().getTime() + days * DAY + hours * 3_600_000).toISOString();
  const trips = [8, 7, 6, 5, 4, 3, 2].map((days) => ({
    orderId: `OLD-000-00${days}`,
    price: 24_900,
    departureTime: getDay(-days),
    arrivalTime: getDay(-days, 1),
  }));
  const stretch = { fromName: 'Oslo S', fromCode: '337', toName: 'Hamar', toCode: '58025' };
  // Began nine days ago and has 21 left. As isHere is false, findRunningPeriod passes over it and
  // it gives no discount here.
  addPeriod(world, { ...stretch, userId: '100001', startDate: getDay(-9), trips, isHere: false, movesLeft: 1 });
}
