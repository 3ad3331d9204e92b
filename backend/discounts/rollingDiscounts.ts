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

/** From a user's id to what they have earned with the local operators. */
export function getStandings(world: World): Map<string, Standing[]> {
  const known = standingsOfWorlds.get(world) ?? new Map();
  standingsOfWorlds.set(world, known);
  return known;
}

/** Six trips in Oslo's zones have brought Kari 20 %. */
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
/** Metres, about as far as Oslo's zones reach. */
const ZONES = 30_000;

/** From an operator of zone tickets to its discount. */
const discountTypes: Record<string, string> = { VOVAV: 'REIS', SKYSS: 'SKYSS' };

/** What somebody has earned with an operator. */
export function getRollingDiscounts(world: World, userId: string | undefined, operator: string): EarnedDiscount[] {
  const standings = getStandings(world).get(userId ?? '') ?? [];
  return standings
    .filter(({ discountType }) => discountType === discountTypes[operator])
    .map(({ discountType, discountPercentage }) => ({ discountType, discountPercentage, discountCode: null }));
}

/** What Reis takes off a ride within Oslo's zones. */
export const getReisDiscounts = (world: World, userId: string | undefined, { from, to }: RideLeg): EarnedDiscount[] =>
  [from, to].every((place) => getDistance(place.location, OSLO_S) < ZONES)
    ? getRollingDiscounts(world, userId, 'VOVAV')
    : [];

export const rollingDiscountRoutes: Routes = {
  'GET /stepfare/rolling-discount/status': ({ world, userId }) => ({
    json: getStandings(world).get(userId ?? '') ?? [],
  }),
};
