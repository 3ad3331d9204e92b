import { act, fireEvent, screen } from '@testing-library/react-native';
import { useStore } from 'jotai';
import moment from 'moment-timezone';
import { useDisclosure } from '../../../../components/dialogs/useDisclosure';
import { MainAppRoute } from '../../../../core/navigation/routes/MainAppRoute';
import { userIdAtom } from '../../../../core/session/userIdAtom';
import { AppRegion } from '../../../../core/texts/AppRegion';
import { appRegionAtom } from '../../../../core/texts/appRegionState';
import { recordedAnalytics } from '../../../../platform/analytics';
import { fakeNetwork, jsonResponse } from '../../../../testing/fakeNetwork';
import { toFlexTicket, toSwedishStop } from '../../../../testing/flexTickets';
import { renderInStack } from '../../../../testing/renderInStack';
import { type JourneyState, JourneyType, singleTripNow } from '../../../../travel/search/journeyState';
import { roundTripItinerarySelectionsAtom } from '../../../../travel/search/roundTripItinerarySelectionsAtom';
import {
  fromAtom,
  journeyStateAtom,
  modesSelector,
  promoCodeStateAtom,
  toAtom,
} from '../../../../travel/search/searchAtoms';
import { noPromoCode } from '../../../../travel/search-fields/promoCodeState';
import { changeDeparture } from './DepartureSelectionInput';
import { SearchSettingsModal } from './SearchSettingsModal';
import { useSearchSettings } from './useSearchSettings';

beforeEach(() => {
  jest.useFakeTimers();
  recordedAnalytics.splice(0);
});
afterEach(() => jest.useRealTimers());

const press = (name: string | RegExp) => fireEvent.press(screen.getByLabelText(name));

const opened = {} as { store: ReturnType<typeof useStore>; reopen: () => void };

function Search() {
  const drawer = useDisclosure(true);
  Object.assign(opened, { store: useStore(), reopen: drawer.onOpen });
  return <SearchSettingsModal {...drawer} isAutoOpened />;
}

async function openSettings() {
  const { navigation } = await renderInStack({ Search, [MainAppRoute.PASSENGER_SELECTOR_STACK]: () => null });
  const { store } = opened;
  return {
    navigation,
    store,
    reopen: () => act(async () => opened.reopen()),
    getSearch: () => [store.get(journeyStateAtom), store.get(modesSelector), store.get(promoCodeStateAtom)],
  };
}

test('changes the search only on confirmation, and only where something is new', async () => {
  const { getSearch, reopen } = await openSettings();
  const before = getSearch();
  // Switching twice is no change.
  await press(/^Én vei eller Tur-retur/);
  await press(/^Én vei eller Tur-retur/);
  await press('Bekreft filtervalg');
  expect(getSearch().every((value, index) => value === before[index])).toBe(true);
  expect(recordedAnalytics).toEqual([]);

  await reopen();
  await press(/^Én vei eller Tur-retur/);
  await fireEvent.press(screen.getByRole('checkbox', { name: /Tog/ }));
  await fireEvent.press(screen.getByText('Legg til kampanjekode'));
  await fireEvent.changeText(screen.getByLabelText('Legg til kampanjekode'), ' AB 12\n');
  await fireEvent.press(screen.getByText('Bruk kode'));
  expect(getSearch()).toEqual(before);
  await press('Bekreft filtervalg');
  const now = { type: 'departNow' };
  expect(getSearch()).toEqual([
    { type: 'RoundTrip', departureSearchTime: now, returnSearchTime: now },
    ['TRAIN'],
    { type: 'Applied', promoCode: 'AB12' },
  ]);
  expect(recordedAnalytics.map(({ name, value }) => [name, value])).toEqual([
    ['TP_SETTINGS_DEPARTURE_CHANGED', { wasAutoOpened: false }],
    ['TP_SETTINGS_MODALITIES_CHANGED', { wasAutoOpened: false }],
  ]);
});

test('forgets choices that were dismissed', async () => {
  const { getSearch, reopen } = await openSettings();
  const before = getSearch();
  await press(/^Én vei eller Tur-retur/);
  await fireEvent.press(screen.getByRole('checkbox', { name: /Tog/ }));
  await press('Lukk skuff');
  await reopen();
  expect(screen.getByRole('checkbox', { name: /Tog/ })).not.toBeChecked();
  await press('Bekreft filtervalg');
  expect(getSearch()).toEqual(before);
});

test('ignores a code that was typed but not applied', async () => {
  const { store } = await openSettings();
  await fireEvent.press(screen.getByText('Legg til kampanjekode'));
  await fireEvent.changeText(screen.getByLabelText('Legg til kampanjekode'), 'AB12');
  await press('Bekreft filtervalg');
  expect(store.get(promoCodeStateAtom)).toEqual(noPromoCode);
});

