import { test } from './openPhone.ts';
import { beginPurchase, signIn } from './purchase.ts';

test('Android’s back button first closes the sheet, then the step', async ({ phone }) => {
  await signIn(phone);
  await beginPurchase(phone, 'Oslo S', 'Bergen stasjon');
  await phone.press('Vis detaljer');
  await phone.see('Skjul detaljer');
  await phone.goBack();
  await phone.seeNoMore('Skjul detaljer');
  await phone.see('Velg billettype');
  await phone.goBack();
  await phone.seeNoMore('Velg billettype');
  await phone.see('Reisedetaljer');
});
