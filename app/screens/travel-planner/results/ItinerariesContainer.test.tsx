import { CommonActions, useIsFocused, useRoute } from '@react-navigation/native';
import { act, fireEvent, screen } from '@testing-library/react-native';
import type { createStore } from 'jotai';
import moment from 'moment-timezone';
import { useState } from 'react';
import { makeItineraries } from '../../../../tools/itineraries';
import { BottomSnackbar } from '../../../components/messages/BottomSnackbar';
import { retryFailedReads } from '../../../core/remoteData/failedReads';
import { permissions } from '../../../platform/permissions';
import { positionService } from '../../../platform/positionService';
import { PositionError } from '../../../platform/positionTypes';
import { fakeNetwork, jsonResponse, networkFailure } from '../../../testing/fakeNetwork';
import { toPlace } from '../../../testing/plannerService';
import { renderInStack } from '../../../testing/renderInStack';
import { ItineraryOfferProvider } from '../../../travel/offers/ItineraryOfferProvider';
import type { SelectablePlace } from '../../../travel/places/selectablePlace';
import type { DepartureSelection } from '../../../travel/search/departureSelection';
import { ItineraryProvider } from '../../../travel/search/itinerary-context/ItineraryProvider';
import { roundTripItinerarySelectionsAtom } from '../../../travel/search/roundTripItinerarySelectionsAtom';
import { journeyStateAtom } from '../../../travel/search/searchAtoms';
import type { SearchQuery } from '../../../travel/search/searchQuery';
import { noPromoCode } from '../../../travel/search-fields/promoCodeState';
import { ItinerariesContainer } from './ItinerariesContainer';

jest.mock('../../../platform/positionService', () => ({ positionService: {} }));

type Store = ReturnType<typeof createStore>;

const samples = makeItineraries(9);
const leaving = (...times: string[]) =>
  times.map((time, index) => ({ ...samples[index], departure: `2026-12-${time}:00+01:00` }));

const taxi: { answer: Response | Promise<Response> } = { answer: jsonResponse({}, 404) };

const planner = { isSilent: false } as { setIsOpen: (isOpen: boolean) => void; isSilent: boolean };

function Results() {
  const { searchQuery } = useRoute().params as { searchQuery: SearchQuery };
  const isFocused = useIsFocused();
  const [isOpen, setIsOpen] = useState(true);
  Object.assign(planner, { setIsOpen });
  return (
    <ItineraryOfferProvider>
      <ItineraryProvider>
        {isOpen && (
          <ItinerariesContainer searchQuery={searchQuery} isInFront={isFocused} onOpenSearchSettings={jest.fn()} />
        )}
        <BottomSnackbar />
      </ItineraryProvider>
    </ItineraryOfferProvider>
  );
}

/** Opens the results. Each search gets the next page; after the last one, the network fails. */
async function search(
  pages: object[][],
  searchTime: DepartureSelection = { type: 'departNow' },
  prepare?: (store: Store) => void,
  from: SelectablePlace = toPlace('OSL'),
) {
  const contexts: string[] = [];
  const newest: object[] = [];
  const starts: number[] = [];
  const network = fakeNetwork(({ url, body }) => {
    if (url.includes('/taxi/suggestion')) return taxi.answer;
    if (url.includes('/find-by-ids')) return jsonResponse({ itineraries: newest });
    const { searchContext, from: start } = body as { searchContext: string; from?: { latitude: number } };
    if (start) starts.push(start.latitude);
    if (!url.endsWith('/search') || searchContext.includes('NON_RIDE')) return jsonResponse({}, 404);
    contexts.push(searchContext.replace('FIND_JOURNEY_', ''));
    if (planner.isSilent) return new Promise<Response>(() => {});
    const suggestions = pages.shift();
    return suggestions ? jsonResponse({ suggestions }) : networkFailure();
  });
  const searchQuery = {
    from,
    to: toPlace('HAM'),
    searchTime,
    filterSelection: { includeModes: [] },
    promoCodeState: noPromoCode,
  };
  const { navigation } = await renderInStack({ Results, Details: () => null }, { searchQuery }, (store) => {
    store.set(journeyStateAtom, { type: 'SingleTrip', departureSearchTime: searchTime });
    prepare?.(store);
  });
  const settle = async () => {
    for (let turn = 0; turn < 5; turn += 1) await act(async () => network.settle());
  };
  await settle();
  return {
    contexts,
    pages,
    newest,
    starts,
    navigation,
    settle,
    open: async (isOpen: boolean) => {
      await act(async () => planner.setIsOpen(isOpen));
      await settle();
    },
    press: async (name: string) => {
      await fireEvent.press(screen.getByRole('button', { name }));
      await settle();
    },
  };
}
const cards = () => screen.getAllByRole('button', { name: /Reisetid/ });

