import { expect } from '@playwright/test';
import { getContracts } from '../backend/id-tickets/contracts.ts';
import type { Backend } from '../backend/startBackend.ts';
import { getFlexTickets } from '../backend/tickets/flexTickets.ts';
import { getHoldings } from '../backend/tickets/olderTickets.ts';
import { getTrips } from '../backend/tickets/trips.ts';
import { stops } from '../backend/travel/stops.ts';
import { getPlaces } from '../backend/user/myPlaces.ts';
import { getTravellers } from '../backend/user/travellers.ts';
import type { World } from '../backend/world.ts';
import { getScreenSnapshots } from './screenSnapshots.ts';

/** Nobody sees data on a phone that belongs to another account used there before. */
export function expectNothingOfOthers({ world }: Backend): void {
  const found = getScreenSnapshots(world).flatMap(({ text, userId, phone }, index, snapshots) => {
    if (!userId) return [];
    const before = snapshots.slice(0, index).flatMap((look) => (look.phone === phone && look.userId) || []);
    const own = listOwn(world, userId);
    const others = [...new Set(before)].flatMap((id) => listOwn(world, id)).filter((one) => !own.includes(one));
    return others.filter((one) => isIn(text, one)).map((one) => `${one} in: ${text}`);
  });
  expect([...new Set(found)]).toEqual([]);
}

/** Matches whole words only. */
const isIn = (text: string, words: string) =>
  new RegExp(`(?<![\\p{L}\\d])${RegExp.escape(words)}(?![\\p{L}\\d])`, 'u').test(text);

/** Places without a house number are public, such as stations. */
const HOUSE_NUMBER = / \d+$/;

/** Ignores public stations, and short names that appear everywhere. */
const isTelling = (name: string) => name.length > 3 && !stops.some((stop) => stop.name === name);

/** Personal data of a user: names, addresses and tickets. */
function listOwn(world: World, userId: string): string[] {
  const { firstName, lastName, email, phoneNumber } = world.profiles.get(userId) ?? {};
  const trips = getTrips(world).filter(({ buyerUserId, receiverUserId }) =>
    [buyerUserId, receiverUserId].includes(userId),
  );
  return [
    `${firstName} ${lastName}`,
    email,
    phoneNumber?.nationalNumber,
    ...getTravellers(world, userId).flatMap(({ name }) => (isTelling(name) ? name : [])),
    ...trips.flatMap(({ orderId, externalReferences = [] }) => [orderId, ...externalReferences.map(({ id }) => id)]),
    ...getHoldings(world).flatMap((one) => (one.userId === userId ? one.ticket.orderId : [])),
    ...getContracts(world).flatMap((one) => (one.customerAccountId === userId ? one.enturId : [])),
    ...getFlexTickets(world).flatMap((one) => (one.userId === userId ? one.ticket.dinteroOrderId : [])),
    ...getPlaces(world, userId).flatMap(({ name }) => (HOUSE_NUMBER.test(String(name)) ? name : [])),
  ].filter((one): one is string => typeof one === 'string' && one !== '');
}
