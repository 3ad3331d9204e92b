import { screen } from '@testing-library/react-native';
import moment from 'moment-timezone';
import { StyleSheet } from 'react-native';
import { renderWithApp } from '../../../../testing/renderWithApp';
import type { ItineraryV2 } from '../../../../travel/itineraries/itineraryV2';
import type { ItineraryOffer } from '../../../../travel/offers/ItineraryOffer';
import type { ItineraryOfferRemoteData } from '../../../../travel/offers/ItineraryOfferProvider';
import { ItineraryListItem } from './ItineraryListItem';
import { shouldShowEmissionData } from './shouldShowEmissionData';

let mockOfferData: ItineraryOfferRemoteData = { type: 'not-found' };
jest.mock('../../../../travel/offers/ItineraryOfferProvider', () => ({
  useItineraryOfferRemoteData: () => mockOfferData,
}));

const at = (time: string) => `2026-12-22T${time}:00+01:00`;
const place = { displayName: 'Hamar', location: { latitude: 60.79, longitude: 11.06 }, timezone: 'Europe/Oslo' };
const oslo = { ...place, displayName: 'Oslo S', location: { latitude: 59.91, longitude: 10.75 } };
const bergen = { ...place, location: { latitude: 60.39, longitude: 5.33 } };

const leg = (mode: string, minutes = 10, more = {}) => ({
  id: `${mode}${Math.random()}`,
  mode,
  submode: 'NONE',
  duration: { days: 0, hours: 0, minutes },
  departureScheduled: at('08:00'),
  arrivalScheduled: at('09:00'),
  branding: { name: 'Tavo' },
  operator: { name: 'Tavo', id: '1' },
  line: { name: `${mode} 1`, serviceDestination: 'Lillehammer' },
  from: { ...oslo, externalReferences: [], platform: '3' },
  to: { ...place, externalReferences: [] },
  situationMessages: [],
  cancellationStatus: 'NOT_CANCELLED',
  ...more,
});
const travel = (...legs: ReturnType<typeof leg>[]) =>
  ({
    id: 'one',
    departure: at('08:00'),
    arrival: at('09:00'),
    totalDuration: { days: 0, hours: 1, minutes: 0 },
    legs,
    from: oslo,
    to: place,
  }) as unknown as ItineraryV2;

/** The texts of the card from top to bottom. Arrows are included, and struck-through texts are between dashes. */
async function readCard(itinerary: ItineraryV2, offerData: ItineraryOfferRemoteData = { type: 'not-found' }) {
  mockOfferData = offerData;
  await renderWithApp(
    <ItineraryListItem
      itineraryWithValueTagAndSectionIndex={{ itinerary, valueTags: [], type: 'itinerary', sectionIndex: 0 }}
      index={1}
      sectionIndex={0}
      onItinerarySelected={jest.fn()}
    />,
  );
  const isPart = ({ type, props }: { type: string; props: Record<string, unknown> }) =>
    type === 'Text' || props.accessibilityRole === 'none';
  return (screen.root?.queryAll(isPart) ?? []).map(({ type, props, children }) => {
    const text = type === 'Text' ? children.filter((child) => typeof child === 'string').join('') : '>';
    return StyleSheet.flatten(props.style)?.textDecorationLine === 'line-through' ? `-${text}-` : text;
  });
}

beforeEach(() => {
  moment.tz.setDefault('Europe/Oslo');
  jest.useFakeTimers();
});
afterEach(() => jest.useRealTimers());

const [walk, bus, train] = [(minutes: number) => leg('WALK', minutes), () => leg('BUS'), () => leg('TRAIN')];

test.each([
  ['two vehicles', [walk(4), bus(), walk(2), train(), walk(3)], ['4', 'BUS 1', '2', 'TRAIN 1', '3']],
  ['three vehicles', [walk(4), bus(), train(), bus(), walk(2)], ['4', 'BUS 1', '>', 'TRAIN 1', '>', '+ 2']],
  ['one vehicle', [walk(4), leg('TRANSFER'), bus()], ['4', 'BUS 1', 'Lillehammer']],
  ['four parts, one of them a vehicle', [walk(4), bus(), walk(2), walk(1)], ['4', 'BUS 1', '2', '1']],
])('shows the legs of a journey with %s', async (_name, legs, chips) => {
  const texts = await readCard(travel(...legs));
  expect(texts.slice(texts.findIndex((text) => text.startsWith('Buss med')) + 1)).toEqual(chips);
});

const late = { departureRealTime: at('08:03') };
const cancelled = { cancellationStatus: 'FULLY_CANCELLED' };

test.each([
  ['that begins on foot', [walk(6), leg('BUS', 9, late)], ['08:00', '–', '09:00', '60 min', '08:03']],
  ['that leaves late', [leg('BUS', 9, late)], ['08:00', '–', '09:00', '60 min', '-08:00-']],
  ['that is cancelled', [leg('BUS', 9, cancelled)], ['-08:00-', '–', '-09:00-']],
  ['on foot', [walk(12)], ['08:00', '–', '09:00', ' 12 min']],
])('shows the times of a journey %s', async (_name, legs, times) => {
  const texts = await readCard(travel(...legs));
  const end = texts.findIndex((text) => text.startsWith('Buss med'));
  expect(texts.slice(0, end < 0 ? undefined : end)).toEqual(times);
});

const price = { value: 24900, currency: 'NOK' };
const stepfare = [{ discountCode: null, discountPercentage: 10, discountType: 'STEPFARE' }];
const campaign = {
  fromPrice: { ...price, amountInMonetaryUnit: '249' },
  originalPrice: { ...price, value: 39900, amountInMonetaryUnit: '399' },
  valueTagForGroup: { name: 'Kampanje', valueTagType: 'SPECIAL_OFFER' },
};

