import type { BookingDetails, OrderItem } from '../../../../travel/orders/orderRecords';
import {
  getAddonsGroupedByName,
  getDiscountItemByLegId,
  getGroupedSeatsText,
  getItemsGroupedByNameAndDescription,
  getNumberOfItems,
  getSortedOrderItemsByLegIds,
  getTotalPriceForItemsInGroup,
} from './orderItems';

const amount = (value: number) => ({ value, currency: 'NOK', vatAmount: 0, taxPercentage: 12 });

function item(name: string, more: Partial<OrderItem> & { legIds?: string[]; saleSource?: string } = {}): OrderItem {
  const { legIds = [], saleSource = 'ENTUR_OFFER', ...rest } = more;
  const metadata = { legIds, type: 'TICKET', saleSource };
  return {
    id: name,
    name,
    price: amount(100),
    priceWithoutDiscount: amount(150),
    metadata,
    discountLines: [],
    ...rest,
  } as unknown as OrderItem;
}

const orderWith = (items: OrderItem[]) => {
  const legs = ['A', 'B'].map((id, hour) => ({
    originalLeg: { id, mode: 'TRAIN', departureScheduled: `2026-12-22T1${hour}:00:00` },
  }));
  return { journeys: [{ segments: [{ legs }] }], order: { items } } as unknown as BookingDetails;
};
const legsAndNames = (items: OrderItem[]) =>
  getSortedOrderItemsByLegIds(orderWith(items)).map(({ legIds, orderItems }) => [
    legIds.join(''),
    orderItems.map(({ name }) => name).join(),
  ]);

test('an item joins an earlier group if it covers all of the group’s legs', () => {
  const both = item('both', { legIds: ['A', 'B'] });
  const first = item('first', { legIds: ['A'] });
  const last = item('last', { legIds: ['B'] });
  expect(legsAndNames([both, first])).toEqual([
    ['AB', 'both'],
    ['A', 'first'],
  ]);
  expect(legsAndNames([first, both])).toEqual([['A', 'first,both']]);
  expect(legsAndNames([last, first])).toEqual([
    ['A', 'first'],
    ['B', 'last'],
  ]);
});

test('counts add-ons by the numbers in their names', () => {
  const [bicycles, water] = getAddonsGroupedByName([item('2 sykler'), item('1 sykler'), item('Vann')]);
  expect(bicycles?.name).toBe('sykler');
  expect(getNumberOfItems(true, bicycles?.value ?? [])).toBe(3);
  expect(getNumberOfItems(true, water?.value ?? [])).toBe(1);
});

test('keeps items with the same name but different descriptions apart', () => {
  const items = [item('Voksen'), item('Voksen', { description: 'Lavpris' }), item('Voksen'), item('Voksen Lavpris')];
  expect(getItemsGroupedByNameAndDescription(items).map(({ value }) => value.length)).toEqual([2, 1, 1]);
});

test('seats are listed by their numbers', () => {
  expect(getGroupedSeatsText([item('Sete 12'), item('Sete 14')])).toBe('Sete – 12, 14');
  expect(getGroupedSeatsText([item('Sete')])).toBe('Sete – ');
});

test('shows the full price and the discount of a promotion code separately', () => {
  const line = (discountType: string) => ({ description: 'Sommer', price: 50, discountType }) as never;
  const withCode = item('a', { discountLines: [line('PROMOTION_CODE')] });
  const withOther = item('b', { discountLines: [line('EMPLOYEE')] });
  const bus = item('c', { saleSource: 'TURNIT_OFFER' });
  const total = (value: OrderItem[]) => getTotalPriceForItemsInGroup({ value });
  expect([[withCode], [withOther], [bus], [withCode, withOther]].map(total)).toEqual([150, 100, 100, 250]);
  expect(getDiscountItemByLegId([withCode, withCode], 'NOK')).toMatchObject([
    { name: 'Sommer', price: Array(2).fill({ value: 50, currency: 'NOK' }), value: [withCode, withCode] },
  ]);
});
