import { fakeNetwork } from '../../testing/fakeNetwork';
import { isVippsCallback, parseVippsUrlCallback } from './vippsLinks';

const PATH = 'com.tavo://tavo.example/order-confirmation/vipps';

test.each([
  [`${PATH}?status=100`, { success: true }],
  [encodeURIComponent(`${PATH}?status=100`), { success: true }],
  [`${PATH}?status=202`, { didError: true, message: 'Betalingen ble avbrutt', isCancelled: true }],
  [`${PATH}?status=403`, { didError: true, message: 'Betalingen feilet grunnet følgende feilkode fra Vipps: 403' }],
])('reads the result from %s', (link, result) => {
  expect(isVippsCallback(link)).toBe(true);
  expect(parseVippsUrlCallback(link, 'ABC')).toEqual(result);
});

test.each(['https://a.example/elsewhere?status=100', '%E0%A4%A', 'order-confirmation', `${PATH}/more`])(
  '%s is no link of Vipps',
  (link) => expect(isVippsCallback(link)).toBe(false),
);

test('logs a link without a status, with Vipps’ error message', async () => {
  const network = fakeNetwork();
  const result = parseVippsUrlCallback(`${PATH}?errorMessage=no%20profile`, 'ABC');
  expect(result).toMatchObject({ didError: true, message: expect.stringContaining('mangler nødvendig informasjon') });
  await network.settle();
  expect(network.logs[0]).toMatchObject({
    level: 'ERROR',
    source: 'Betaling',
    message: 'Callback response validity check',
    data: { orderId: 'ABC', error: 'Missing status from Vipps. Optional error: no profile' },
  });
});
