import type { ItineraryOffer } from '../../offers/ItineraryOffer';
import { ValueTag } from '../../offers/ValueTag';
import type { ItineraryV2 } from '../itineraryV2';
import { hasDiscountValueTag, populateItinerariesWithTags } from './populateItinerariesWithTags';

interface Sample {
  minutes?: number;
  price?: number;
  rides?: number;
  permitted?: ValueTag[];
  bookability?: string;
  leg?: object;
}

const all = Object.values(ValueTag);
const find = (samples: Sample[], tags: ValueTag[], currency = 'NOK') => {
  const itineraries = samples.map(({ minutes = 60, rides = 2, permitted = all, leg }, index) => ({
    id: String(index),
    totalDuration: { days: 0, hours: 0, minutes },
    legs: Array.from({ length: rides }, () => ({ mode: 'TRAIN', ...leg })),
    permittedValueTags: permitted,
  })) as unknown as ItineraryV2[];
  const offers = samples.map(({ price = 20000, bookability = 'FULLY_BOOKABLE' }, index) => ({
    itineraryId: String(index),
    bookability: { type: bookability },
    minimumPrice: { value: price, currency },
  })) as unknown as ItineraryOffer[];
  return populateItinerariesWithTags(itineraries, tags, offers).map(({ valueTags }) => valueTags.join());
};
const { FASTEST, CHEAPEST, DIRECT, NIGHT_TRAIN, TAVO_TRAIN_SPECIAL_OFFER, IMS_NDS_PROMOTION_CODE } = ValueTag;

test.each<[string, Sample[], ValueTag[], string[]]>([
  [
    'the fastest',
    [{ minutes: 30 }, { minutes: 32 }, { minutes: 40 }, { minutes: 45 }],
    [FASTEST],
    [FASTEST, '', '', ''],
  ],
  [
    'a minute is no difference',
    [{ minutes: 30 }, { minutes: 31 }, { minutes: 40 }, { minutes: 45 }],
    [FASTEST],
    ['', '', '', ''],
  ],
  ['a third of the list is too many', [{ minutes: 30 }, { minutes: 40 }, { minutes: 45 }], [FASTEST], ['', '', '']],
  [
    'one that may not carry it takes it from all',
    [{ minutes: 30 }, { minutes: 30, permitted: [] }, ...Array.from({ length: 5 }, () => ({}))],
    [FASTEST],
    Array.from({ length: 7 }, () => ''),
  ],
  ['ten kroner cheaper', [{ price: 19000 }, {}, {}, {}], [CHEAPEST], [CHEAPEST, '', '', '']],
  ['not quite ten', [{ price: 19001 }, {}, {}, {}], [CHEAPEST], ['', '', '', '']],
  [
    'the cheapest that can be bought',
    [{ price: 1, bookability: 'NOT_BOOKABLE' }, { price: 100 }, {}, {}],
    [CHEAPEST],
    ['', CHEAPEST, '', ''],
  ],
  ['direct ones among others', [{ rides: 1 }, {}, {}], [DIRECT], [DIRECT, '', '']],
  ['nothing but direct ones', [{ rides: 1 }, { rides: 1 }], [DIRECT], ['', '']],
  ['a cancelled one', [{ rides: 1, leg: { cancellationStatus: 'FULLY_CANCELLED' } }, {}], [DIRECT], ['', '']],
  ['a bus for a train', [{ rides: 1, leg: { submode: 'RAIL_REPLACEMENT_BUS' } }, {}], [DIRECT], ['', '']],
  ['a night train', [{ permitted: [NIGHT_TRAIN] }, { permitted: [] }], [NIGHT_TRAIN], [NIGHT_TRAIN, '']],
  [
    'one discount each',
    [{ permitted: [IMS_NDS_PROMOTION_CODE, TAVO_TRAIN_SPECIAL_OFFER] }],
    [IMS_NDS_PROMOTION_CODE, TAVO_TRAIN_SPECIAL_OFFER],
    [TAVO_TRAIN_SPECIAL_OFFER],
  ],
])('value tags: %s', (_name, samples, tags, expected) => expect(find(samples, tags)).toEqual(expected));

test('hasDiscountValueTag knows the six discount tags', () => {
  expect(all.filter(hasDiscountValueTag)).toHaveLength(6);
  expect([undefined, null, FASTEST].some(hasDiscountValueTag)).toBe(false);
});
