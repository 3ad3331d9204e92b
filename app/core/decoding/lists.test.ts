import { fakeNetwork } from '../../testing/fakeNetwork';
import { LogSource } from '../logging/LogSource';
import { err, JsonDecoder, ok } from './JsonDecoder';
import { arrayOfAll, decodeNonEmptyArray, hasMinimumLength, isNonEmptyArray, isSingleton } from './lists';
import { isNull, notNull, removeDuplicates } from './objects';
import { lenientArray, withInputAsFallback } from './recovery';

const { array, number, object } = JsonDecoder;

test('decodeNonEmptyArray keeps a decoded list and rejects an empty one', () => {
  const doubled = array(
    number.map((value) => value * 2),
    'DoubledDecoder',
  ).chain(decodeNonEmptyArray);
  expect(doubled.decode([1, 2])).toEqual(ok([2, 4]));
  expect(doubled.decode([])).toEqual(err('List is empty'));
});

test('lenientArray drops broken elements and logs them only if given a log source', async () => {
  const network = fakeNetwork();
  expect(lenientArray(number, 'NumbersDecoder').decode([1, 'x', 3])).toEqual(ok([1, 3]));
  expect(lenientArray(number, 'NumbersDecoder').decode(null).isOk).toBe(false);
  await network.settle();
  expect(network.logs).toEqual([]);
  expect(lenientArray(number, 'NumbersDecoder', LogSource.TICKETS).decode([1, 'x', 3])).toEqual(ok([1, 3]));
  await network.settle();
  expect(network.logs).toMatchObject([{ level: 'ERROR', source: 'Billetter' }]);
});

test('withInputAsFallback logs an answer that can’t be decoded and passes it on', async () => {
  const network = fakeNetwork();
  const decoder = withInputAsFallback(object({ id: number }, 'OrderDecoder'), LogSource.TICKETS);
  expect(decoder.decode({ id: 1 })).toEqual(ok({ id: 1 }));
  const body = { id: 'x' };
  expect(decoder.decode(body)).toEqual(ok(body));
  await network.settle();
  expect(network.logs).toMatchObject([
    { level: 'ERROR', message: expect.stringContaining('OrderDecoder'), data: { data: body } },
  ]);
});

test('checks lists and missing values, and removes duplicates', () => {
  expect([isNonEmptyArray([]), isSingleton([1]), isSingleton([1, 2]), hasMinimumLength([1, 2], 2)]).toEqual([
    ...[false, true, false, true],
  ]);
  expect([null, undefined, 0, '', false].map(isNull)).toEqual([true, true, false, false, false]);
  expect([null, 0, undefined, ''].filter(notNull)).toEqual([0, '']);
  expect(removeDuplicates([1, 2, 1])).toEqual([1, 2]);
  const [first, second, third] = [{ name: 'A' }, { name: 'B' }, { name: 'A' }];
  expect(removeDuplicates([first, second, third], 'name')).toEqual([first, second]);
});

test('arrayOfAll requires every member of the union', () => {
  expect(arrayOfAll<'a' | 'b'>()(['a', 'b'])).toEqual(['a', 'b']);
  // @ts-expect-error 'b' is missing
  arrayOfAll<'a' | 'b'>()(['a']);
});
