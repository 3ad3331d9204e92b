import { getBodies } from '../purchase.ts';
import { expect, test } from './openPhone.ts';
import { approve, openPaymentSheet, payInSheet } from './payments.ts';

test.use({ stored: { APP_REGION: '"sweden"' } });

test('in Sweden, a card whose bank asks on a page of its own ends with a ticket', async ({ phone, backend }) => {
  await openPaymentSheet(phone);
  // The sheet lies over the app, which has to send this again.
  backend.fail({ path: '/booking/api/checkout/v2', method: 'POST', cut: true, times: 1 });
  const bank = await payInSheet(phone, { type: 'scheme', encryptedCardNumber: 'test_4111111111111111' });
  const [link = ''] = /[\w.]+:\/\/[^"'&]*redirectResult=[\w-]+/.exec(await approve(bank)) ?? [];
  phone.app.openLink(link);
  await phone.see(/Avgang i dag/);
  expect(getBodies(backend, '/payment/details')).toHaveLength(1); // the sheet has heard of the bank’s answer
});
