import { HttpError, type Routes } from '../router.ts';
import type { World } from '../world.ts';

interface GiftCard {
  valueCode: string;
  /** In øre. */
  remainingAmountInOere: number;
  status: 'ACTIVATED' | 'EXPIRED';
  validUntil: string;
}

/** The part of an order that a gift card pays. */
interface Share {
  orderId: string;
  valueCode: string;
  value: number;
  /** Refunded after a cancellation. */
  givenBack?: number;
}

interface GiftCards {
  cards: GiftCard[];
  /** The amounts taken from the cards. */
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

/** Distributes the amount over the cards in order. What they can't cover is paid in another way. */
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

/** Refunds up to `sum` to the gift cards that paid for the order. Returns the rest, which goes back another way. */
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
