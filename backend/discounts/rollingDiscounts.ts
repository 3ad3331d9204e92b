import type { EarnedDiscount, RideLeg } from '../orders/journeyPrices.ts';
import type { Routes } from '../router.ts';
import { getDistance, getStop } from '../travel/stops.ts';
import type { World } from '../world.ts';

interface Standing {
  discountType: string;
  numberOfTrips: number;
  moneySpent: number;
  discountPercentage: number;
  isPaused: boolean;
  minDiscountPercentage: number;
  maxDiscountPercentage: number;
  tripsRequiredForMaxDiscount: number;
  tripsRequiredBeforeDiscount: number;
}

const standingsOfWorlds = new WeakMap<World, Map<string, Standing[]>>();

/** The discounts with local operators, by user id. */
export function getStandings(world: World): Map<string, Standing[]> {
  const known = standingsOfWorlds.get(world) ?? new Map();
  standingsOfWorlds.set(world, known);
  return known;
}

/** Gives Kari a discount of 20 % for six trips in Oslo's zones. */
export function earnReis(world: World): void {
  const reis: Standing = {
    discountType: 'REIS',
    numberOfTrips: 6,
    moneySpent: 252,
    discountPercentage: 20,
    isPaused: false,
    minDiscountPercentage: 5,
    maxDiscountPercentage: 40,
    tripsRequiredForMaxDiscount: 10,
    tripsRequiredBeforeDiscount: 2,
  };
  getStandings(world).set('100001', [reis]);
}

const OSLO_S = getStop('OSL');
/** Metres from Oslo S to the edge of Oslo's zones. */
const ZONES = 30_000;

/** The discount type of each operator of zone tickets. */
const discountTypes: Record<string, string> = { VOVAV: 'REIS', SKYSS: 'SKYSS' };

/** The user's discounts with an operator. */
export function getRollingDiscounts(world: World, userId: string | undefined, operator: string): EarnedDiscount[] {
  const standings = getStandings(world).get(userId ?? '') ?? [];
  return standings
    .filter(({ discountType }) => discountType === discountTypes[operator])
    .map(({ discountType, discountPercentage }) => ({ discountType, discountPercentage, discountCode: null }));
}

/** The Reis discount on a ride within Oslo's zones. */
export const getReisDiscounts = (world: World, userId: string | undefined, { from, to }: RideLeg): EarnedDiscount[] =>
  [from, to].every((place) => getDistance(place.location, OSLO_S) < ZONES)
    ? getRollingDiscounts(world, userId, 'VOVAV')
    : [];

export const rollingDiscountRoutes: Routes = {
  'GET /stepfare/rolling-discount/status': ({ world, userId }) => ({
    json: getStandings(world).get(userId ?? '') ?? [],
  }),
};