beforeEach(() => {
  moment.tz.setDefault('Europe/Oslo');
  jest.useFakeTimers({ now: new Date('2026-12-22T22:50:00Z') });
  // The navigation library warns about the times in the route parameters.
  jest.spyOn(console, 'warn').mockImplementation();
});
afterEach(() => jest.useRealTimers());

test('before midnight, says that nothing leaves today and lists tomorrow’s journeys', async () => {
  await search([leaving('23T00:10', '23T00:40', '23T01:10')]);
  expect(screen.getAllByRole('header').map(({ props }) => props.children)).toEqual(['I dag', 'I morgen']);
  expect(screen.getByText(/ingen flere avganger denne dagen/)).toBeOnTheScreen();
  expect(screen.getAllByRole('button', { name: 'Tidligere' })).toHaveLength(1);
  expect(cards()).toHaveLength(3);
  await act(() => jest.advanceTimersByTimeAsync(11 * 60_000));
  expect(screen.getAllByRole('header').map(({ props }) => props.children)).toEqual(['I dag']);
});

test('when arriving by a time, says that no departure of that day arrives in time', async () => {
  const datetime = moment('2026-12-23T08:00:00+01:00');
  await search([leaving('22T23:58', '22T23:55', '22T23:52')], { type: 'arriveBefore', datetime });
  expect(screen.getAllByRole('header').map(({ props }) => props.children)).toEqual(['I morgen', 'I dag']);
  expect(screen.getByText('Ingen avganger denne dagen er framme i tide.')).toBeOnTheScreen();
});

test('doesn’t say that nothing leaves today if the list was left open over midnight', async () => {
  await search([leaving('22T23:52', '22T23:55', '22T23:58')]);
  await act(() => jest.advanceTimersByTimeAsync(11 * 60_000));
  expect(screen.getAllByRole('header').map(({ props }) => props.children)).toEqual(['I går']);
  expect(screen.queryByText(/ingen flere avganger/)).toBeNull();
});

test('keeps a place for the taxi above night journeys while the taxi is loading', async () => {
  jest.setSystemTime(new Date('2026-12-22T23:50:00Z'));
  const answer = Promise.withResolvers<Response>();
  taxi.answer = answer.promise;
  const { settle } = await search([leaving('23T03:30', '23T04:10', '23T05:10')]);
  const name = /Det er lenge til neste avgang/;
  expect(screen.queryByRole('button', { name })).toBeNull();
  expect(screen.getByText(name, { includeHiddenElements: true })).toBeOnTheScreen();
  answer.resolve(jsonResponse({ showTaxiPitch: true }));
  await settle();
  expect(screen.getByRole('button', { name })).toBeEnabled();
});

test('on return to the app, repeats a failed search and replaces old departures', async () => {
  const { pages, settle } = await search([]);
  const comeBack = async () => {
    await act(async () => retryFailedReads());
    await settle();
  };
  pages.push(leaving('22T23:55', '23T00:10', '23T00:40'), leaving('23T00:10', '23T00:40', '23T01:10', '23T01:40'));
  await comeBack();
  expect(cards()).toHaveLength(3);
  await comeBack();
  expect(cards()).toHaveLength(3);
  await act(() => jest.advanceTimersByTimeAsync(11 * 60_000));
  await comeBack();
  expect(cards()).toHaveLength(4);
});

