/*
 * Checks which ticket type comes next for a traveller in a SEAT, in both directions, and the sign
 * of the price difference. The offers are built from a small map of ticket types to places, with
 * only the fields that the functions read.
 */
import type { ItineraryOffer } from '../../../../../travel/offers/ItineraryOffer';
import { getPriceDifference, getSuggestedOffer } from './suggestedOffer';

type Type = 'NON_FLEX' | 'SEMI_FLEX' | 'FULL_FLEX';

const price = (value: number) => ({ price: { value } });

/** Each ticket type with the places that it comes with. */
const toOffers = (groups: Record<string, string[]>) =>
  [
    {
      segmentOffers: [
        {
          groups: Object.entries(groups).map(([type, places]) => ({
            type,
            legsInGroup: [{ availableAccommodations: places.map((accommodationType) => ({ accommodationType })) }],
          })),
        },
      ],
    },
  ] as unknown as ItineraryOffer[];

const all = toOffers({ NON_FLEX: ['SEAT'], SEMI_FLEX: ['SEAT'], FULL_FLEX: ['SEAT'] });
/**
 * SEMI_FLEX exists but only with a BED, so it has to be passed over for someone in a SEAT.
 */
const withoutSemi = toOffers({ NON_FLEX: ['SEAT'], SEMI_FLEX: ['BED'], FULL_FLEX: ['SEAT'] });

// FULL_FLEX upwards gives itself back, which the caller must recognise as no change. The result is
// undefined when the last type tried doesn't have the place either.
test.each<[string, ItineraryOffer[], Type, Type | undefined]>([
  ['more', all, 'NON_FLEX', 'SEMI_FLEX'],
  ['more', all, 'SEMI_FLEX', 'FULL_FLEX'],
  ['more', all, 'FULL_FLEX', 'FULL_FLEX'],
  ['more', withoutSemi, 'NON_FLEX', 'FULL_FLEX'],
  ['more', toOffers({ NON_FLEX: ['SEAT'], FULL_FLEX: ['BED'] }), 'NON_FLEX', undefined],
  ['less', all, 'FULL_FLEX', 'SEMI_FLEX'],
  ['less', withoutSemi, 'FULL_FLEX', 'NON_FLEX'],
  ['less', all, 'SEMI_FLEX', 'NON_FLEX'],
])('suggests the next ticket type with %s flexibility (case %#)', (direction, offers, current, expected) => {
  const suggestion = getSuggestedOffer(direction === 'less', offers, current, 'SEAT');
  expect(suggestion?.group.type).toBe(expected);
});

test('the price difference is positive both for upgrading and for changing back', () => {
  expect(getPriceDifference(false, price(500), { accommodation: price(700) })).toBe(200);
  expect(getPriceDifference(true, price(700), { accommodation: price(500) })).toBe(200);
});
