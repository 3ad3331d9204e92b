import { getSales } from '../../backend/orders/orderStore.ts';
import { expect, test } from './openPhone.ts';
import { beginPurchase, goOnTo, signIn } from './purchase.ts';

test('a train ticket, from sign-in to inspection, and again in a tunnel', async ({ phone, backend }) => {
  getSales(backend.world).fixedPrices = true;
  await signIn(phone);
  await beginPurchase(phone, 'Oslo S', 'Bergen stasjon');
  await phone.press(/^Lavpris/);
  await goOnTo(phone, 'Velg plass');
  await phone.press(/^Sitteplass/);
  await goOnTo(phone, 'Velg tillegg');
  await goOnTo(phone, 'Oppsummering');
  await phone.press('Til betaling');
  await phone.press('Betal med Visa');
  await phone.approvePayment();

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
