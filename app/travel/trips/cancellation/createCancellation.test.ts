import { hasUserInternetAtom } from '../../../core/lifecycle/networkState';
import { LogSource } from '../../../core/logging/LogSource';
import { remoteLogger } from '../../../core/logging/remoteLogger';
import { appStore } from '../../../core/state/appStore';
import { createCancellation } from './createCancellation';

type Answer = 'yes' | 'no' | 'lost';

/** Imitates a backend that answers each request after the given seconds. If it accepts, the request is done by then. */
function play(...answers: [seconds: number, answer: Answer][]) {
  let isDone = false;
  const sent = jest.fn(async () => {
    const [seconds, answer] = answers.shift() ?? [0, 'lost'];
    await new Promise((resolve) => setTimeout(resolve, seconds * 1000));
    isDone ||= answer === 'yes';
    if (answer === 'lost') throw { json: {}, response: null, error: new TypeError('Network request failed') };
    return answer;
  });
  const onCancelled = jest.fn();
  const { cancel } = createCancellation({
    getKey: String,
    getLogSource: () => LogSource.APP_GENERAL,
    request: sent,
    isAccepted: (answer) => answer === 'yes',
    isCancelled: async () => isDone,
    onCancelled,
  });
  const press = async (seconds: number) => {
    const ended = cancel(1);
    await jest.advanceTimersByTimeAsync(seconds * 1000);
    return ended;
  };
  return { sent, onCancelled, press };
}

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('sends a slow cancellation once, and its late answer counts', async () => {
  const { sent, onCancelled, press } = play([40, 'yes']);
  const first = await press(28);
  expect(first).toMatchObject({ type: 'unclear' });
  expect(await press(1)).toMatchObject({ type: 'unclear' });
  expect(onCancelled).not.toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(12_000);
  expect(onCancelled).toHaveBeenCalledTimes(1);
  expect(await (first.type === 'unclear' && first.later)).toEqual({ type: 'done', result: 'yes' });
  expect(await press(0)).toEqual({ type: 'done', result: 'yes' });
  expect(sent).toHaveBeenCalledTimes(1);
  expect(onCancelled).toHaveBeenCalledTimes(1);
});

test('can send a cancellation again after a late failure', async () => {
  const { sent, press } = play([40, 'lost'], [1, 'yes']);
  const first = await press(28);
  await jest.advanceTimersByTimeAsync(140_000);
  expect(await (first.type === 'unclear' && first.later)).toEqual({ type: 'failed' });
  expect(await press(1)).toEqual({ type: 'done', result: 'yes' });
  expect(sent).toHaveBeenCalledTimes(2);
});

test('reports a refusal at once, and can then send again', async () => {
  const { sent, press } = play([1, 'no'], [1, 'yes']);
  expect(await press(1)).toEqual({ type: 'failed', isRefused: true });
  expect(await press(1)).toMatchObject({ type: 'done' });
  expect(sent).toHaveBeenCalledTimes(2);
});

test('doesn’t send again after a lost connection while the backend may still be working', async () => {
  const { sent, press } = play([1, 'lost'], [1, 'yes']);
  const first = await press(10);
  expect(first).toMatchObject({ type: 'unclear' });
  expect(await press(1)).toMatchObject({ type: 'unclear' });
  expect(sent).toHaveBeenCalledTimes(1);
  await jest.advanceTimersByTimeAsync(130_000);
  expect(await (first.type === 'unclear' && first.later)).toEqual({ type: 'failed' });
  expect(await press(1)).toEqual({ type: 'done', result: 'yes' });
});

test('can send again at once if there was no network when pressing', async () => {
  const { press } = play([0, 'lost'], [1, 'yes']);
  appStore.set(hasUserInternetAtom, false);
  expect(await press(0)).toEqual({ type: 'failed' });
  appStore.set(hasUserInternetAtom, true);
  expect(await press(1)).toEqual({ type: 'done', result: 'yes' });
});

test('treats a request as unclear if the network returned while sending', async () => {
  const { sent, press } = play([1, 'lost'], [1, 'yes']);
  appStore.set(hasUserInternetAtom, false);
  const first = press(10);
  appStore.set(hasUserInternetAtom, true);
  expect(await first).toMatchObject({ type: 'unclear' });
  expect(await press(1)).toMatchObject({ type: 'unclear' });
  expect(sent).toHaveBeenCalledTimes(1);
});

test('logs only the status and code of a refusal, not its message', async () => {
  const log = jest.spyOn(remoteLogger, 'error').mockImplementation();
  const { cancel } = createCancellation({
    getKey: String,
    getLogSource: () => LogSource.APP_GENERAL,
    request: async () => {
      throw {
        json: { code: 'TAKEN', message: 'Kari har den' },
        response: new Response(null, { status: 409 }),
        error: null,
      };
    },
    isCancelled: async () => false,
    onCancelled() {},
  });
  expect(await cancel(1)).toMatchObject({ type: 'failed' });
  expect(log.mock.calls).toEqual([[LogSource.APP_GENERAL, '{"status":409,"code":"TAKEN"}']]);
});
