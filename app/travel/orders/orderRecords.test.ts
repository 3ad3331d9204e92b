import { toOrderAnswer } from '../../testing/bookingOrders';
import { BookingDetailsDecoder } from './orderRecords';

const amount = { value: 100, currency: 'NOK', vatAmount: 11, taxPercentage: 12 };
const answer = toOrderAnswer('N1', {
  legs: [{ id: 'leg', seats: [{ type: 'TRAIN', carNumber: '3', seatNumber: 21 }] }],
});
const withItem = (type: string, saleSource: string) => ({
  ...answer,
  order: {
    ...answer.order,
    items: [
      {
        id: 'i1',
        name: 'Gavekort',
        price: amount,
        priceWithoutDiscount: amount,
        metadata: { legIds: [], type, saleSource },
        discountLines: [],
      },
    ],
  },
});

test.each([
  ['the least that an order can be', answer, true],
  ['an item of an unknown kind', withItem('GIFT', 'TURNIT_IMS_OFFER'), true],
  ['an item of an unknown seller', withItem('TICKET', 'KIOSK'), false],
  ['an unknown journey add-on', { ...answer, selectedJourneyAddons: [{ type: 'LOUNGE', name: 'L' }] }, false],
  ['an unknown status', { ...answer, status: 'LOST' }, false],
])('whether an order can be read: %s', (_name, order, isReadable) => {
  expect(BookingDetailsDecoder.decode(order).isOk).toBe(isReadable);
});

test('accepts null in a ticket, and reads missing discounts as an empty list', () => {
  const [journey] = answer.journeys;
  const [segment] = journey?.segments ?? [];
  const priceConfiguration = { ...segment?.priceConfiguration, type: null, discountInfos: null, summary: null };
  const order = { ...answer, journeys: [{ ...journey, segments: [{ ...segment, priceConfiguration }] }] };
  const result = BookingDetailsDecoder.decode(order);
  const read = result.isOk ? result.value.journeys[0]?.segments[0]?.priceConfiguration : result.error;
  expect(read).toMatchObject({ type: null, discountInfos: [], summary: null });
});
