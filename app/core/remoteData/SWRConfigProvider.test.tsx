import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'jotai';
import { Component, type ReactNode, Suspense } from 'react';
import { AppState, Text } from 'react-native';
import useSWR from 'swr';
import { fakeNetwork, jsonResponse } from '../../testing/fakeNetwork';
import { settle } from '../../testing/settle';
import { baseFetch } from '../http/baseFetch';
import {
  clearLoginState,
  followLogin,
  getShownProfile,
  markLoginOutdated,
  setUserProfileState,
} from '../session/loginState';
import type { UserProfile } from '../session/UserProfile';
import { userIdAtom, useUserId, withholdUserIdAtom } from '../session/userIdAtom';
import { appStore } from '../state/appStore';
import { useRetry } from './failedReads';
import { SWRConfigProvider } from './SWRConfigProvider';
import { useFetchRequest } from './useFetchRequest';
import { useForgetFailure } from './useForgetFailure';
import { useScreenData } from './useScreenData';

class Boundary extends Component<{ children: ReactNode; forget: () => void }, { hasFailed: boolean }> {
  override state = { hasFailed: false };
  static getDerivedStateFromError = () => ({ hasFailed: true });
  override render() {
    const tryAgain = () => {
      this.props.forget();
      this.setState({ hasFailed: false });
    };
    return this.state.hasFailed ? <Text onPress={tryAgain}>Try again</Text> : this.props.children;
  }
}

function Reader({ load }: { load: () => Promise<string> }) {
  return <Text>{useSWR('key', load, { shouldRetryOnError: false, dedupingInterval: 0, loadingTimeout: 0 }).data}</Text>;
}

function Screen({ load }: { load: () => Promise<string> }) {
  const forgetFailure = useForgetFailure();
  return (
    <Boundary forget={() => forgetFailure('key')}>
      <Suspense fallback={<Text>Waiting</Text>}>
        <Reader load={load} />
      </Suspense>
    </Boundary>
  );
}

const show = (load: () => Promise<string>) =>
  render(
    <SWRConfigProvider>
      <Screen load={load} />
    </SWRConfigProvider>,
  );

const OnlySignedIn = (props: Parameters<typeof Screen>[0]) => (useUserId() ? <Screen {...props} /> : null);

/** The listeners that the app registered for the phone's state. */
const setAppState = async (next: string) => {
  const listeners = jest.mocked(AppState.addEventListener).mock.calls.map(([, listener]) => listener);
  await act(async () => {
    Object.assign(AppState, { currentState: next });
    for (const listener of listeners) listener(next as never);
    await settle();
  });
};

beforeEach(() => {
  jest.spyOn(AppState, 'addEventListener').mockReturnValue({ remove: () => {} } as never);
  jest.spyOn(console, 'error').mockImplementation(() => {});
});
afterEach(() => jest.restoreAllMocks());

test('a failed read can be tried again', async () => {
  const load = jest.fn().mockRejectedValueOnce(new Error('down')).mockResolvedValue('Data');
  await show(load);
  await fireEvent.press(await screen.findByText('Try again'));
  expect(await screen.findByText('Data')).toBeOnTheScreen();
  expect(load).toHaveBeenCalledTimes(2);
});

test('reloads at each return to the foreground, and only then', async () => {
  const load = jest.fn().mockResolvedValue('Data');
  await show(load);
  await screen.findByText('Data');
  expect(load).toHaveBeenCalledTimes(1);
  for (const state of ['unknown', 'active']) await setAppState(state);
  expect(load).toHaveBeenCalledTimes(1);
  for (const state of ['inactive', 'active', 'background', 'active']) await setAppState(state);
  expect(load).toHaveBeenCalledTimes(3);
});

const search = () => baseFetch('http://localhost/search', { method: 'POST' });

function Searches() {
  const [once, load] = useFetchRequest(search);
  useRetry(once.type === 'error', load);
  const [fresh] = useScreenData(search);
  return <Text>{`${once.type}, ${fresh.type}`}</Text>;
}

test('repeats requests that a locked phone cut off, even if they fail after the return', async () => {
  const cuts: (() => void)[] = [];
  const network = fakeNetwork(
    () => new Promise((_, reject) => cuts.push(() => reject(new Error('The network connection was lost.')))),
  );
  await render(
    <SWRConfigProvider>
      <Searches />
    </SWRConfigProvider>,
  );
  await act(settle);
  expect(cuts).toHaveLength(2);
  await setAppState('background');
  const now = Date.now();
  jest.spyOn(Date, 'now').mockReturnValue(now + 30_000);
  await setAppState('active');
  network.answer = () => jsonResponse({});
  await act(async () => {
    for (const cut of cuts) cut();
    await settle();
  });
  expect(await screen.findByText('success, success')).toBeOnTheScreen();
});

test('shows the next traveller no data fetched for the last one, not even late answers', async () => {
  const answers: ((data: string) => void)[] = [];
  const load = jest.fn(() => new Promise<string>((resolve) => answers.push(resolve)));
  const signIn = (userId: string | null) => act(async () => appStore.set(userIdAtom, userId));
  const answer = (index: number, data: string) => act(async () => answers[index]?.(data));
  await signIn('1');
  await render(
    <Provider store={appStore}>
      <SWRConfigProvider>
        <OnlySignedIn load={load} />
      </SWRConfigProvider>
    </Provider>,
  );
  await answer(0, 'First');
  await screen.findByText('First');
  await setAppState('background');
  await setAppState('active');
  expect(load).toHaveBeenCalledTimes(2);
  await signIn(null);
  await signIn('2');
  await screen.findByText('Waiting');
  await answer(1, 'First, late');
  await screen.findByText('Waiting');
  await answer(2, 'Second');
  await screen.findByText('Second');
  await signIn(null);
});

test('loads data again when a new login replaces an old one', async () => {
  const load = jest.fn().mockResolvedValueOnce('Refused').mockResolvedValue('Data');
  const stop = followLogin();
  const profile = { userId: '1' } as UserProfile;
  await setUserProfileState(profile);
  markLoginOutdated(getShownProfile() as UserProfile);
  await render(
    <Provider store={appStore}>
      <SWRConfigProvider>
        <OnlySignedIn load={load} />
      </SWRConfigProvider>
    </Provider>,
  );
  await screen.findByText('Refused');
  await act(async () => appStore.set(withholdUserIdAtom));
  await act(() => setUserProfileState(profile));
  await screen.findByText('Data');
  await act(clearLoginState);
  stop();
});