const cheap = { fromPrice: { ...price, value: 9900 } };

type Found = ReturnType<typeof screen.queryByText>;

/** Found by its text: the card is a single element for screen readers, so the button in it has no role. */
const findButton = (element: Found): Found =>
  element?.props.accessibilityState ? element : element && findButton(element.parent);

test.each<[string, object, object, string[], string | null]>([
  ['FULLY_BOOKABLE', {}, {}, ['Fra 249\u00a0kr', 'Reisedetaljer →'], 'enabled'],
  ['FULLY_BOOKABLE', { summary: 'Kjøp' }, { minimumPrice: undefined }, ['Kjøp →'], null],
  ['PARTIALLY_BOOKABLE', {}, {}, ['Fra 249\u00a0kr', 'Deler kan kjøpes her'], 'enabled'],
  ['NOT_BOOKABLE', { summary: 'Utsolgt' }, {}, ['Utsolgt'], null],
  ['BOOKABLE_WITH_SWEDISH_REGION', {}, {}, ['Billett er ikke tilgjengelig nå'], null],
  ['RETRYABLE_ERROR', {}, {}, ['Fra 249\u00a0kr'], 'disabled'],
  ['NO_INITIAL_PRICE', { description: 'Se pris' }, {}, ['Se pris', 'Reisedetaljer →'], 'enabled'],
  ['FULLY_BOOKABLE_FLEX_TICKET', {}, {}, ['Reisedetaljer →'], null],
  [
    'BOOKABLE_ON_EXTERNAL_SITE',
    { externalLink: { description: 'Kjøp hos Fjordbuss', url: '' } },
    { minimumPrice: undefined },
    ['Kjøp hos Fjordbuss'],
    null,
  ],
  [
    'FULLY_BOOKABLE',
    {},
    { segmentOffers: [{ groups: [campaign], priceConfigurations: [{ discountInfos: stepfare }] }] },
    ['-399\u00a0kr-', 'Fra 249\u00a0kr', 'Reisedetaljer →'],
    'enabled',
  ],
  [
    'FULLY_BOOKABLE',
    {},
    {
      segmentOffers: [
        { groups: [{ ...cheap, soldOut: true }, campaign], priceConfigurations: [] },
        { groups: [cheap], priceConfigurations: [] },
      ],
    },
    ['-498\u00a0kr-', 'Fra 249\u00a0kr', 'Reisedetaljer →'], // for both trains, without sold-out tickets
    'enabled',
  ],
])('shows price and button of an offer that is %s %j', async (type, bookability, more, expected, buttonState) => {
  const offer = { bookability: { type, ...bookability }, minimumPrice: price, segmentOffers: [], ...more };
  const texts = await readCard(travel(train()), { type: 'success', offer: offer as unknown as ItineraryOffer });
  expect(texts.slice(texts.indexOf('Lillehammer') + 1)).toEqual(expected);
  const button = findButton(screen.queryByText(/^(Fra \d+ kr|Se pris)$/));
  expect(button && (button.props.accessibilityState?.disabled ? 'disabled' : 'enabled')).toBe(buttonState);
});

const toOffer = (type: string, bookability = {}) =>
  ({
    type: 'success',
    offer: { bookability: { type, ...bookability }, minimumPrice: price, segmentOffers: [] },
  }) as unknown as ItineraryOfferRemoteData;

test.each<[string, ItineraryOfferRemoteData]>([
  ['', { type: 'loading' }],
  ['Billett er ikke tilgjengelig nå', { type: 'failure' }],
  ['Fra 249\u00a0kr', toOffer('FULLY_BOOKABLE')],
  ['Bruk flexbilletten', toOffer('FULLY_BOOKABLE_FLEX_TICKET', { description: 'Bruk flexbilletten' })],
  ['Fra 249\u00a0kr. Deler kan kjøpes her', toOffer('PARTIALLY_BOOKABLE')],
  ['Utsolgt', toOffer('NOT_BOOKABLE', { summary: 'Utsolgt' })],
])('a screen reader reads out the whole card, ending with the price: “%s”', async (heard, offerData) => {
  await readCard(travel(walk(6), train()), offerData);
  const { accessibilityLabel } = screen.getByRole('button', { name: /Reisetid/ }).props;
  const [journey, end] = accessibilityLabel.split(' · Spor 3. ');
  expect(journey).toMatch(/^Fra .*08:00 til .*09:00\. Reisetid 60 min\. Tog med Tavo fra Oslo S$/);
  expect(end).toBe(`${heard}.`);
});

test('a screen reader reads out that a journey is cancelled', async () => {
  await readCard(travel(leg('TRAIN', 9, cancelled)));
  expect(screen.getByRole('button', { name: /09:00\. Innstilt\. Reisetid/ })).toBeOnTheScreen();
});

test('shows emissions only for the operator’s own long journeys with one kind of vehicle', () => {
  const isTold = (to: object, ...legs: ReturnType<typeof leg>[]) =>
    shouldShowEmissionData({ ...travel(...legs), to } as ItineraryV2);
  const other = leg('TRAIN', 9, { operator: { name: 'Fjordbuss', id: '2' } });
  expect([isTold(bergen, train(), train()), isTold(place, train())]).toEqual([true, false]);
  expect([isTold(bergen, train(), bus()), isTold(bergen, train(), other)]).toEqual([false, false]);
});