test('keeps the other choices while the passengers are being selected', async () => {
  const { navigation, store } = await openSettings();
  await press(/^Én vei eller Tur-retur/);
  await fireEvent.press(screen.getByText('1 voksen'));
  expect(navigation.getCurrentRoute()?.name).toBe(MainAppRoute.PASSENGER_SELECTOR_STACK);
  await act(async () => navigation.goBack());
  await press('Bekreft filtervalg');
  expect(store.get(journeyStateAtom).type).toBe(JourneyType.RoundTrip);
  expect(recordedAnalytics.map(({ value }) => value)).toEqual([{ wasAutoOpened: true }]);
});

test('in Sweden, offers no round trips, but payment with a flex ticket', async () => {
  fakeNetwork(() => jsonResponse([toFlexTicket()]));
  const { store, reopen } = await openSettings();
  await act(async () => {
    store.set(appRegionAtom, AppRegion.Sweden);
    store.set(modesSelector, ['TRAIN']);
    store.set(userIdAtom, '7');
    store.set(fromAtom, toSwedishStop('Stockholm C', '74STH'));
    store.set(toAtom, toSwedishStop('Uppsala C', '74UPP'));
  });
  await act(() => jest.advanceTimersByTimeAsync(100));
  expect(screen.queryByLabelText(/Tur-retur/)).toBeNull();
  expect(screen.getByRole('radio', { name: 'Flexbillett 10 - Voksen' })).toBeChecked();
  await fireEvent.press(screen.getByRole('radio', { name: 'Vanlig betaling' }));
  expect(screen.getByRole('radio', { name: 'Vanlig betaling' })).toBeChecked();
  expect(store.get(modesSelector)).toEqual([]);

  await fireEvent.press(screen.getByRole('checkbox', { name: /Tog/ }));
  await press('Bekreft filtervalg');
  await act(() => jest.advanceTimersByTimeAsync(1000));
  await reopen();
  expect(store.get(modesSelector)).toEqual(['TRAIN']);
  await act(async () => store.set(toAtom, toSwedishStop('Knivsta', '74KNI')));
  await act(() => jest.advanceTimersByTimeAsync(1000));
  expect(screen.getByRole('radio', { name: 'Vanlig betaling' })).toBeChecked();
  expect(store.get(modesSelector)).toEqual(['TRAIN']);
});

const at = (time: string) => ({ type: 'departAfter', datetime: moment(`2026-12-${time}`) }) as const;
const roundTrip: JourneyState = {
  type: 'RoundTrip',
  departureSearchTime: at('22T10:00'),
  returnSearchTime: at('23T08:00'),
};

test.each([
  ['a single trip', singleTripNow, 'outward', at('24T09:00'), [at('24T09:00')]],
  ['out, still before the way back', roundTrip, 'outward', at('23T07:00'), [at('23T07:00'), at('23T08:00')]],
  ['out, past the way back', roundTrip, 'outward', at('24T09:00'), [at('24T09:00'), at('24T09:00')]],
  ['back', roundTrip, 'return', at('25T09:00'), [at('22T10:00'), at('25T09:00')]],
  ['back, before the way out', roundTrip, 'return', at('21T09:00'), [at('22T10:00'), at('22T10:00')]],
] as const)('changes the time of a journey: %s', (_name, state, direction, selection, expected) => {
  const { departureSearchTime, ...rest } = changeDeparture(state, direction, selection);
  const times = [departureSearchTime, ...('returnSearchTime' in rest ? [rest.returnSearchTime] : [])];
  expect(JSON.stringify(times)).toBe(JSON.stringify(expected));
});

const current = {} as { settings: ReturnType<typeof useSearchSettings>; store: ReturnType<typeof useStore> };

function Settings() {
  Object.assign(current, { settings: useSearchSettings(false, true, () => {}), store: useStore() });
  return null;
}

test('forgets the chosen outbound journey only if its time has changed', async () => {
  const selections = { selectedOutbound: { itinerary: {} as never } };
  await renderInStack({ Settings }, undefined, (store) => {
    store.set(journeyStateAtom, roundTrip);
    store.set(roundTripItinerarySelectionsAtom, selections);
  });
  const confirm = async (departureSearchTime: typeof roundTrip.departureSearchTime) => {
    await act(async () => current.settings.setJourneyState({ ...roundTrip, departureSearchTime }));
    await act(async () => current.settings.handleConfirmSettings());
    return current.store.get(roundTripItinerarySelectionsAtom);
  };
  expect(await confirm(at('22T10:00'))).toEqual(selections);
  expect(await confirm(at('22T11:00'))).toEqual({});
});
