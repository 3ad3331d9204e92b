import { Platform } from 'react-native';
import { fakeNetwork, jsonResponse } from '../../../testing/fakeNetwork';
import {
  getGiftCard,
  getPaymentMethodsAdyen,
  getSimilarTrips,
  initiatePaymentEntur,
  performPayment,
} from './paymentApi';

test.each([
  [{ action: 'PROCEED_TO_CAPTURE', url: 'http://a' }, { action: 'PROCEED_TO_CAPTURE' }],
  [
    { action: 'REDIRECT', url: 'http://a' },
    { action: 'REDIRECT', url: 'http://a' },
  ],
  [{ action: 'REDIRECT' }, null],
  [{ action: 'WAIT', url: 'http://a' }, null],
])('reads the answer to initiate-payment: %j', async (json, expected) => {
  fakeNetwork(() => jsonResponse(json));
  expect(await initiatePaymentEntur('ABC').catch(() => null)).toEqual(expected);
});

test.each([
  [{ resultCode: 'Refused', refusalReasonCode: '2' }, true],
  [{ resultCode: 'Refused', refusalReasonCode: '13' }, false],
  [{ resultCode: 'Refused', refusalReasonCode: 2 }, false],
  [{ resultCode: 'Fine' }, false],
])('reads the answer to a payment step: %j', async (json, isReadable) => {
  const network = fakeNetwork(() => jsonResponse(json));
  const isRead = await performPayment({ a: 1, returnUrl: 'x' }, 'ABC').then(
    () => true,
    () => false,
  );
  expect(isRead).toBe(isReadable);
  expect(network.requests[0]?.body).toEqual({ adyenPaymentRequest: { a: 1, returnUrl: 'com.tavo://adyen' } });
});

test('on Android, keeps the card sheet’s own address for the return from the bank', async () => {
  const phone = jest.replaceProperty(Platform, 'OS', 'android');
  const network = fakeNetwork(() => jsonResponse({ resultCode: 'Authorised' }));
  for (const returnUrl of ['adyencheckout://com.tavo', undefined]) await performPayment({ returnUrl }, 'ABC');
  phone.restore();
  expect(network.requests.map(({ body }) => body)).toEqual([
    { adyenPaymentRequest: { returnUrl: 'adyencheckout://com.tavo' } },
    { adyenPaymentRequest: { returnUrl: 'com.tavo://adyen' } },
  ]);
});

test('passes payment methods on unchanged and sends the currency as a header', async () => {
  const answer = { paymentMethods: [{ broken: 1 }], storedPaymentMethods: [], publicKey: 'p', clientKey: 'c', more: 1 };
  const network = fakeNetwork(() => jsonResponse(answer));
  expect(await getPaymentMethodsAdyen('SEK')).toEqual(answer);
  expect(network.requests[0]?.headers['X-currency']).toBe('sek');
});

test('escapes a gift card code in the address and refuses an empty one', async () => {
  const network = fakeNetwork(() => jsonResponse({}));
  await expect(getGiftCard('a/b?c')).rejects.toBeDefined();
  expect(network.requests[0]?.url).toMatch(/\/api\/gift-card\/a%2Fb%3Fc$/);
  await expect(getGiftCard('')).rejects.toThrow('No valueCode');
});

test.each([() => jsonResponse({}, 500), () => jsonResponse([{ orderId: 1 }])])(
  'returns no similar trips if the request fails or its answer is unreadable',
  async (answer) => {
    fakeNetwork(answer);
    expect(await getSimilarTrips('ABC')).toEqual([]);
  },
);
