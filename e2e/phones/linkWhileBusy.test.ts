import { expect, test } from './openPhone.ts';
import { signIn } from './purchase.ts';

test('opens a ticket’s link above a half-filled form, and asks before any other link', async ({ phone }) => {
  await signIn(phone);
  await phone.press('Meny');
  await phone.press('Familie og venner');
  await phone.press('Legg til');
  await phone.type('Skriv inn navn', 'Ola');

  phone.app.openLink('com.tavo://hjem/ABC-123-DEF');
  await phone.see('Vi finner ingen billett med denne koden');
  await phone.press('Avbryt');
  await phone.seeNoMore('Hent billett');
  await phone.see('Skriv inn navn');

  phone.app.openLink('com.tavo://sok-og-kjop');
  await phone.press('Bli her');
  await phone.seeNoMore('Du er ikke ferdig her');
  await phone.see('Skriv inn navn');
  phone.app.openLink('com.tavo://sok-og-kjop');
  await phone.press('Åpne likevel');
  await phone.see('Reise fra');
  expect(phone.views.some(({ props }) => props.text === 'Ola')).toBe(false);
});

test('keeps the bank’s page open if a link is opened during the payment', async ({ phone }) => {
  phone.memory.permissions.position = 'granted';
  await signIn(phone);
  await phone.press('Søk og kjøp');
  await phone.press(/^Lokalbillett/);
  await phone.press('Til betaling');
  await phone.press('Betal med Visa');
  await expect.poll(() => phone.views.some(({ name }) => name === 'RNCWebView')).toBe(true);
  phone.app.openLink('com.tavo://hjem');
  await phone.press('Bli her');
  await phone.answerBank();
  await phone.see(/^Gyldig til/);
});
