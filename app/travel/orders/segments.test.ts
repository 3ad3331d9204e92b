import { getSegmentInfo } from '../../screens/booking/multimodal/price-configuration/getSegmentInfo';
import { fakeNetwork } from '../../testing/fakeNetwork';
import type { OriginalLeg } from '../legs/OriginalItinerary';
import type { SegmentOffers } from '../offers/SegmentOffers';
import { checkThatPriceConfigurationExistAndReturnCheapest } from './cheapestPriceConfiguration';
import type { BookedSegment } from './journeyRecords';
import KolumbusLogo from './KolumbusLogo';
import { getTotalPriceWithFromString, segmentIsActionable } from './segments';
import VovavLogo from './VovavLogo';

const toConfigurations = (prices: string) =>
  prices
    .split(' ')
    .filter(Boolean)
    .map((text) => {
      const [, id, value, mark] = /^(\w\d)=(\d+)(!?)$/.exec(text) ?? [];
      return { id, totalPrice: { value: Number(value), currency: 'NOK' }, soldOut: mark === '!' };
    }) as SegmentOffers['priceConfigurations'];

test.each([
  ['a1=249 a2=199 a3=199', 'a2'],
  ['a1=199! a2=249 a3=249', 'a2'],
  ['a1=249! a2=199!', 'a2'],
])('of %s the cheapest on sale is %s', (prices, id) => {
  const priceConfigurations = toConfigurations(prices);
  const before = [...priceConfigurations];
  expect(checkThatPriceConfigurationExistAndReturnCheapest({ priceConfigurations }).id).toBe(id);
  expect(priceConfigurations).toEqual(before);
});

test('a segment without tickets can’t be bought, and the log says so', async () => {
  const network = fakeNetwork();
  expect(() => checkThatPriceConfigurationExistAndReturnCheapest({ priceConfigurations: [] })).toThrow(
    'Empty PriceConfigurations',
  );
  await network.settle();
  expect(network.logs).toMatchObject([{ source: 'Enkeltbillett', message: 'Empty PriceConfigurations' }]);
});

test('a segment runs from its first leg to its last, in order of time, under the first one’s mark', () => {
  const leg = (id: string, hour: number, authority: string) =>
    ({
      id,
      mode: 'BUS',
      departureScheduled: `2026-12-22T0${hour}:00:00+01:00`,
      from: { displayName: `from ${id}` },
      to: { displayName: `to ${id}` },
      authority: { id: authority },
    }) as OriginalLeg;
  const legs = [leg('late', 9, 'KOL:Authority:8'), leg('early', 8, 'RUT:Authority:RUT'), leg('other', 7, 'X')];
  expect(getSegmentInfo(['late', 'early', 'unknown'], legs)).toMatchObject({
    from: { displayName: 'from early' },
    to: { displayName: 'to late' },
    segmentIcon: { type: VovavLogo },
  });
  expect(getSegmentInfo(['late'], legs).segmentIcon?.type).toBe(KolumbusLogo);
  expect(getSegmentInfo([], legs).segmentIcon).toBeUndefined();
});

test.each([
  ['one ticket, one place', 'a1=199', [{}], false],
  ['two tickets', 'a1=199 a2=249', [{}], true],
  ['two places', 'a1=199', [{}, {}], true],
  ['a seat map', 'a1=199', [{ seatChoosing: { seatMapAvailable: true } }], true],
])('%s: something to choose?', (_name, prices, availableAccommodations, isActionable) => {
  const segment = { legs: [{ availableAccommodations }] } as unknown as BookedSegment;
  expect(segmentIsActionable({ priceConfigurations: toConfigurations(prices) }, segment)).toBe(isActionable);
  expect(segmentIsActionable(undefined, segment)).toBe(false);
});

test('"from" stands before a price only', () => {
  expect([getTotalPriceWithFromString(true, '199 kr'), getTotalPriceWithFromString(true, '')]).toEqual([
    'fra 199 kr',
    '',
  ]);
});
