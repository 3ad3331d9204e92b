import { type DecodedValue, type Decoder, err, JsonDecoder, ok } from './JsonDecoder';

const { allOf, array, boolean, combine, constant, enumeration, failover, isExactly, nullable, number } = JsonDecoder;
const { object, oneOf, optional, string, succeed } = JsonDecoder;
const Region = { Norway: 'norway', Sweden: 'sweden' } as const;
const region = enumeration(Region, 'RegionDecoder');
const FAILS = { isOk: false };

test.each<[string, Decoder<unknown>, unknown, unknown]>([
  ['string', string, null, FAILS],
  ['string', string, undefined, FAILS],
  ['number', number, '7', FAILS],
  ['boolean', boolean, 0, FAILS],
  ['object', object({}, 'X'), [], FAILS],
  ['object', object({ a: optional(string) }, 'X'), null, FAILS],
  ['array', array(number, 'X'), { length: 0 }, FAILS],
  ['optional', optional(string), undefined, ok(undefined)],
  ['optional', optional(string), 7, FAILS],
  ['optional', optional(string), null, ok(undefined)],
  ['optional in a record', object({ a: optional(string) }, 'X'), { a: null }, ok({ a: undefined })],
  ['nullable', nullable(string), null, ok(null)],
  ['nullable', nullable(string), undefined, FAILS],
  ['failover', failover('Europe/Oslo', string), undefined, ok('Europe/Oslo')],
  ['failover', failover('Europe/Oslo', string), null, ok('Europe/Oslo')],
  ['failover', failover('Europe/Oslo', string), 7, ok('Europe/Oslo')],
  ['enumeration', region, 'sweden', ok('sweden')],
  ['enumeration', region, 'Norway', FAILS],
  ['isExactly', isExactly('BUS'), 'BUS', ok('BUS')],
  ['isExactly', isExactly('BUS'), 'bus', FAILS],
  ['constant', constant(1), 'anything', ok(1)],
  ['oneOf', oneOf([string, number], 'X'), 7, ok(7)],
  ['oneOf', oneOf([string, number], 'X'), '7', ok('7')],
  ['oneOf', oneOf([string, number], 'X'), true, FAILS],
  ['allOf', allOf(string, string.map(Number), number), '7', ok(7)],
  ['fail', JsonDecoder.fail('Never'), 7, err('Never')],
  ['Decoder', JsonDecoder.Decoder((input) => (input === 7 ? ok('seven') : err('Not seven'))), 7, ok('seven')],
  ['Decoder', JsonDecoder.Decoder(() => err('Not seven')), 8, err('Not seven')],
])('%s decodes or rejects its input (case %#)', (_name, decoder, input, expected) =>
  expect(decoder.decode(input)).toMatchObject(expected as object),
);

test('a failure names the decoders and the place, but not the content', () => {
  const trips = object({ trips: array(object({ code: number }, 'TripDecoder'), 'TripsDecoder') }, 'AnswerDecoder');
  const { error } = trips.decode({ trips: [{ code: 1 }, { code: 'secret' }] }) as { error: string };
  expect(error).toMatch(/AnswerDecoder.*trips.*TripsDecoder.*1.*TripDecoder.*code/);
  expect(error).not.toContain('secret');
});

test('an object decoder fills in defaults and doesn’t change its input', () => {
  const decoder = object({ id: string, region: failover('norway', region), tags: array(number.map(String), 'T') }, 'X');
  const input = { id: 'a', tags: [1, 2] };
  expect(decoder.decode(input)).toMatchObject(ok({ id: 'a', region: 'norway', tags: ['1', '2'] }));
  expect(input).toEqual({ id: 'a', tags: [1, 2] });
});

test('combine gives every decoder the same input and merges the results', () => {
  const counted = object({ count: number.map((count) => count * 2), unit: failover('km', string) }, 'CountDecoder');
  const renamed = object({ name: string }, 'NameDecoder').map(({ name }) => ({ title: name }));
  const both = combine(counted, renamed, object({ count: number }, 'SameDecoder'));
  expect(both.decode({ count: 2, name: 'N' })).toMatchObject(ok({ count: 4, unit: 'km', title: 'N' }));
  expect(both.decode({ count: 2 })).toMatchObject(FAILS);
});

test('chain decodes the same input with the decoder chosen by the first result', () => {
  const dispatching = object({ kind: string }, 'KindDecoder').chain<unknown>(({ kind }) =>
    kind === 'number' ? object({ value: number }, 'N') : kind === 'kept' ? succeed : JsonDecoder.fail(`No ${kind}`),
  );
  expect(dispatching.decode({ kind: 'number', value: 7 })).toMatchObject(ok({ value: 7 }));
  expect(dispatching.decode({ kind: 'number', value: '7' })).toMatchObject(FAILS);
  expect(dispatching.decode({ kind: 'kept' })).toEqual(ok({ kind: 'kept' }));
  expect(dispatching.decode({ kind: 'other' })).toEqual(err('No other'));
  expect(dispatching.decode({})).toMatchObject(FAILS);
});

test('map sees only values, mapError only errors', () => {
  const [onValue, onError] = [jest.fn(() => 'mapped'), jest.fn(() => null)];
  const decoder = string.map(onValue).mapError(onError);
  expect(decoder.decode(7)).toEqual(ok(null));
  expect(onValue).not.toHaveBeenCalled();
  expect(decoder.decode('7')).toEqual(ok('mapped'));
  expect(onError).toHaveBeenCalledTimes(1);
});

test('decodeToPromise rejects with the failure text', async () => {
  expect(await string.decodeToPromise('a')).toBe('a');
  await expect(JsonDecoder.fail('Never').decodeToPromise('a')).rejects.toBe('Never');
});

test('infers types from decoders', () => {
  const decoder = object({ id: string, region: optional(region), list: failover([], array(number, 'L')) }, 'X');
  const value: DecodedValue<typeof decoder> = { id: 'a', list: [1] };
  const other: { id: string; region?: 'norway' | 'sweden'; list: number[] } = value;
  // @ts-expect-error a declared record needs a decoder for each member
  object<{ id: string; count?: number }>({ id: string }, 'X');
  expect(other).toBe(value);
});
