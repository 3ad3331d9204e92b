import { setTimeout } from 'node:timers/promises';
import { expect, test } from './openPhone.ts';
import { signIn } from './purchase.ts';

test('a form says that the sign-in has run out, and keeps its text for the next sign-in', async ({
  phone,
  backend,
}) => {
  const seconds = 5;
  backend.world.tokenLifetime = seconds;
  await signIn(phone);
  await phone.press('Meny');
  await phone.press('Familie og venner');
  await phone.press('Legg til');
  await phone.type('Skriv inn navn', 'Bestemor');
  await setTimeout(1000 * seconds);
  backend.world.refreshTokens.clear();
  await phone.comeBack();
  await phone.see(/^Du er logget ut/);
  await phone.seeNoMore('Skriv inn navn');
  await phone.press('Logg inn');
  await phone.see('Skriv inn navn');
  expect(phone.views.some(({ props }) => props.text === 'Bestemor')).toBe(true);
});

test('completes a sign-in even if the network fails for a moment right afterwards', async ({ phone }) => {
  const { network } = phone;
  const browse = network.browse.bind(network);
  network.browse = async (...page) => {
    const link = await browse(...page);
    network.isThere = false;
    void setTimeout(1000).then(() => {
      network.isThere = true;
    });
    return link;
  };
  await signIn(phone);
});
