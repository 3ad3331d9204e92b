import type { BookedLeg, BookedSegment } from '../../../travel/orders/journeyRecords';
import type { BookingDetails } from '../../../travel/orders/orderRecords';
import { createBusSeatAppParams, createElmAppParams } from './bookingSeatAppParams';
import { initializeElmSeatChooserApp } from './initializeElmSeatChooserApp';

const stop = (code: string) => ({ displayName: code, externalReferences: [{ origin: 'NSR', code }] });
const toLeg = (from: string, to: string, seatNumber: number) =>
  ({
    originalLeg: { id: from, mode: 'TRAIN', from: stop(from), to: stop(to) },
    selectedAccommodation: null,
    seats: [{ type: 'TRAIN', carNumber: 3, seatNumber }],
  }) as unknown as BookedLeg;
const toSegment = (id: string, type: string, leg = toLeg('1', '2', 1)) =>
  ({ id, priceConfiguration: { type }, legs: [leg] }) as unknown as BookedSegment;
const toBooking = (...journeys: BookedSegment[][]) =>
  ({ id: 'N1', journeys: journeys.map((segments) => ({ segments })) }) as unknown as BookingDetails;

test('numbers the bus on the way back as the second bus', async () => {
  const back = toSegment('back', 'TAVO_BUS_NON_FLEX');
  const train = toSegment('train', 'ENTUR');
  const booking = toBooking([train, toSegment('out', 'TAVO_BUS_NON_FLEX')], [back, train]);
  expect(await createBusSeatAppParams(booking, back)).toMatchObject({ legNumbers: [2], shoppingBasketId: '' });
  expect(await createBusSeatAppParams(booking, train)).toBeUndefined();
});

test('marks only the seats of the chosen leg on the train’s map', async () => {
  const back = toLeg('2', '1', 7);
  const booking = toBooking([toSegment('out', 'ENTUR')], [toSegment('back', 'ENTUR', back)]);
  const params = await createElmAppParams(booking, back);
  expect(params).toMatchObject({
    ...{ orderGuid: 'N1', numberOfTravellers: 1, specificationValue: 'UNKNOWN', fromNsr: '2', toNsr: '1' },
    preselected: [{ carNumber: 3, seatNumber: 7, carType: '', compartmentType: '', compartmentNumber: -1 }],
  });
  expect(JSON.stringify(params)).not.toContain('accessToken');
  expect(await createElmAppParams(booking, { ...back, originalLeg: { mode: 'WALK' } } as BookedLeg)).toBeUndefined();
});

test('passes the parameters to the map unchanged, and later messages to the app', () => {
  const params = { name: `O'Neill "\\ \u2028 </script>` };
  const got: string[] = [];
  const sent: string[] = [];
  const page = {
    postMessage: (_: string) => got.push('too early'),
    ReactNativeWebView: { postMessage: (message: string) => sent.push(message) },
  };
  const document = { dispatchEvent: ({ data }: { data: string }) => got.push(data) };
  class MessageEvent {
    data: string;
    constructor(_: string, { data }: { data: string }) {
      this.data = data;
    }
  }
  new Function('window', 'document', 'MessageEvent', initializeElmSeatChooserApp(params))(page, document, MessageEvent);
  page.postMessage('{}');
  expect(got.map((text) => JSON.parse(text))).toEqual([params]);
  expect(sent).toEqual(['{}']);
});
