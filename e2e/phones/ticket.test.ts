import { getSales } from '../../backend/orders/orderStore.ts';
import { chooseTrainTicket } from '../steps.ts';
import { expect, test } from './openPhone.ts';
import { beginPurchase, payByCard, signIn } from './purchase.ts';

test('a train ticket, from sign-in to inspection, and again in a tunnel', async ({ phone, backend }) => {
  getSales(backend.world).fixedPrices = true;
  await signIn(phone);
  await beginPurchase(phone, 'Oslo S', 'Bergen stasjon');
  await chooseTrainTicket(phone, 'Lavpris');
  await payByCard(phone);

  await phone.press(/Avgang i morgen/);
  await phone.press(/Vis billett/);
  await phone.see('Vogn 3');
  expect([...getSales(backend.world).orders.values()].map(({ status }) => status)).toEqual(['PAID']);

  phone.isOffline = true;
  phone.restart();
  await phone.press('Hjem');
  await phone.press(/Avgang i morgen/);
  await phone.press(/Vis billett/);
  await phone.see('Vogn 3');
  await phone.comeBack();
  await phone.see('Vogn 3');
});
