import { answerPage } from './answerPage.ts';
import { test } from './openPhone.ts';
import { openPaymentSheet, payInSheet } from './payments.ts';

test.use({ stored: { APP_REGION: '"sweden"' } });

test('whoever comes back from Swish by hand finds the ticket, though the payment sheet lies over the app', async ({
  phone,
}) => {
  await openPaymentSheet(phone);
  await answerPage(await payInSheet(phone, { type: 'swish' }));
  await phone.see(/Avgang i dag/);
});
