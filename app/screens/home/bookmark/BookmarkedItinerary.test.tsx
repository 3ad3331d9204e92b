import { act, fireEvent, screen } from '@testing-library/react-native';
import { createStore } from 'jotai';
import { Text } from 'react-native';
import { bottomSnackbarStateAtom } from '../../../components/messages/BottomSnackbar';
import { setLanguage } from '../../../core/texts/currentLanguage';
import { DEFAULT_TOGGLES, featureFlags } from '../../../core/toggles/featureToggles';
import { fakeNetwork, jsonResponse } from '../../../testing/fakeNetwork';
import { renderInStack } from '../../../testing/renderInStack';
import type { ItineraryV2 } from '../../../travel/itineraries/itineraryV2';
import { defaultAdultPassenger } from '../../../travel/passengers/passengerRules';
import { passengersTravelPlannerAtom } from '../../../travel/passengers/planner-passengers/passengersTravelPlannerAtom';
import { singleTripNow } from '../../../travel/search/journeyState';
import { fromAtom, journeyStateAtom, promoCodeStateAtom } from '../../../travel/search/searchAtoms';
import { noPromoCode } from '../../../travel/search-fields/promoCodeState';
import { bookmarkedItineraryAtom } from '../../travel-planner/details/bookmark/bookmarkedItinerary';
import { BookmarkedItinerary } from './BookmarkedItinerary';

beforeEach(() => {
  jest.useFakeTimers({ now: new Date('2026-12-22T11:00:00+01:00') });
  setLanguage('no');
});
afterEach(() => jest.useRealTimers());

const place = (displayName: string) => ({ displayName, location: { latitude: 60, longitude: 11 } });

const bookmark = {
  id: 'i1',
  departure: '2026-12-22T12:48:00+01:00',
  arrival: '2026-12-22T14:00:00+01:00',
  totalDuration: { days: 0, hours: 1, minutes: 12 },
  from: place('Oslo S'),
  to: place('Hamar'),
  legs: [
    {
      id: 'l1',
      mode: 'UNKNOWN',
      departureScheduled: '2026-12-22T12:48:00+01:00',
      arrivalScheduled: '2026-12-22T14:00:00+01:00',
      duration: { days: 0, hours: 1, minutes: 12 },
      shape: '',
    },
  ],
} as unknown as ItineraryV2;
const late = { ...bookmark, departure: '2026-12-22T12:57:00+01:00' };

const now = { type: 'departNow' } as const;
const roundTrip = { type: 'RoundTrip', departureSearchTime: now, returnSearchTime: now } as const;

const Planner = () => <Text>Details</Text>;

async function show(isOn = true) {
  let store = createStore();
  const view = await renderInStack({ Home: BookmarkedItinerary, TravelPlannerStack: Planner }, undefined, (created) => {
    store = created;
    store.set(featureFlags, { ...DEFAULT_TOGGLES, 'show-bookmark-itinerary': isOn });
    store.set(bookmarkedItineraryAtom, bookmark);
    store.set(journeyStateAtom, roundTrip);
    store.set(promoCodeStateAtom, { type: 'Applied', promoCode: 'SOMMER' });
  });
  await act(async () => {});
  const getOpened = () =>
    (view.navigation.getCurrentRoute()?.params as { params?: { itinerary: ItineraryV2 } } | undefined)?.params
      ?.itinerary;
  return { ...view, store, getOpened };
}

const press = () => fireEvent.press(screen.getByRole('button', { name: /^Til Hamar/ }));
const settle = () => act(async () => {});

/** Holds the response back until `answer` is called. */
function holdAnswer() {
  let answer = (_response: Response) => {};
  const { requests } = fakeNetwork(
    () =>
      new Promise((resolve) => {
        answer = resolve;
      }),
  );
  return { requests, answer: (json: object) => act(async () => answer(jsonResponse(json))) };
}

test('two presses load the journey once and open its details once, with current times', async () => {
  const { requests, answer } = holdAnswer();
  const { store, navigation, getOpened } = await show();
  await press();
  await press();
  await answer({ itineraries: [late] });
  await settle();
  expect(requests.map(({ body }) => body)).toEqual([{ ids: ['i1'] }]);
  expect(navigation.getRootState()?.routes).toHaveLength(2);
  expect(getOpened()?.departure).toBe(late.departure);
  expect(store.get(bookmarkedItineraryAtom)?.departure).toBe(late.departure);
  // Earlier round trips and promotion codes are reset.
  expect([store.get(journeyStateAtom), store.get(promoCodeStateAtom)]).toEqual([singleTripNow, noPromoCode]);
});

test.each([
  ['alone, travels on their flex ticket', 1, 'selected-place'],
  ['with somebody, buys tickets for both', 2, 'not-selected-place'],
])('uses a flex ticket only for one traveller: somebody who goes %s', async (_name, count, type) => {
  fakeNetwork(() => jsonResponse({ itineraries: [late] }));
  const { store } = await show();
  const passengers = Array.from({ length: count }, (_, index) => ({ ...defaultAdultPassenger, id: `adult_0${index}` }));
  store.set(passengersTravelPlannerAtom, { compositionId: 'A', passengers, addons: [] });
  await press();
  await settle();
  expect(store.get(fromAtom).type).toBe(type); // a flex ticket is looked up for these places
});

test('removes the bookmark and says so if the planner no longer knows the journey', async () => {
  fakeNetwork(() => jsonResponse({ itineraries: [] }));
  const { store, getRouteName } = await show();
  await press();
  await settle();
  expect(getRouteName()).toBe('Home');
  expect(store.get(bottomSnackbarStateAtom)).toMatchObject({ text: expect.stringMatching(/^Reisen finnes ikke/) });
  expect(screen.queryByText('Til Hamar')).toBeNull();
});

test.each([
  ['an error', () => jsonResponse({}, 500)],
  ['an answer that says nothing', () => jsonResponse({ suggestions: [] })],
  ['no answer', () => new Promise<Response>(() => {})],
])('opens the stored journey after %s', async (_name, answer) => {
  fakeNetwork(answer);
  const { store, getOpened } = await show();
  await press();
  await act(() => jest.advanceTimersByTime(5000));
  await settle();
  expect(getOpened()?.departure).toBe(bookmark.departure);
  expect(store.get(bookmarkedItineraryAtom)?.departure).toBe(bookmark.departure);
});

test('a late answer doesn’t open the journey if the traveller has gone elsewhere', async () => {
  const { answer } = holdAnswer();
  const { navigation } = await show();
  await press();
  await act(() => navigation.navigate('TravelPlannerStack', { isOther: true }));
  await answer({ itineraries: [late] });
  await settle();
  expect(navigation.getCurrentRoute()?.params).toEqual({ isOther: true });
});

test('hides the journey half an hour after its arrival, even if the screen stays open', async () => {
  await show();
  jest.setSystemTime(new Date('2026-12-22T14:29:00+01:00'));
  await act(() => jest.advanceTimersByTime(30_000));
  expect(screen.getByText('Til Hamar')).toBeOnTheScreen();
  await act(() => jest.advanceTimersByTime(60_000));
  expect(screen.queryByText('Til Hamar')).toBeNull();
});

test('shows nothing if the feature is off', async () => {
  await show(false);
  expect(screen.queryByText('Til Hamar')).toBeNull();
});
