/*
 * Tests the notice hooks against a fake network: what each destination shows, when requests are
 * sent and how hidden ids are stored. Each call of `show` makes its own jotai store, so two calls
 * in one test act like an app before and after a restart, with the key-value store in common. The
 * tests call the functions the hooks return, let the network settle and then read the hooks'
 * latest result.
 */
import { act, renderHook, waitFor } from '@testing-library/react-native';
import { createStore, Provider } from 'jotai';
import type { ReactNode } from 'react';
import { AppRegion } from '../../core/texts/AppRegion';
import { appRegionAtom } from '../../core/texts/appRegionState';
import { keyValueStore } from '../../platform/keyValueStore';
import { fakeNetwork, jsonResponse, networkFailure } from '../../testing/fakeNetwork';
import {
  type TickerMessage,
  type TickerMessageDestination,
  useClearHiddenTickerMessageIds,
  useHideTickerMessage,
  useLoadTickerMessages,
  useTickerMessageForDestination,
} from './tickerMessages';

/**
 * Valid unless `more` overrides a field; it can also add one, such as `removeAfter`.
 */
const notice = (id: string, more: object = {}): TickerMessage => ({
  id,
  title: `Title ${id}`,
  message: 'Text',
  publishedAt: '2026-12-01T08:00:00+01:00',
  ...more,
});

/** A screen that shows the notice of one destination, in an app of its own. */
async function show(destination: TickerMessageDestination = 'front') {
  const store = createStore();
  const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;
  // The hooks share one store, so `hide` and `load` act on the messages read beside them.
  // `evenHidden` tells a notice that is hidden from one that isn't there.
  const { result } = await renderHook(
    () => ({
      message: useTickerMessageForDestination(destination),
      evenHidden: useTickerMessageForDestination(destination, true),
      load: useLoadTickerMessages(),
      loadForced: useLoadTickerMessages(true),
      hide: useHideTickerMessage(),
      clear: useClearHiddenTickerMessageIds(),
    }),
    { wrapper },
  );
  // `screen.current` is replaced on every render, so it must be read anew after each `act`.
  return { store, screen: result };
}

// Stored ids outlive a jotai store. Without this, notice '1' hidden in one test could be missing
// in the next.
beforeEach(() => keyValueStore.removeItem('hidden-ticker-message-ids'));
// Done here and not at the end of the test that fakes the time, so that it also happens when that
// test fails.
afterEach(() => jest.useRealTimers());

// Each row holds a name, a destination, the body of the answer and the id expected on screen. `{
// id: 7 }` is broken because an id must be a text and the other required fields are missing.
test.each<[string, TickerMessageDestination, object, string | undefined]>([
  ['the notice of its destination', 'checkout', { frontpageMessage: notice('1'), checkoutMessage: notice('2') }, '2'],
  ['a good notice beside a broken one', 'taxi', { frontpageMessage: { id: 7 }, taxiMessage: notice('2') }, '2'],
  ['no broken notice', 'front', { frontpageMessage: { id: 7 }, taxiMessage: notice('2') }, undefined],
  ['no expired notice', 'login', { loginMessage: notice('1', { removeAfter: '2020-01-01T00:00:00Z' }) }, undefined],
  ['a notice that still holds', 'login', { loginMessage: notice('1', { removeAfter: '2999-01-01T00:00:00Z' }) }, '1'],
])('shows %s', async (_name, destination, body, expected) => {
  const network = fakeNetwork(() => jsonResponse(body));
  const { screen } = await show(destination);
  await act(network.settle);
  expect(screen.current.message?.id).toBe(expected);
});

test('shows nothing after a failed request and doesn’t repeat it by itself', async () => {
  const network = fakeNetwork(networkFailure);
  const { screen } = await show();
  await act(network.settle);
  expect(screen.current.message).toBeUndefined();
  // The failure is kept as an empty answer for the region, so later renders find an answer and
  // don't ask again.
  expect(network.requests).toHaveLength(1);
});

test('loads notices once for each region and keeps them when the region changes back', async () => {
  // The region in the address becomes the notice's id, so the id on screen tells which region's
  // answer is shown.
  const network = fakeNetwork(({ url }) => jsonResponse({ frontpageMessage: notice(url.split('region=')[1] ?? '') }));
  const { store, screen } = await show();
  for (const region of [AppRegion.Norway, AppRegion.Sweden, AppRegion.Norway]) {
    await act(() => store.set(appRegionAtom, region));
    await waitFor(() => expect(screen.current.message?.id).toBe(region));
  }
  expect(network.requests.map(({ url }) => url)).toEqual([
    expect.stringMatching(/\/user\/api\/messages\?region=norway$/),
    expect.stringMatching(/\/user\/api\/messages\?region=sweden$/),
  ]);
});

test('loads again on request, at most once a minute unless forced', async () => {
  // Fakes `Date` as well as the timers, so the limit of a minute can be tested to the millisecond.
  jest.useFakeTimers();
  const network = fakeNetwork(() => jsonResponse({}));
  const { screen } = await show();
  const load = async (by: 'load' | 'loadForced' = 'load') => {
    await act(() => screen.current[by]());
    await act(network.settle);
    return network.requests.length;
  };
  expect(await load()).toBe(1); // the notices were loaded just now, at the start
  expect(await load('loadForced')).toBe(2);
  // Counted from the forced load. After 59,999 ms a plain load sends nothing; one more millisecond
  // makes a full minute, which is enough for the third request.
  jest.advanceTimersByTime(59_999);
  expect(await load()).toBe(2);
  jest.advanceTimersByTime(1);
  expect(await load()).toBe(3);
});

test('a hidden notice stays hidden, also after a restart, until ten others are hidden', async () => {
  const network = fakeNetwork(() => jsonResponse({ frontpageMessage: notice('1') }));
  const first = await show();
  await waitFor(() => expect(first.screen.current.message?.id).toBe('1'));
  await act(() => first.screen.current.hide(notice('1')));
  expect(first.screen.current).toMatchObject({ message: undefined, evenHidden: { id: '1' } });

  // A new store in which nothing has been hidden yet, so the id of notice '1' can only come from
  // storage.
  const second = await show('front');
  await act(network.settle);
  await waitFor(() => expect(second.screen.current.message).toBeUndefined());
  // Ids 2 to 11 are ten ids. They fill the list and push out '1', which is then shown again.
  for (let id = 2; id <= 11; id += 1) await act(() => second.screen.current.hide(notice(String(id))));
  expect(second.screen.current.message?.id).toBe('1');
  const stored = JSON.parse((await keyValueStore.getItem('hidden-ticker-message-ids')) ?? '');
  expect(stored).toEqual(['11', '10', '9', '8', '7', '6', '5', '4', '3', '2']);

  await act(() => second.screen.current.clear());
  // Clearing removes the stored entry; it doesn't store an empty list.
  expect(await keyValueStore.getItem('hidden-ticker-message-ids')).toBeNull();
});
