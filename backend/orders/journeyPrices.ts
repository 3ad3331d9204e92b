import { createHash } from 'node:crypto';
import type { FoundItinerary } from '../travel/foundItineraries.ts';
import { getDistance } from '../travel/stops.ts';
import { getPseudoRandom } from '../travel/timetable.ts';
import type { World } from '../world.ts';
import { getNightPlaces } from './nightPlaces.ts';
import { getSales } from './orderStore.ts';

export interface Passenger {
  age: number | null;
  categories: { type: string; contractId?: string; travelPassNumber?: string }[];
}

/** The request that led to a price. */
export interface Request {
  passengers: Passenger[];
  addons: { type: string; numberToBuy: number }[];
  currency: string;
  promotionCode?: string;
  /** Whether to leave out the cheapest tickets. */
  singleTicketOnly?: boolean;
  /** The user who asked, as their discounts lower the price. */
  userId?: string;
}

export type RideLeg = Extract<FoundItinerary['legs'][number], { operator: unknown }>;

/** A kind of place on a leg. */
export interface PlaceKind {
  accommodationType: string;
  name: string;
  description?: string;
  /** For all passengers together; missing if the ticket includes it. */
  price?: { value: number; currency: string };
  soldOut?: boolean;
  /** Whether travellers can pick their exact seat. */
  seatMap?: boolean;
  /** How many compartments may be booked; the price is that of one. */
  limit?: { minimum: number; maximum: number };
  availablePlaceSelections?: PlaceSelection[];
}

interface PlaceSelection {
  type: string;
  name: string;
  selectedPlace: { type: string; name: string };
  availablePlaces: { type: string; name: string }[];
  optional: boolean;
}

/** Something that can be added to the ticket for one ride. */
export interface Addon {
  id: string;
  name: string;
  description: string;
  type: string;
  /** The price of one item. */
  price: { value: number; currency: string };
  limit: number | null;
  status: 'AVAILABLE' | 'SOLD_OUT' | 'UNAVAILABLE';
}

export interface BoughtAddon {
  addon: Addon;
  quantity: number;
}

/** A discount that the traveller has earned, in the format of the app. */
export interface EarnedDiscount {
  discountType: string;
  discountPercentage: number;
  discountCode: null;
}

/** An offered ticket with its price. It can be bought by its id. */
export interface Ticket {
  id: string;
  type: 'NON_FLEX' | 'SEMI_FLEX' | 'FULL_FLEX';
  name: string;
  /** One price for each passenger; `value` is their sum. */
  prices: number[];
  value: number;
  /** The prices before the earned discounts. */
  usualPrices: number[];
  discounts: EarnedDiscount[];
  isSoldOut: boolean;
  itinerary: FoundItinerary;
  ride: RideLeg;
  places: PlaceKind[];
  request: Request;
  /** Whether it is sold in the older way of buying. */
  isOlderFlow: boolean;
}

export const ORE_PER_KRONE = 100;

const kinds = [
  { type: 'NON_FLEX', name: 'Lavpris', factor: 0.7, fixed: 149 },
  { type: 'SEMI_FLEX', name: 'Fleksibel', factor: 1, fixed: 199 },
  { type: 'FULL_FLEX', name: 'Fullfleks', factor: 1.25, fixed: 249 },
] as const;

/** The only ticket for travellers who pay with a flex ticket. */
const flexRide = { type: 'SEMI_FLEX', name: 'Flexbillett', factor: 0, fixed: 0 } as const;

/** This code makes journeys cheaper. */
const PROMOTION_CODE = 'SOMMER';
const PROMOTION_FACTOR = 0.8;

export const hasPromotion = ({ promotionCode }: Request): boolean => promotionCode === PROMOTION_CODE;

/** On this contract staff pay half the price for private journeys. */
export const PRIVATE_CONTRACT = 'contract-private';

/** The only ticket for holders of a bus season ticket, who reserve a place. */
const spot = { type: 'SEMI_FLEX', name: 'Plassreservasjon', factor: 0, fixed: 0 } as const;

const isFlexRide = ({ type }: { type: string }) => type === 'multi_ride_ticket';
export const isPaidByFlexTicket = ({ passengers }: Request): boolean =>
  passengers.some(({ categories }) => categories.some(isFlexRide));
export const isSpotReservation = ({ type }: { type: string }) => type === 'spot_reservation_ticket';
const isPaidAlready = (category: { type: string }) => isFlexRide(category) || isSpotReservation(category);
const isPersonnel = ({ type }: { type: string }) => type === 'personnel_ticket';
export const hasPersonnel = ({ passengers }: Request): boolean =>
  passengers.some(({ categories }) => categories.some(isPersonnel));

/** The share of the full price that a passenger pays. */
function getShare({ age, categories }: Passenger): number {
  const personnel = categories.find(isPersonnel);
  if (personnel) return personnel.contractId === PRIVATE_CONTRACT ? 0.5 : 0;
  if (age !== null && age < 6) return 0;
  if (age !== null && (age < 18 || age >= 67)) return 0.5;
  return categories.some(({ type }) => type === 'student' || type === 'senior_citizen') ? 0.6 : 1;
}

