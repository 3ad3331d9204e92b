import { act, renderHook } from '@testing-library/react-native';
import { Provider } from 'jotai';
import { RESET } from 'jotai/utils';
import moment from 'moment-timezone';
import type { ReactNode } from 'react';
import { appStore } from '../../../core/state/appStore';
import { fakeNetwork, jsonResponse, type SentRequest } from '../../../testing/fakeNetwork';
import { answerPlanner, toPlace } from '../../../testing/plannerService';
import type { ItineraryV2 } from '../../itineraries/itineraryV2';
import { noPromoCode } from '../../search-fields/promoCodeState';
import { roundTripItinerarySelectionsAtom } from '../roundTripItinerarySelectionsAtom';
import { journeyStateAtom, searchQueryState } from '../searchAtoms';
import type { SearchQuery } from '../searchQuery';
import { ItineraryProvider } from './ItineraryProvider';
import { isSameQuery, isSuccessItinerariesState } from './itineraryReducer';
import { useItineraries } from './useItineraries';

const at = (time: string) => moment(`2026-12-22T${time}:00+01:00`);
const toQuery = (from: string, to: string, searchTime: SearchQuery['searchTime']): SearchQuery => ({
  from: toPlace(from),
  to: toPlace(to),
  searchTime,
  filterSelection: { includeModes: ['TRAIN', 'WALK'] },
  promoCodeState: noPromoCode,
});
const now = { type: 'departNow' } as const;
const morning = toQuery('DRM', 'HAM', { type: 'departAfter', datetime: at('08:00') });

const wrapper = ({ children }: { children: ReactNode }) => (
  <Provider store={appStore}>
    <ItineraryProvider>{children}</ItineraryProvider>
  </Provider>
);
async function startPlanner() {
  const { result } = await renderHook(useItineraries, { wrapper });
  const days = () => {
    const { itineraryState: state } = result.current;
    return isSuccessItinerariesState(state) ? state.itineraries.map(({ departure }) => departure) : [];
  };
  return { planner: () => result.current, days, departures: () => days().map((time) => time.slice(11, 16)) };
}

test('finds journeys and loads earlier and later ones without duplicates', async () => {
  const network = fakeNetwork(answerPlanner);
  const { planner, departures } = await startPlanner();
  await act(async () => planner().fetchInitialItineraries(morning));
  expect(departures()).toEqual(['08:12', '09:12', '09:46', '10:12', '11:21']);
  expect(network.requests[0]?.body).toMatchObject({ filter: { includeModes: ['TRAIN'] }, arriveBy: false });

  await act(async () => planner().fetchLaterItineraries(morning));
  expect(departures().slice(0, 5)).toEqual(['08:12', '09:12', '09:46', '10:12', '11:21']);
  expect(departures().length).toBeGreaterThan(6);
  expect(new Set(departures()).size).toBe(departures().length);

  await act(async () => planner().fetchEarlierItineraries(morning));
  expect(departures().slice(0, 2)).toEqual(['07:12', '08:12']);
});

test.each([
  ['fetchEarlierItineraries', 'departAfter', '08:00', ['07:12', '08:00', '08:12']],
  ['fetchLaterItineraries', 'arriveBefore', '16:00', ['08:12', '08:00', '07:12']],
] as const)('a walk of several hours hides no rides from %s (%s)', async (fetch, type, time, expected) => {
  fakeNetwork(async (request) => {
    const answer = await (await answerPlanner(request)).json();
    const [{ legs, ...first }] = answer.suggestions;
    const walk = { ...legs[0], mode: 'WALK', distanceInMetres: 40_000 };
    const times = { departure: '2026-12-22T08:00:00+01:00', arrival: '2026-12-22T16:00:00+01:00' };
    const onFoot = { ...first, ...times, id: 'walk', legs: [walk] };
    const suggestions = type === 'departAfter' ? [onFoot, ...answer.suggestions] : [...answer.suggestions, onFoot];
    return jsonResponse({ ...answer, suggestions });
  });
  const query = toQuery('DRM', 'HAM', { type, datetime: at(time) });
  const { planner, departures } = await startPlanner();
  await act(async () => planner().fetchInitialItineraries(query));
  await act(async () => planner()[fetch](query));
  const place = departures().indexOf('08:00');
  expect(departures().slice(place - 1, place + 2)).toEqual(expected);
});

test('a very slow first ride hides no earlier rides', async () => {
  const network = fakeNetwork(async (request) => {
    const {
      suggestions: [first, ...others],
      ...answer
    } = await (await answerPlanner(request)).json();
    return jsonResponse({ ...answer, suggestions: [{ ...first, arrival: at('20:00').format() }, ...others] });
  });
  const { planner, departures } = await startPlanner();
  await act(async () => planner().fetchInitialItineraries(morning));
  network.answer = answerPlanner;
  await act(async () => planner().fetchEarlierItineraries(morning));
  expect(departures().slice(0, 2)).toEqual(['07:12', '08:12']);
});