test('on return without a network, keeps the list and updates the departures later', async () => {
  const { pages, settle } = await search([leaving('22T23:55', '23T00:10', '23T00:40')]);
  const comeBack = async () => {
    await act(async () => retryFailedReads());
    await settle();
  };
  await act(() => jest.advanceTimersByTimeAsync(11 * 60_000));
  await comeBack();
  expect(cards()).toHaveLength(3);
  pages.push(leaving('23T00:10', '23T00:40', '23T01:10', '23T01:40'));
  await act(() => jest.advanceTimersByTimeAsync(10_000));
  await comeBack();
  expect(cards()).toHaveLength(4);
});

test('a late failure of an earlier search doesn’t mark a newer list as old', async () => {
  const { pages, settle, navigation } = await search([leaving('22T23:55', '23T00:10', '23T00:40')]);
  await act(() => jest.advanceTimersByTimeAsync(11 * 60_000));
  planner.isSilent = true;
  await act(async () => retryFailedReads());
  await settle();
  await act(() => jest.advanceTimersByTimeAsync(2000));
  planner.isSilent = false;
  pages.push(leaving('22T23:58', '23T00:10', '23T00:40'), leaving('23T00:10', '23T00:40', '23T01:10', '23T01:40'));
  const params = navigation.getCurrentRoute()?.params as { searchQuery: SearchQuery } | undefined;
  const other = { ...params?.searchQuery, to: toPlace('SKI') };
  await act(async () => navigation.dispatch(CommonActions.setParams({ searchQuery: other })));
  await settle();
  expect(cards()).toHaveLength(3);
  await act(() => jest.advanceTimersByTimeAsync(10_000));
  await act(async () => retryFailedReads());
  await settle();
  expect(cards()).toHaveLength(3);
});

test('updates the departures on return from a journey that was left open', async () => {
  const { pages, settle, navigation } = await search([leaving('22T23:55', '23T00:10', '23T00:40')]);
  await act(async () => navigation.navigate('Details'));
  await act(() => jest.advanceTimersByTimeAsync(60 * 60_000));
  await act(async () => retryFailedReads());
  pages.push(leaving('23T01:10', '23T01:40', '23T02:10', '23T02:40'));
  await act(async () => navigation.goBack());
  await settle();
  expect(cards()).toHaveLength(4);
});

test('updates the journeys for a chosen time in place, without a new search', async () => {
  const searchTime = { type: 'departAfter', datetime: moment('2026-12-23T07:00') } as const;
  const found = leaving('23T07:10', '23T07:40', '23T08:10');
  const { contexts, newest, settle } = await search([found], searchTime);
  newest.push({ ...found[1], departure: '2026-12-23T07:52:00+01:00' }, { id: 'odd' });
  await act(() => jest.advanceTimersByTimeAsync(40_000));
  await act(async () => retryFailedReads());
  await settle();
  const times = cards().map(({ props }) => /kl\.\s(\S+)/.exec(props.accessibilityLabel)?.[1]);
  expect(times).toEqual(['07:10', '07:52', '08:10']);
  expect(contexts).toEqual(['INITIAL']);
});

test('loads more journeys for a short list until nothing new arrives', async () => {
  const { contexts } = await search([leaving('22T23:55'), leaving('22T23:55', '23T00:10'), leaving('23T00:10')]);
  expect(contexts).toEqual(['INITIAL', 'SCROLL_LATER', 'SCROLL_LATER']);
  expect(cards()).toHaveLength(2);
  expect(screen.getByText('Vi får ikke vist senere avganger nå.')).toBeOnTheScreen();
  expect(screen.getByRole('button', { name: 'Tidligere' })).toBeDisabled();
});

test('keeps the list if no earlier journeys can be loaded, and offers a new search', async () => {
  const { contexts, pages, press } = await search([leaving('22T23:55', '23T00:10', '23T00:40')]);
  await press('Tidligere');
  expect(screen.getByText('Vi får ikke vist tidligere avganger nå.')).toBeOnTheScreen();
  expect(cards()).toHaveLength(3);
  pages.push(leaving('22T23:55', '23T00:10', '23T00:40', '23T01:10'));
  await press('Søk på nytt');
  expect(contexts).toEqual(['INITIAL', 'EARLIER', 'INITIAL']);
  expect(cards()).toHaveLength(4);
});

