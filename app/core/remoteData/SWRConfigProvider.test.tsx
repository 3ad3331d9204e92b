import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Component, type ReactNode, Suspense } from 'react';
import { AppState, Text } from 'react-native';
import useSWR from 'swr';
import { SWRConfigProvider } from './SWRConfigProvider';
import { useForgetFailure } from './useForgetFailure';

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

/** The listeners that the app registered for the phone's state. */
const setAppState = async (next: string) => {
  const listeners = jest.mocked(AppState.addEventListener).mock.calls.map(([, listener]) => listener);
  await act(async () => {
    Object.assign(AppState, { currentState: next });
    for (const listener of listeners) listener(next as never);
    await new Promise((resolve) => setTimeout(resolve, 0));
  });
};

beforeEach(() => {
  jest.spyOn(AppState, 'addEventListener').mockReturnValue({ remove: () => {} } as never);
  jest.spyOn(console, 'error').mockImplementation(() => {});
});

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
