import { readFileSync } from 'node:fs';
import { getClaims } from '../../backend/claims/claims.ts';
import { PHOTO } from './fileModules.ts';
import { expect, test } from './openPhone.ts';
import { signIn } from './purchase.ts';

test('a claim arrives with its photo', async ({ phone, backend }) => {
  backend.reset('sampleTickets');
  backend.world.toggles['vis-nytt-refusjonsskjema'] = true;
  await signIn(phone);
  phone.restart();
  await phone.press('Hjem');
  await phone.press(/Oslo S.*Drammen/);
  await phone.press('Erstatning og prisavslag');
  await phone.press('Annet');
  await phone.press('Start');
  await phone.press('Legg til fil');
  await phone.see('Du har lastet opp 1 fil');
  await phone.press('Fortsett');
  await phone.type(/^Beskriv kort/, 'Det var kaldt.');
  await phone.press('Fortsett');
  await phone.press('Fortsett');
  await phone.type(/^Norsk kontonummer/, '12345678903');
  await phone.press('Fortsett');
  await phone.press('Send inn');
  await phone.see('Saksnummeret ditt er 4711');
  const { uploads } = getClaims(backend.world);
  expect([...uploads.values()].map(({ bytes }) => bytes)).toEqual([readFileSync(PHOTO)]);
});
