/*
 * Tests reading and writing a stored flag, including unusable content and a failed write.
 */
import { keyValueStore } from '../../platform/keyValueStore';
import { createStoredFlag } from './createStoredFlag';

test.each([
  [null, true],
  ['false', false],
  ['true', true],
  ['"yes"', false],
  ['{', false],
])('reads the stored value %s as %s', async (stored, expected) => {
  if (stored === null) await keyValueStore.removeItem('flag');
  else await keyValueStore.setItem('flag', stored);
  // The fallbacks differ, true when absent and false when unreadable, so the result shows which
  // one was used.
  expect(await createStoredFlag('flag', true, false).read()).toBe(expected);
});

test('stores a choice, and doesn’t throw if storing fails', async () => {
  const flag = createStoredFlag('flag');
  await flag.write(true);
  expect(await createStoredFlag('flag').read()).toBe(true);
  jest.spyOn(keyValueStore, 'setItem').mockRejectedValueOnce(new Error('Full'));
  await flag.write(false);
  // The failed write left the earlier true in place.
  expect(await flag.read()).toBe(true);
});
