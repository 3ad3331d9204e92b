import { HttpError, type Routes } from '../router.ts';
import type { World } from '../world.ts';

interface GiftCard {
  valueCode: string;
  /** In øre. */
  remainingAmountInOere: number;
  status: 'ACTIVATED' | 'EXPIRED';
  validUntil: string;
}

/** What a gift card pays of an order. */
interface Share {
  orderId: string;
  valueCode: string;
  value: number;
  /** After a cancellation. */
  givenBack?: number;
}

interface GiftCards {
  cards: GiftCard[];
  /** What was taken from them. */
  used: Share[];
}

const giftCardsOf = new WeakMap<World, GiftCards>();

const createCards = (): GiftCard[] => [
  { valueCode: 'GAVE100', remainingAmountInOere: 10010, status: 'ACTIVATED', validUntil: '2028-03-31' },
  { valueCode: 'GAVE500', remainingAmountInOere: 50000, status: 'ACTIVATED', validUntil: '2028-12-31' },
  { valueCode: 'GAMMEL', remainingAmountInOere: 20000, status: 'EXPIRED', validUntil: '2025-12-31' },
];

export function getGiftCards(world: World): GiftCards {
  const known = giftCardsOf.get(world) ?? { cards: createCards(), used: [] };
  giftCardsOf.set(world, known);
  return known;
}

function findCard(world: World, code: string | undefined): GiftCard {
  const card = getGiftCards(world).cards.find(({ valueCode }) => valueCode === code);
  if (!card) throw new HttpError(404, 'Vi finner ikke gavekortet. Sjekk koden.');
  return card;
}

/** What the cards pay together, one after another; the rest is left to another way of paying. */
export function shareAmong(world: World, orderId: string, value: number, codes: string[] = []): Share[] {
  let left = value;
  return codes.map((code) => {
    const { valueCode, remainingAmountInOere, status } = findCard(world, code);
    if (status === 'EXPIRED' || remainingAmountInOere === 0) throw new HttpError(409, 'Gavekortet kan ikke brukes');
    const share = Math.min(left, remainingAmountInOere);
    left -= share;
    return { orderId, valueCode, value: share };
  });
}

export function takeFromCards(world: World, shares: Share[]): void {
  for (const { valueCode, value } of shares) findCard(world, valueCode).remainingAmountInOere -= value;
  getGiftCards(world).used.push(...shares);
}

/** Gives back to its cards what they paid of an order, up to a sum. Gives what is left of that for another way of paying. */
export function giveBackToCards(world: World, orderId: string, sum: number): number {
  let left = sum;
  for (const share of getGiftCards(world).used.filter((one) => one.orderId === orderId)) {
    const { valueCode, value, givenBack = 0 } = share;
    const part = Math.min(left, value - givenBack);
    share.givenBack = givenBack + part;
    findCard(world, valueCode).remainingAmountInOere += part;
    left -= part;
  }
  return left;
}

export const giftCardRoutes: Routes = {
  'GET /booking/api/gift-card/:code': ({ world, params }) => ({ json: findCard(world, params.code) }),
};
