import { getBodies } from '../purchase.ts';
import { answerPage } from './answerPage.ts';
import { expect, test } from './openPhone.ts';
import { openPaymentSheet, PAY, payInSheet } from './payments.ts';

test.use({ stored: { APP_REGION: '"sweden"' } });

const card = (number: string) => ({ type: 'scheme', encryptedCardNumber: `test_${number}` });

test('pays in Sweden after a closed sheet and an expired card, with a check on the bank’s page', async ({
  phone,
  backend,
}) => {
  await openPaymentSheet(phone);
  phone.app.paymentSheet.cancel();
  await phone.press(PAY);
  await phone.app.paymentSheet.pay(card('4000000000000006'));
  await phone.see(/^Kortet er utløpt/);
  await phone.press(PAY);
  // Fails while the payment sheet covers the app, which must retry.
  backend.fail({ path: '/booking/api/checkout/v2', method: 'POST', cut: true, times: 1 });
  const bank = await payInSheet(phone, card('4111111111111111'));
  phone.app.openLink(await answerPage(bank));
  await phone.see(/Avgang i dag/);
  expect(getBodies(backend, '/payment/details')).toHaveLength(1); // the sheet has received the bank’s answer
});
