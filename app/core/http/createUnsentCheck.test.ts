import { hasUserInternetAtom } from '../lifecycle/networkState';
import { appStore } from '../state/appStore';
import { createUnsentCheck } from './createUnsentCheck';

const cutOff = { json: {}, response: null, error: new TypeError('Network request failed') };
const setOnline = (isOnline: boolean) => appStore.set(hasUserInternetAtom, isOnline);

afterEach(() => setOnline(true));

test('knows that nothing was sent only if the phone was offline all the time', () => {
  const online = createUnsentCheck();
  setOnline(false);
  expect(online(cutOff)).toBe(false);
  const offline = createUnsentCheck();
  expect([offline(cutOff), offline(new Error('No answer in time'))]).toEqual([true, false]);
  setOnline(true);
  setOnline(false);
  expect([offline(cutOff), createUnsentCheck()(cutOff)]).toEqual([false, true]);
});
