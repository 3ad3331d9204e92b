import { fakeNetwork, networkFailure } from '../../testing/fakeNetwork';
import { settle } from '../../testing/settle';
import { LogSource } from './LogSource';
import { maskCodes } from './maskCodes';
import { logAndReturnResult, remoteLogger } from './remoteLogger';

test('a log record holds the app’s context and the entry, with null for missing values', async () => {
  fakeNetwork();
  const sent: string[] = [];
  globalThis.fetch = (async (_url: string, init: RequestInit) => {
    sent.push(String(init.body));
    return networkFailure();
  }) as typeof fetch;
  remoteLogger.error(LogSource.TICKETS, 'M', { a: undefined, e: new Error('x') });
  remoteLogger.info(LogSource.LADDERFARE, 'M');
  await settle();
  const [record = '', second = ''] = sent;
  expect(record).toContain('"data":{"a":null,"e":{}}');
  expect(Object.keys(JSON.parse(record))).toEqual([
    ...['userId', 'hasNativeLoginToken', 'environment', 'appVersion', 'jsBundleVersion', 'os', 'osVersion'],
    ...['terminalinstallationid', 'appState', 'level', 'source', 'message', 'data', 'timestamp'],
  ]);
  expect(JSON.parse(record)).toMatchObject({
    userId: null,
    hasNativeLoginToken: false,
    level: 'ERROR',
    source: 'Billetter',
  });
  expect(JSON.parse(second)).toMatchObject({ source: 'Stepfare', data: null });
});

test('shortens order IDs in log records', async () => {
  const network = fakeNetwork();
  const url = 'http://a/booking/api/orders/ABC-123-DEF/lines';
  remoteLogger.info(LogSource.PAYMENT, 'M', { bookingId: 'ABC-123-DEF', url, day: '2026-12-22' });
  await network.settle();
  const data = { bookingId: 'ABC-***', url: 'http://a/booking/api/orders/ABC-***/lines', day: '2026-12-22' };
  expect(network.logs).toMatchObject([{ data }]);
});

test('logs a failed call without the service’s message', async () => {
  const network = fakeNetwork();
  const json = { code: 'TAKEN', message: 'Kari Nordmann har den alt' };
  remoteLogger.error(LogSource.TICKETS, 'M', {
    error: { json, response: new Response(null, { status: 409 }), error: null },
  });
  await network.settle();
  expect(network.logs).toMatchObject([{ data: { error: { status: 409, code: 'TAKEN', error: null } } }]);
  expect(JSON.stringify(network.logs)).not.toContain('Kari');
});

test('logAndReturnResult gives the data back', async () => {
  const network = fakeNetwork();
  const data = { a: 1 };
  expect(logAndReturnResult('M', LogSource.TICKETS, data)).toBe(data);
  await network.settle();
  expect(network.logs).toMatchObject([{ level: 'ERROR', message: 'M', data: { data } }]);
});

test.each([
  ['com.tavo://hjem/ABC-123', 'com.tavo://hjem/***'],
  ['https://tavo.example/hjem/ABC?x=1', 'https://tavo.example/hjem/***?x=1'],
  ['http://a/places?size=5&query=Storgata%205&position=59.9,10.7', 'http://a/places?size=5&query=***&position=***'],
  ['http://a/user/users/7/pickupcode/claim', 'http://a/user/users/7/pickupcode/claim'],
])('%s is logged as %s', (url, masked) => expect(maskCodes(url)).toBe(masked));
