import { setTimeout } from 'node:timers/promises';
import { expect, test } from './openPhone.ts';
import { signIn } from './purchase.ts';

/** Milliseconds after which a sound that isn't allowed in the background has stopped. */
const A_WHILE = 1000;

test('plays a downloaded sound, also behind other apps, until the player is closed', async ({ phone }) => {
  await signIn(phone);
  await phone.press('Meny');
  await phone.press('Canopy');
  await phone.press('Bli medlem');
  await phone.press('Aviser og lyd');
  await phone.press('Last ned: I kupeen');
  await phone.press('Spill av I kupeen');
  await phone.see(/ \/ 0:05$/);
  const { sounds, setCovered } = phone.app;
  setCovered('another app', true);
  await setTimeout(A_WHILE);
  expect(sounds.size).toBe(1);
  setCovered('another app', false);
  await phone.press('Lukk spilleren');
  expect(sounds.size).toBe(0);
});
