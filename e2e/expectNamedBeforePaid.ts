import { expect } from '@playwright/test';
import { getCategoryName, type Passenger } from '../backend/orders/journeyPrices.ts';
import { getSales, isPaid, type Order } from '../backend/orders/orderStore.ts';
import type { Backend } from '../backend/startBackend.ts';
import { translateText } from '../backend/translateAnswer.ts';
import type { World } from '../backend/world.ts';
import { getScreenSnapshots } from './screenSnapshots.ts';

/**
 * Before an order is paid or confirmed, the screen shows its price and its travellers. What comes along, such as a
 * bicycle, may have been shown on an earlier step.
 */
export function expectNamedBeforePaid({ world }: Backend): void {
  const paid = [...getSales(world).orders.values()].filter(isPaid);
  const found = paid.flatMap((order) => {
    const texts = readUntilPayment(world, order);
    const last = texts.at(-1);
    if (!last) return [];
    const listUnnamed = (content: string[], text: string) =>
      content.filter((one) => !new RegExp(one, 'i').test(text)).map((one) => `${one} isn’t named in: ${text}`);
    return [
      ...listUnnamed(listCostAndTravellers(order, last), last),
      ...listUnnamed(listWhatComesAlong(order), [texts.findLast(isSummary), last].join('\n')),
    ];
  });
  expect(found).toEqual([]);
}

/** Texts shown from the order's first request to the press that paid. Empty if the test paid without the app. */
function readUntilPayment(world: World, { id }: Order): string[] {
  const payment = new RegExp(`/${id}/(initiate-payment|payment|confirm-zero-payment|bus/confirm-spot-reservation)$`);
  const end = world.requests.findLastIndex(({ path }) => payment.test(path));
  const snapshots = getScreenSnapshots(world).filter(({ requests }) => requests <= end);
  const start = world.requests.findIndex(({ path }) => path.includes(id));
  return snapshots
    .filter(({ requests }, index) => requests > start || index === snapshots.length - 1)
    .map(({ text }) => text);
}

const LANGUAGES = ['no', 'sv', 'en'] as const;
/** The backend's passenger types, and their names in each language, singular and plural. */
const TRAVELLERS: Record<string, string> = {
  Voksen: 'voks[en]|vux[en]|adult',
  Barn: 'barn|child',
  Student: 'student',
  Honnør: 'honnør|senior',
  Militær: 'milit',
};
/** The same for luggage and the like. */
const NEEDS: Record<string, string> = {
  bicycle: 'sykkel|sykler|cykel|cyklar|bicycle',
  stroller: 'barnevogn|barnvagn|pushchair',
  wheelchair: 'rullestol|rullstol|wheelchair',
  small_animal: '(lite|små) kjæledyr|(litet|små) husdjur|small pet',
  large_animal: '(stort|store) kjæledyr|(stort|stora) husdjur|large pet',
};

/** A pattern for an amount in øre: "1 499 kr", in English "NOK 1,499". */
function getPattern(value: number): string {
  const english = (value / 100).toLocaleString('en', { minimumFractionDigits: value % 100 && 2 });
  const sum = english.replace(/[,.]/g, (sign) => (sign === ',' ? '[ ,]' : '[.,]'));
  return `(?<!\\d ?)${sum} (kr|SEK)|(NOK|SEK) ${sum}(?![\\d,])`;
}

function listCostAndTravellers({ value, journeys }: Order, text: string): string[] {
  const passengers = journeys.flat()[0]?.ticket.request.passengers ?? [];
  return [...(value > 0 ? [getPattern(value)] : []), ...(isSummary(text) ? countTravellers(passengers) : [])];
}

function listWhatComesAlong({ journeys, period }: Order): string[] {
  const segments = journeys.flat();
  const needs = segments.flatMap(({ ticket }) => ticket.request.addons.map(({ type }) => NEEDS[type] ?? type));
  const extras = [
    ...segments.flatMap(({ addons }) => addons.map(({ addon }) => addon.name)),
    ...(period?.product.supplementProducts ?? []).map(({ description }) => description),
  ];
  return [
    ...new Set(needs),
    ...extras.map((name) => LANGUAGES.map((language) => translateText(name, language)).join('|')),
  ];
}

/** Whether the screen is a summary, the only one that has to name the travellers. */
const isSummary = (text: string) => new RegExp(`\\d (${Object.values(TRAVELLERS).join('|')})`, 'i').test(text);

/** For example "2 voksne". Staff and holders of flex tickets are named by their ticket. */
function countTravellers(passengers: Passenger[]): string[] {
  const usual = passengers.filter(({ categories }) => !categories.some(({ type }) => type.endsWith('_ticket')));
  const names = usual.map((passenger) => TRAVELLERS[getCategoryName(passenger)]);
  return [...new Set(names)].flatMap((name) =>
    name ? `\\b${names.filter((one) => one === name).length} (${name})` : [],
  );
}
