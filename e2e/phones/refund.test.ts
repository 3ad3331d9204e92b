import { getPayments } from '../../backend/orders/payments.ts';
import { chooseTrainTicket } from '../steps.ts';
import { expect, test } from './openPhone.ts';
import { beginPurchase, payByCard, signIn } from './purchase.ts';

test('cancels a trip and refunds the full price', async ({ phone, backend }) => {
  await signIn(phone);
  await beginPurchase(phone, 'Oslo S', 'Bergen stasjon');
  await chooseTrainTicket(phone, 'Fullfleks');
  await payByCard(phone);
  await phone.press(/Avgang i morgen/);
  await phone.press('Avbestill');
  await phone.press('Avbestill reisen');
  await phone.see('Reisen er avbestilt');
  const { charges, refunds } = getPayments(backend.world);
  expect(refunds.map(({ value }) => value)).toEqual(charges.map(({ value }) => value));
});