export function getCategoryName({ age = null, categories = [] }: Partial<Passenger> = {}): string {
  if (age !== null && age < 18) return 'Barn';
  const names: Record<string, string> = {
    student: 'Student',
    personnel_ticket: 'Ansatt',
    senior_citizen: 'Honnør',
    military: 'Militær',
  };
  return (age !== null && age >= 67 ? 'Honnør' : names[categories[0]?.type ?? '']) ?? 'Voksen';
}

export const isRide = (leg: FoundItinerary['legs'][number]): leg is RideLeg => 'operator' in leg;
export const isOwnBus = ({ operator }: RideLeg): boolean => operator.id === 'QRX:Authority:1';
export const isSoldHere = ({ operator, cancellationStatus }: RideLeg): boolean =>
  operator.name.includes('Tavo') && cancellationStatus !== 'FULLY_CANCELLED';

/** In whole kroner; the same ride always costs the same. */
function getPrice(ride: RideLeg, passenger: Passenger, factor: number): number {
  const kilometres = getDistance(ride.from.location, ride.to.location) / 1000;
  const full = (39 + kilometres * 1.35) * (0.85 + getPseudoRandom(ride.id) * 0.3) * factor;
  return Math.round(full * getShare(passenger)) * ORE_PER_KRONE;
}

const reduce = (price: number): number => Math.round((price * PROMOTION_FACTOR) / ORE_PER_KRONE) * ORE_PER_KRONE;

export const getSum = (values: number[]): number => values.reduce((sum, value) => sum + value, 0);

/** The Stepfare discount doesn't apply to the cheapest tickets. */
export const hasStepfare = ({ type }: Pick<Ticket, 'type'>): boolean => type !== 'NON_FLEX';
const isStepfare = ({ discountType }: EarnedDiscount) => discountType.startsWith('STEPFARE');

/** Rounds to whole kroner after each discount. */
export const applyDiscounts = (price: number, discounts: EarnedDiscount[]): number =>
  discounts.reduce(
    (rest, one) => Math.round((rest * (100 - one.discountPercentage)) / 100 / ORE_PER_KRONE) * ORE_PER_KRONE,
    price,
  );

const LONG_RIDE = 60;
/** The shortest ride with beds, in hours. */
const NIGHT = 5;

/** A train's seat map needs the stops' codes in the Norwegian register. */
const isOnSeatMap = (ride: RideLeg): boolean =>
  [ride.from, ride.to].every(({ externalReferences }) => externalReferences.some(({ origin }) => origin === 'NSR'));

/** Prices are for all passengers together. Local trains have no numbered seats. */
function getPlaces(itinerary: FoundItinerary, ride: RideLeg, { currency, passengers }: Request): PlaceKind[] {
  const seatMap = isOwnBus(ride) || isOnSeatMap(ride);
  const seat = { accommodationType: 'STANDARD_SEATING', name: 'Sitteplass', description: 'Vanlig sete', seatMap };
  if (isOwnBus(ride)) return [seat];
  const { days, hours, minutes } = ride.duration;
  if ((days * 24 + hours) * 60 + minutes < LONG_RIDE) return [];
  const isNightTrain = itinerary.permittedValueTags.includes('NIGHT_TRAIN') && hours >= NIGHT;
  if (isNightTrain) return [seat, ...getNightPlaces(currency, passengers.length)];
  return [
    seat,
    {
      accommodationType: 'BRENK_KOMFORT',
      name: 'Komfort',
      description: 'Bedre plass, stille vogn og gratis kaffe',
      price: { value: 50 * ORE_PER_KRONE * passengers.length, currency },
      seatMap,
    },
  ];
}

/** The tickets for one ride, cheapest first. Their ids depend on the whole request, passengers included. */
export function giveTickets(
  world: World,
  itinerary: FoundItinerary,
  ride: RideLeg,
  request: Request,
  earned: EarnedDiscount[] = [],
): Ticket[] {
  const { fixedPrices, isFree, isOlderFlow = false, tickets } = getSales(world);
  const { passengers } = request;
  const isSpot = passengers.some(({ categories }) => categories.some(isSpotReservation));
  const given = (isSpot ? [spot] : isPaidByFlexTicket(request) ? [flexRide] : kinds).map(
    ({ type, name, factor, fixed }): Ticket => {
      const discounts = earned.filter((one) => hasStepfare({ type }) || !isStepfare(one));
      const id = createHash('sha256')
        .update(JSON.stringify([itinerary.id, ride.id, type, request, discounts]))
        .digest('hex');
      const usualPrices = passengers.map((passenger) => {
        if (isFree || passenger.categories.some(isPaidAlready)) return 0;
        if (!fixedPrices) return getPrice(ride, passenger, factor);
        return fixed * ORE_PER_KRONE * (passenger.categories.some(isPersonnel) ? getShare(passenger) : 1);
      });
      const asked = hasPromotion(request) ? usualPrices.map(reduce) : usualPrices;
      const prices = asked.map((price) => applyDiscounts(price, discounts));
      return {
        id: id.slice(0, 24),
        type,
        name,
        prices,
        value: getSum(prices),
        usualPrices,
        discounts,
        // The cheapest tickets sell out first.
        isSoldOut: fixedPrices
          ? type === 'FULL_FLEX'
          : type === 'NON_FLEX' && getPseudoRandom(`sold ${ride.id}`) < 0.15,
        itinerary,
        ride,
        places: getPlaces(itinerary, ride, request),
        request,
        isOlderFlow,
      };
    },
  );
  for (const ticket of given) tickets.set(ticket.id, ticket);
  return given;
}
