import type { Currency } from '../../../../core/formatting/Currency';
import type { BookingDetails, OrderItem } from '../../../../travel/orders/orderRecords';
import { getLegsOnOrder } from '../../../../travel/orders/segments';
import { sortByDepartureAscending } from '../../summary/legRules';
import { travelSummaryTexts } from '../../summary/travelSummaryTexts';

export interface OrderItemsForLegs {
  /** Those of the item that opened the entry. */
  legIds: string[];
  orderItems: OrderItem[];
}

export interface KeyedGroup<Item = OrderItem> {
  key: string;
  value: Item[];
}

export interface DiscountItemGroup extends KeyedGroup {
  price: { value: number; currency: Currency }[];
}

const getSortedLegIdsFromOrder = (booking: BookingDetails): string[] =>
  getLegsOnOrder(booking)
    .toSorted((one, other) => sortByDepartureAscending(getDeparture(one), getDeparture(other)))
    .map(({ originalLeg }) => originalLeg.id);

const getDeparture = ({ originalLeg }: ReturnType<typeof getLegsOnOrder>[number]): string | undefined =>
  'departureScheduled' in originalLeg ? originalLeg.departureScheduled : undefined;

/** The order's lines by the legs that they are for, in travel order. */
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

/** Empty for lines that are for no leg of these. */
export function getFromToTextFromLegIds(legs: LegWithStops[], legIds: string[]): string {
  const first = legs.find(({ id }) => id === legIds[0]);
  const last = legs.find(({ id }) => id === legIds.at(-1));
  return first && last ? `${first.from.displayName}–${last.to.displayName}` : '';
}

function groupByKey(items: OrderItem[], getKey: (item: OrderItem) => string): KeyedGroup[] {
  const groups = new Map<string, OrderItem[]>();
  for (const item of items) groups.set(getKey(item), [...(groups.get(getKey(item)) ?? []), item]);
  return [...groups].map(([key, value]) => ({ key, value }));
}

/** Keeps "Barn" without a description apart from every described item. */
const NO_DESCRIPTION = '\u0000';

export const getItemsGroupedByNameAndDescription = (items: OrderItem[]): KeyedGroup[] =>
  groupByKey(items, ({ name, description = NO_DESCRIPTION }) => `${name} ${description}`);

/** The text before the first blank, when it holds a digit: "2 sykler". */
function splitAmount(name: string): { amount?: string; rest: string } {
  const end = name.indexOf(' ');
  const word = name.slice(0, Math.max(end, 0));
  return /\d/.test(word) ? { amount: word, rest: name.slice(end + 1) } : { rest: name };
}

export const nameContainsAmount = (name: string): boolean => splitAmount(name).amount !== undefined;

export const getAddonsGroupedByName = (items: OrderItem[]): KeyedGroup[] =>
  groupByKey(items, ({ name }) => splitAmount(name).rest);

export const getGroupedSeatsText = (items: OrderItem[]): string =>
  `${travelSummaryTexts('seat')} – ${items.map(({ name }) => name.split(' ')[1] ?? '').join(', ')}`;

export const getGroupedSeats = (items: OrderItem[]): KeyedGroup[] =>
  items.length === 0 ? [] : [{ key: getGroupedSeatsText(items), value: items }];

export const getNumberOfItems = (isAddonGroup: boolean, items: OrderItem[]): number =>
  isAddonGroup ? items.reduce((total, { name }) => total + Number(splitAmount(name).amount ?? 1), 0) : items.length;

type DiscountLine = OrderItem['discountLines'][number];

export const discountLinesIncludesPromotionCode = (lines: DiscountLine[]): boolean =>
  lines.some(({ discountType }) => discountType === 'PROMOTION_CODE' || discountType === 'CORPORATE_PROMOTION_CODE');

/** What a discount takes off stands on lines of its own, so those items count in full. */
const getCountedPrice = ({ price, priceWithoutDiscount, discountLines }: OrderItem): number =>
  discountLinesIncludesPromotionCode(discountLines) ? priceWithoutDiscount.value : price.value;

export const getTotalPriceForItemsInGroup = ({ value }: KeyedGroup): number =>
  value.reduce((total, item) => total + getCountedPrice(item), 0);

export function getDiscountItemByLegId(items: OrderItem[], currency: Currency): DiscountItemGroup[] {
  const groups: DiscountItemGroup[] = [];
  for (const item of items) {
    for (const { description, price } of item.discountLines) {
      const key = `${item.description ?? ''}--${description}`;
      const group = groups.find((known) => known.key === key);
      const amount = { value: price, currency };
      if (group) {
        group.price.push(amount);
        group.value.push(item);
      } else groups.push({ key, price: [amount], value: [item] });
    }
  }
  return groups;
}

/** By character code, whatever the language. */
export const sortGroupedItemsAlphabetically = <Entry extends { key: string }>(entries: Entry[]): Entry[] =>
  entries.toSorted((one, other) => (one.key === other.key ? 0 : one.key < other.key ? -1 : 1));
