import { test } from './openPhone.ts';
import { beginPurchase, signIn } from './purchase.ts';

test('the app still works after Android recreates its screen', async ({ phone }) => {
  await signIn(phone);
  await beginPurchase(phone, 'Oslo S', 'Bergen stasjon');
  phone.rebuildScreen();
  await beginPurchase(phone, 'Drammen stasjon', 'Trondheim S');
  await phone.press('Vis detaljer');
  await phone.see('Skjul detaljer');
  await phone.goBack();
  await phone.seeNoMore('Skjul detaljer');
  await phone.see('Velg billettype');
  await phone.comeBack();
  await phone.see('Velg billettype');
});
