/*
 * Tests how an atom from `createAtom` and its stored value work together: loading, changes made
 * before loading ends, resets, a change of traveller and a failed read. The tests use the real
 * storage adapter with `keyValueStore`, and `settle` lets pending reads and writes finish. Each
 * test makes its own Jotai store, because an atom keeps its loading progress per store.
 */
import { createStore } from 'jotai';
import { RESET } from 'jotai/utils';
import { keyValueStore } from '../../platform/keyValueStore';
import { settle } from '../../testing/settle';
import { JsonDecoder } from '../decoding/JsonDecoder';
import { userIdAtom } from '../session/userIdAtom';
import { asyncStorageWithSetSelfEffect } from '../storage/asyncStorageWithSetSelfEffect';
import { TravellersKeys } from '../storage/travellersKeys';
import { createAtom } from './createAtom';

const persisted = (removeOnReset = false) =>
  createAtom<number>({
    key: 'Count',
    owner: 'phone',
    default: 0,
    persistence: asyncStorageWithSetSelfEffect('count', JsonDecoder.number, removeOnReset),
  });

/**
 * The raw JSON text, so the number 6 is seen here as '6'.
 */
const stored = () => keyValueStore.getItem('count');

/** A store in which the atom is on screen. */
async function show(atom: ReturnType<typeof persisted>) {
  const store = createStore();
  // Subscribing mounts the atom, and mounting is what starts the load. Merely getting the value
  // would leave it at its default.
  store.sub(atom, () => {});
  await settle();
  return store;
}

beforeEach(() => keyValueStore.removeItem('count'));

test('reads the stored value and stores every later change', async () => {
  await keyValueStore.setItem('count', '5');
  const count = persisted();
  const store = await show(count);
  expect(store.get(count)).toBe(5);
  store.set(count, (current) => current + 1);
  await settle();
  expect(await stored()).toBe('6');
});

// Changes made early are replayed in order on the stored 5: the value 7 replaces it, adding 1
// gives 6, and a reset after adding 1 gives the default 0.
test.each([
  ['a value wins over the stored one', [7], 7],
  ['a function runs again on the stored one', [(current: number) => current + 1], 6],
  ['a reset wins', [(current: number) => current + 1, RESET], 0],
])('changed before the stored value arrives: %s', async (_name, changes, expected) => {
  await keyValueStore.setItem('count', '5');
  const count = persisted();
  const store = createStore();
  store.sub(count, () => {});
  // Nothing is awaited since subscribing, so the read is still pending and these changes are
  // queued.
  for (const change of changes) store.set(count, change as number);
  await settle();
  expect(store.get(count)).toBe(expected);
});

test('keeps its default and stores nothing if the stored value is missing or unreadable', async () => {
  // Nothing stored, broken JSON, and valid JSON that the number decoder refuses.
  for (const bad of [null, '{', '"text"']) {
    if (bad) await keyValueStore.setItem('count', bad);
    const count = persisted();
    expect((await show(count)).get(count)).toBe(0);
    expect(await stored()).toBe(bad);
  }
});

test('a reset removes the stored value only when asked to', async () => {
  for (const removeOnReset of [false, true]) {
    const count = persisted(removeOnReset);
    const store = await show(count);
    store.set(count, 3);
    store.set(count, RESET);
    await settle();
    // Without removal, the 3 saved before the reset stays, although the atom is back at 0.
    expect(await stored()).toBe(removeOnReset ? null : '3');
  }
});

test('resets a traveller’s atom when they leave, even before its stored value is read', async () => {
  const key = TravellersKeys.BookmarkedItinerary;
  const persistence = asyncStorageWithSetSelfEffect(key, JsonDecoder.string);
  const bookmark = createAtom({ key: 'Bookmark', owner: 'traveller', default: 'none', persistence });
  for (const isLoaded of [true, false]) {
    await keyValueStore.setItem(key, '"Hamar"');
    const store = createStore();
    store.sub(bookmark, () => {});
    store.set(userIdAtom, 'kari');
    if (isLoaded) await settle();
    // Without settling, the read hasn't finished, so the default is still there.
    expect(store.get(bookmark)).toBe(isLoaded ? 'Hamar' : 'none');
    store.set(userIdAtom, 'sven');
    expect(store.get(bookmark)).toBe('none');
    await settle();
    // This persistence doesn't remove on reset, so the null shows that the key is cleared
    // separately from the atom.
    expect([store.get(bookmark), await keyValueStore.getItem(key)]).toEqual(['none', null]);
  }
});

test('doesn’t overwrite a stored value that can’t be read yet, and applies changes later', async () => {
  await keyValueStore.setItem('count', '5');
  // Only the first read fails. The atom's load uses it up, so `stored` reads normally.
  const read = jest.spyOn(keyValueStore, 'getItem').mockRejectedValueOnce(new Error('disk'));
  const count = persisted();
  const store = await show(count);
  store.set(count, (current) => current + 1);
  await settle();
  // In memory the change applies to the default, 0 + 1, but nothing is saved.
  expect([store.get(count), await stored()]).toEqual([1, '5']);
  // Longer than the first pause of 500 ms, so the read has been repeated: 5 + 1 gives 6.
  await new Promise((resolve) => setTimeout(resolve, 600));
  expect([store.get(count), await stored()]).toEqual([6, '6']);
  read.mockRestore();
});
