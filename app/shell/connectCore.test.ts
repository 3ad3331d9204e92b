import { featureCalls } from '../core/featureCalls';
import { isNetworkError } from '../core/http/TavoError';
import { fakeNetwork } from '../testing/fakeNetwork';
import { connectCore } from './connectCore';

test('a sign-in waits at most 30 seconds for the profile', async () => {
  jest.useFakeTimers();
  connectCore();
  fakeNetwork(() => new Promise<Response>(() => {}));
  const failure = featureCalls.getUserProfile('42').catch((error) => error);
  await jest.advanceTimersByTimeAsync(30_000);
  expect(isNetworkError(await failure)).toBe(true);
  jest.useRealTimers();
});
