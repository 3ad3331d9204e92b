import AsyncStorage from '@react-native-async-storage/async-storage';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { AppState, type AppStateStatus } from 'react-native';
import { useCountAsOpenLayer } from '../../core/navigation/openLayers';
import { fakeNetwork, jsonResponse } from '../../testing/fakeNetwork';
import { renderWithApp } from '../../testing/renderWithApp';
import { SunsettingModal } from './SunsettingModal';

jest.mock('../../components/lazyPart', () => ({
  lazyPart: () => jest.requireActual('./SunsettingPrompt').SunsettingPrompt,
}));

const KEY = 'SunsettingAsyncStorage';
const OFFER = 'Tavo-appen kan oppdateres';
const DEMAND = 'Tavo-appen må oppdateres';

let setAppState: (state: AppStateStatus) => void;

beforeEach(async () => {
  await AsyncStorage.clear();
  jest.useFakeTimers({ now: new Date('2026-12-22T11:00:00+01:00'), doNotFake: ['setImmediate', 'nextTick'] });
  const listeners = new Set<(state: AppStateStatus) => void>();
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_type, listener) => {
    listeners.add(listener as never);
    return { remove: () => listeners.delete(listener as never) } as never;
  });
  AppState.currentState = 'active';
  setAppState = (state) => {
    AppState.currentState = state;
    for (const listener of listeners) listener(state);
  };
});
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

async function open(versionStatus: unknown) {
  const network = fakeNetwork(() => jsonResponse({ versionStatus }));
  await renderWithApp(<SunsettingModal />);
  await act(() => jest.advanceTimersByTimeAsync(50));
  return {
    comeBack: async (next: unknown) => {
      network.answer = () => jsonResponse({ versionStatus: next });
      await act(() => setAppState('background'));
      await act(() => setAppState('active'));
      await act(() => jest.advanceTimersByTimeAsync(50));
    },
  };
}

test.each([
  ['UPDATE_AVAILABLE', null, OFFER],
  ['UPDATE_AVAILABLE', ['2026-12-19T11:00:00+01:00', 'UPDATE_AVAILABLE'], OFFER],
  ['UPDATE_AVAILABLE', ['2026-12-19T11:00:01+01:00', 'UPDATE_AVAILABLE'], null],
  ['UPDATE_AVAILABLE', ['2026-12-22T10:59:00+01:00', 'UPDATE_REQUIRED'], OFFER],
  ['UPDATE_REQUIRED', ['2026-12-22T10:59:00+01:00', 'UPDATE_REQUIRED'], DEMAND],
  ['NO_UPDATE_AVAILABLE', null, null],
  ['SOMETHING_NEW', null, null],
])('with the status %s, last shown %s, shows: %s', async (status, last, expected) => {
  if (last) await AsyncStorage.setItem(KEY, JSON.stringify({ date: last[0], versionStatus: last[1] }));
  await open(status);
  if (expected) await screen.findByText(expected);
  for (const text of [OFFER, DEMAND]) if (text !== expected) expect(screen.queryByText(text)).toBeNull();
});

test('shows an optional update once a run, and a required one until no longer required', async () => {
  const { comeBack } = await open('UPDATE_AVAILABLE');
  await screen.findByText(OFFER);
  await act(() => jest.advanceTimersByTime(1000));
  await fireEvent.press(screen.getByTestId('backdrop'));
  await act(() => jest.advanceTimersByTime(1000));
  await waitFor(() => expect(screen.queryByText(OFFER)).toBeNull());
  await comeBack('UPDATE_AVAILABLE');
  expect(screen.queryByText(OFFER)).toBeNull();
  await comeBack('UPDATE_REQUIRED');
  await screen.findByText(DEMAND);
  await act(() => jest.advanceTimersByTime(1000));
  await fireEvent.press(screen.getByTestId('backdrop'));
  await comeBack('NO_UPDATE_AVAILABLE');
  await act(() => jest.advanceTimersByTime(1000));
  expect(screen.getByText(DEMAND)).toBeOnTheScreen();
  await comeBack('UPDATE_AVAILABLE');
  await act(() => jest.advanceTimersByTime(1000));
  expect(screen.queryByText(DEMAND)).toBeNull();
  expect(screen.getByText(OFFER)).toBeOnTheScreen();
});

function AppWithPayment({ isOpen }: { isOpen: boolean }) {
  useCountAsOpenLayer(isOpen, undefined);
  return <SunsettingModal />;
}

test('shows an optional update only after an open payment has been closed', async () => {
  fakeNetwork(() => jsonResponse({ versionStatus: 'UPDATE_AVAILABLE' }));
  const { rerender } = await renderWithApp(<AppWithPayment isOpen />);
  await act(() => jest.advanceTimersByTimeAsync(50));
  expect(screen.queryByText(OFFER)).toBeNull();
  await rerender(<AppWithPayment isOpen={false} />);
  await screen.findByText(OFFER);
});
