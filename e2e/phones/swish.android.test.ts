import { answerPage } from './answerPage.ts';
import { test } from './openPhone.ts';
import { openPaymentSheet, payInSheet } from './payments.ts';

test.use({ stored: { APP_REGION: '"sweden"' } });

test('shows the ticket after a return from Swish by hand, though the payment sheet is open', async ({ phone }) => {
  await openPaymentSheet(phone);
  await answerPage(await payInSheet(phone, { type: 'swish' }));
  await phone.see(/Avgang i dag/);
});
