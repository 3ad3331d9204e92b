import type { Currency } from '../../../../core/formatting/Currency';
import type { BookingDetails, OrderItem } from '../../../../travel/orders/orderRecords';
import { getLegsOnOrder } from '../../../../travel/orders/segments';
import { getFromAndToText } from '../../../../travel/places/getFromAndToText';
import { sortByDepartureAscending } from '../../summary/bookedLegs';
import { bookingStackTexts } from '../bookingStackTexts';

export interface OrderItemsForLegs {
  /** The legs of the entry's first item. */
  legIds: string[];
  orderItems: OrderItem[];
}

/** Order lines that are shown as one. */
export interface KeyedGroup {
  /** Only for grouping and sorting. It is never shown. */
  key: string;
  name: string;
  value: OrderItem[];
}

/** A discount on all items with the same description. */
export interface DiscountItemGroup extends KeyedGroup {
  itemDescription: string;
  price: { value: number; currency: Currency }[];
}

const getSortedLegIdsFromOrder = (booking: BookingDetails): string[] =>
  getLegsOnOrder(booking)
    .toSorted((one, other) => sortByDepartureAscending(getDeparture(one), getDeparture(other)))
    .map(({ originalLeg }) => originalLeg.id);

const getDeparture = ({ originalLeg }: ReturnType<typeof getLegsOnOrder>[number]): string | undefined =>
  'departureScheduled' in originalLeg ? originalLeg.departureScheduled : undefined;

/** The order lines grouped by the legs they belong to, in travel order. */
export function getSortedOrderItemsByLegIds(booking: BookingDetails): OrderItemsForLegs[] {
  const entries: OrderItemsForLegs[] = [];
  for (const item of booking.order.items) {
    const { legIds } = item.metadata;
    const entry = entries.find((known) => known.legIds.every((id) => legIds.includes(id)));
    if (entry) entry.orderItems.push(item);
    else entries.push({ legIds, orderItems: [item] });
  }
  const sortedIds = getSortedLegIdsFromOrder(booking);
  const getPosition = ({ legIds }: OrderItemsForLegs) => sortedIds.indexOf(legIds[0] ?? '');
  return entries.toSorted((one, other) => getPosition(one) - getPosition(other));
}

interface LegWithStops {
  id: string;
  from: { displayName: string };
  to: { displayName: string };
}

/** Empty if the order line belongs to none of these legs. */
export function getFromToTextFromLegIds(legs: LegWithStops[], legIds: string[]): string {
  const first = legs.find(({ id }) => id === legIds[0]);
  const last = legs.find(({ id }) => id === legIds.at(-1));
  return first && last ? getFromAndToText({ from: first.from.displayName, to: last.to.displayName }) : '';
}

type Label = Pick<OrderItem, 'name' | 'description'>;

function groupByLabel(items: OrderItem[], getLabel: (item: OrderItem) => Label): KeyedGroup[] {
  const groups = new Map<string, KeyedGroup>();
  for (const item of items) {
    const label = getLabel(item);
    const key = JSON.stringify(label);
    const group = groups.get(key);
    if (group) group.value.push(item);
    else groups.set(key, { key, name: label.name, value: [item] });
  }
  return [...groups.values()];
}

export const getItemsGroupedByNameAndDescription = (items: OrderItem[]): KeyedGroup[] =>
  groupByLabel(items, ({ name, description }) => ({ name, description }));

/** Splits off the first word if it contains a digit, as in "2 sykler". */
function splitAmount(name: string): { amount?: string; rest: string } {
  const end = name.indexOf(' ');
  const word = name.slice(0, Math.max(end, 0));
  return /\d/.test(word) ? { amount: word, rest: name.slice(end + 1) } : { rest: name };
}

export const nameContainsAmount = (name: string): boolean => splitAmount(name).amount !== undefined;

export const getAddonsGroupedByName = (items: OrderItem[]): KeyedGroup[] =>
  groupByLabel(items, ({ name }) => ({ name: splitAmount(name).rest }));

/** Reads the number from "Sete 12", because there is no field for it. */
const getSeatNumber = ({ name }: OrderItem): string => name.split(' ')[1] ?? '';

export const getGroupedSeatsText = (items: OrderItem[]): string =>
  `${bookingStackTexts('seat')} – ${items.map(getSeatNumber).join(', ')}`;

export const getGroupedSeats = (items: OrderItem[]): KeyedGroup[] =>
  items.length === 0 ? [] : [{ key: 'seats', name: getGroupedSeatsText(items), value: items }];

export const getNumberOfItems = (isAddonGroup: boolean, items: OrderItem[]): number =>
  isAddonGroup ? items.reduce((total, { name }) => total + Number(splitAmount(name).amount ?? 1), 0) : items.length;

type DiscountLine = OrderItem['discountLines'][number];

export const discountLinesIncludesPromotionCode = (lines: DiscountLine[]): boolean =>
  lines.some(({ discountType }) => discountType === 'PROMOTION_CODE' || discountType === 'CORPORATE_PROMOTION_CODE');

/** Promotion codes get lines of their own, so their items count at full price. */
const getCountedPrice = ({ price, priceWithoutDiscount, discountLines }: OrderItem): number =>
  discountLinesIncludesPromotionCode(discountLines) ? priceWithoutDiscount.value : price.value;

export const getTotalPriceForItemsInGroup = ({ value }: Pick<KeyedGroup, 'value'>): number =>
  value.reduce((total, item) => total + getCountedPrice(item), 0);

export function getDiscountItemByLegId(items: OrderItem[], currency: Currency): DiscountItemGroup[] {
  const groups: DiscountItemGroup[] = [];
  for (const item of items) {
    const itemDescription = item.description ?? '';
    for (const { description: name, price } of item.discountLines) {
      const group = groups.find((known) => known.itemDescription === itemDescription && known.name === name);
      const amount = { value: price, currency };
      if (group) {
        group.price.push(amount);
        group.value.push(item);
      } else {
        const key = `${itemDescription}--${name}`;
        groups.push({ key, itemDescription, name, price: [amount], value: [item] });
      }
    }
  }
  return groups;
}

/** By character code, so that the language doesn't matter. */
export const sortGroupedItemsAlphabetically = <Entry extends { key: string }>(entries: Entry[]): Entry[] =>
  entries.toSorted((one, other) => (one.key === other.key ? 0 : one.key < other.key ? -1 : 1));
