import type { OriginalItinerary } from '../../travel/legs/OriginalItinerary';
import type { ItineraryOffer } from '../../travel/offers/ItineraryOffer';
import type { Journeys } from '../../travel/orders/journeyRecords';
import { AddonType } from '../../travel/passengers/AddonType';
import {
  getNumberOfTransfersString,
  getPassengerAndAddonText,
  hasOnlyOneChoiceForAllLegsOnOffer,
  isZoneOneOnly,
} from './bookingLabels';

const toItinerary = (modes: string) =>
  ({ legs: modes.split(' ').map((mode) => ({ mode })) }) as unknown as OriginalItinerary;

test.each([
  ['WALK TRAIN', undefined],
  ['TRAIN TRANSFER BUS', '1 bytte'],
  ['TRAIN WALK METRO TRANSFER WATER', '2 bytter'],
])('transfers of %s: %s', (modes, text) => expect(getNumberOfTransfersString(toItinerary(modes))).toBe(text));

test.each([
  ['one of a known category', [{ id: '1', categoryName: 'Voksen' }], [], '1 voksen'],
  ['nobody listed', null, [AddonType.BICYCLE], '1 reisende, 1 sykkel'],
  [
    'several',
    [{ id: '1', categoryName: 'Voksen' }, { id: '2' }],
    [AddonType.BICYCLE, AddonType.BICYCLE, AddonType.STROLLER],
    '2 reisende, 3 tillegg',
  ],
])('describes travellers and add-ons: %s', (_name, travellers, addons, text) =>
  expect(getPassengerAndAddonText({ travellers }, addons)).toBe(text),
);

test('an offer has only one choice if each leg has one place and one ticket type', () => {
  const group = { legsInGroup: [{ availableAccommodations: [{}] }] };
  const toOffer = (groups: object[]) => ({ segmentOffers: [{ legIds: ['a'], groups }] }) as unknown as ItineraryOffer;
  expect([[group], [group, group], []].map(toOffer).map(hasOnlyOneChoiceForAllLegsOnOffer)).toEqual([
    true,
    false,
    false,
  ]);
});

test.each([
  [['RUT:TariffZone:1'], true],
  [[], true],
  [['RUT:TariffZone:1', 'RUT:TariffZone:2'], false],
  [undefined, false],
])('a ticket for the zones %p is only for zone 1: %s', (zoneIds, isOnly) => {
  const journeys = [{ segments: [{ priceConfiguration: { summary: { zoneIds } } }] }] as unknown as Journeys[];
  expect(isZoneOneOnly(journeys)).toBe(isOnly);
});
