import { fillPlaces, goOnTo } from '../steps.ts';
import { getPaidOrders } from '../zoneTicket.ts';
import { expect, test } from './openPhone.ts';
import { payByCard, signIn } from './purchase.ts';

test('buys a monthly train ticket with a fixed seat', async ({ phone, backend }) => {
  await signIn(phone);
  await phone.press('Søk og kjøp');
  await phone.press(/^Periodebillett/);
  await phone.press(/^Tog/);
  await fillPlaces(phone, { 'Reise fra': 'Oslo S', 'Reise til': 'Drammen stasjon' });
  await phone.press('Fortsett');
  await phone.press(/Fast sete/);
  await goOnTo(phone, 'Oppsummering');
  await payByCard(phone);
  await phone.see('30-dagersbillett');
  expect(getPaidOrders(backend)).toHaveLength(1);
});