test.each(['departAfter', 'arriveBefore'] as const)(
  'asks only once if there are no earlier journeys: %s',
  async (type) => {
    const network = fakeNetwork(answerPlanner);
    const query = toQuery('DRM', 'HAM', { type, datetime: at('12:05') });
    const { planner } = await startPlanner();
    await act(async () => planner().fetchInitialItineraries(query));
    const { length } = network.requests;
    network.answer = () => jsonResponse({ suggestions: [] });
    await act(async () => planner().fetchEarlierItineraries(query));
    expect(planner().itineraryState.type).toBe('fetching-earlier-error');
    expect(network.requests).toHaveLength(length + 1);
  },
);

test('lists the latest journey first when searching by arrival, and pages back in time', async () => {
  fakeNetwork(answerPlanner);
  const query = toQuery('DRM', 'HAM', { type: 'arriveBefore', datetime: at('12:05') });
  const { planner, days } = await startPlanner();
  await act(async () => planner().fetchInitialItineraries(query));
  const first = days();
  await act(async () => planner().fetchLaterItineraries(query));
  expect(days().length).toBeGreaterThan(first.length);
  expect(days()).toEqual([...days()].sort().reverse());
});

test('shows only the answer to the newest search', async () => {
  const answers: (() => void)[] = [];
  const hold = (request: SentRequest) =>
    new Promise<Response>((resolve) => answers.push(() => resolve(answerPlanner(request))));
  fakeNetwork(hold);
  const { planner, departures } = await startPlanner();
  await act(async () => void planner().fetchInitialItineraries(morning));
  const evening = toQuery('DRM', 'HAM', { type: 'departAfter', datetime: at('18:00') });
  await act(async () => void planner().fetchInitialItineraries(evening));
  await act(async () => answers[1]?.());
  await act(async () => answers[0]?.());
  expect(departures()[0]).toBe('18:12');
});

test('a failed page keeps the list and stops paging until a refresh', async () => {
  const network = fakeNetwork(answerPlanner);
  const { planner, departures } = await startPlanner();
  await act(async () => planner().fetchInitialItineraries(morning));
  network.answer = () => jsonResponse({}, 500);
  await act(async () => planner().fetchLaterItineraries(morning));
  expect([planner().itineraryState.type, departures().length]).toEqual(['fetching-later-error', 5]);
  const sent = network.requests.length;
  await act(async () => planner().fetchEarlierItineraries(morning));
  expect(network.requests).toHaveLength(sent);

  await act(async () => planner().fetchInitialItineraries(morning, true));
  expect(planner().itineraryState.type).toBe('initial-error');
  network.answer = answerPlanner;
  await act(async () => planner().fetchInitialItineraries(morning, true));
  expect(planner().itineraryState.type).toBe('has-itineraries');
  await act(async () => planner().resetItineraries());
  expect(planner().itineraryState.type).toBe('not-asked');
});

test('shows no return journeys that leave before the outbound journey arrives', async () => {
  const itinerary = { arrival: at('09:46').format() } as ItineraryV2;
  appStore.set(journeyStateAtom, { type: 'RoundTrip', departureSearchTime: now, returnSearchTime: now });
  appStore.set(roundTripItinerarySelectionsAtom, { selectedOutbound: { itinerary } });
  fakeNetwork(answerPlanner);
  const { planner, departures } = await startPlanner();
  await act(async () => planner().fetchInitialItineraries(morning));
  expect(departures()).toEqual(['09:46', '10:12', '11:21']);
  await act(async () => planner().fetchEarlierItineraries(morning));
  expect(departures()).toEqual(['09:46', '10:12', '11:21']);
  appStore.set(searchQueryState, RESET);
});

test('reports an error if a page has no new journeys', async () => {
  const network = fakeNetwork(answerPlanner);
  const { planner } = await startPlanner();
  await act(async () => planner().fetchInitialItineraries(morning));
  const first = await answerPlanner(network.requests[0] as SentRequest);
  network.answer = () => first;
  await act(async () => planner().fetchLaterItineraries(morning));
  expect(planner().itineraryState.type).toBe('fetching-later-error');
});

test('isSameQuery treats two searches for now as the same, but not other times or places', () => {
  const now = toQuery('OSL', 'BRG', { type: 'departNow' });
  const same = { ...now, searchTime: { type: 'departNow', datetime: at('09:00') } } as SearchQuery;
  expect(isSameQuery({ searchQuery: now }, same)).toBe(true);
  expect(isSameQuery({ searchQuery: now }, { ...now, from: toPlace('DRM') })).toBe(false);
  const copy = { ...morning, searchTime: { type: 'departAfter', datetime: at('08:00') } } as const;
  expect(isSameQuery({ searchQuery: morning }, copy)).toBe(true);
  expect(isSameQuery({ searchQuery: morning }, now)).toBe(false);
});
