import { test } from './openPhone.ts';
import { findJourneys } from './purchase.ts';

const SECOND = /^Fra .*kl\.\s15:43 til .* Reisetid/;

test('screen readers return to the journey that was opened', async ({ phone }) => {
  await findJourneys(phone, 'Oslo S', 'Bergen stasjon');
  await phone.hear('Velg avgang');
  await phone.press(SECOND);
  await phone.hear('Reisedetaljer');
  await phone.press('Tilbake');
  await phone.hear(SECOND);
});