test.each([
  ['when the way out arrives', '23T08:00', 0],
  ['later', '23T12:00', 1],
])('offers no return journeys before the outbound arrival: searched from %s', async (_, time, buttons) => {
  const returnSearchTime = { type: 'departAfter', datetime: moment(`2026-12-${time}`) } as const;
  const arrival = '2026-12-23T07:59:00+01:00';
  await search([leaving('23T12:10', '23T12:40', '23T13:10')], returnSearchTime, (store) => {
    store.set(journeyStateAtom, { type: 'RoundTrip', departureSearchTime: { type: 'departNow' }, returnSearchTime });
    store.set(roundTripItinerarySelectionsAtom, {
      selectedOutbound: { itinerary: { ...samples[0], arrival } as never },
    });
  });
  expect(screen.queryAllByRole('button', { name: 'Tidligere' })).toHaveLength(buttons);
});

test('when arriving by a time, loads later journeys at the top and earlier ones at the bottom', async () => {
  const searchTime = { type: 'arriveBefore', datetime: moment('2026-12-23T08:00') } as const;
  const { press } = await search([leaving('23T07:00', '23T06:00', '23T05:00')], searchTime);
  expect(screen.getByRole('button', { name: 'Senere ankomst' })).toBeEnabled();
  await press('Vis flere avganger');
  expect(screen.getByText('Vi får ikke vist tidligere avganger nå.')).toBeOnTheScreen();
});

test.each<[string, (press: (name: string) => Promise<void>) => Promise<void>]>([
  ['another try', (press) => press('Prøv igjen')],
  ['the way back from the phone’s settings', () => act(async () => retryFailedReads())],
  ['its arrival some seconds later', () => act(() => jest.advanceTimersByTimeAsync(10_000))],
])('if the phone’s position is unknown at first, finds the journeys after %s', async (_, tryAgain) => {
  permissions.checkLocation = async () => 'granted';
  positionService.watch = (_settings, _onFix, onError) => {
    Promise.resolve().then(() => onError(new PositionError('TIMEOUT', '')));
    return () => {};
  };
  const myPosition = { type: 'current-position' } as const;
  const found = leaving('22T23:55', '23T00:10', '23T00:40');
  const { press, settle } = await search([found], undefined, undefined, myPosition);
  expect(screen.getByText(/^Vi finner ikke posisjonen din. Vi leter videre/)).toBeOnTheScreen();
  positionService.watch = (_settings, onFix) => {
    Promise.resolve().then(() => onFix({ coords: { latitude: 59.9, longitude: 10.7 } }));
    return () => {};
  };
  await tryAgain(press);
  await settle();
  expect(cards()).toHaveLength(3);
});

test('on return to the app in another town, searches from the new position', async () => {
  let latitude = 59;
  positionService.watch = (_settings, onFix) => {
    Promise.resolve().then(() => onFix({ coords: { latitude, longitude: 10.7 } }));
    return () => {};
  };
  const found = leaving('23T07:10', '23T07:40', '23T08:10');
  const searchTime = { type: 'departAfter', datetime: moment('2026-12-23T07:00') } as const;
  const { pages, starts, settle } = await search([found], searchTime, undefined, { type: 'current-position' });
  expect(starts).toEqual([59, 59]);
  latitude = 63;
  pages.push(found);
  await act(() => jest.advanceTimersByTimeAsync(60 * 60_000));
  await act(async () => retryFailedReads());
  await settle();
  expect(starts).toEqual([59, 59, 63, 63]);
});

test('searches again on each visit', async () => {
  const { contexts, pages, open } = await search([leaving('22T23:55', '23T00:10', '23T00:40')]);
  await open(false);
  pages.push(leaving('23T00:40', '23T01:10', '23T01:40', '23T02:10'));
  await open(true);
  expect(contexts).toEqual(['INITIAL', 'INITIAL']);
  expect(cards()).toHaveLength(4);
});

test('repeats a failed search on request', async () => {
  const { pages, press } = await search([]);
  expect(screen.getByText(/Vi fikk ikke tak i reiseforslagene/)).toBeOnTheScreen();
  pages.push(leaving('22T23:55', '23T00:10', '23T00:40'));
  await press('Prøv igjen');
  expect(cards()).toHaveLength(3);
});
