import type { Ride } from '../orders/tickets.ts';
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

/** What Reis takes off a ride within Oslo's zones. */
export function getReisInfos(world: World, userId: string, { from, to }: Ride): object[] {
  const reis = getStandings(world)
    .get(userId)
    ?.find(({ discountType }) => discountType === 'REIS');
  const isInZones = [from, to].every((place) => getDistance(place.location, OSLO_S) < ZONES);
  return reis && isInZones
    ? [{ discountCode: null, discountPercentage: reis.discountPercentage, discountType: 'REIS' }]
    : [];
}

export const rollingDiscountRoutes: Routes = {
  'GET /stepfare/rolling-discount/status': ({ world, userId }) => ({
    json: getStandings(world).get(userId ?? '') ?? [],
  }),
};
