import { setTimeout } from 'node:timers/promises';
import { buyTrip } from '../../backend/tickets/buyTrip.ts';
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

test('asks for a new login above a drawer, which then still has its text', async ({ phone, backend }) => {
  await buyTrip(backend.world, { from: 'OSL', to: 'DRM', date: '2026-12-22T14:00:00+01:00' });
  await signIn(phone);
  await phone.press('Hjem');
  await phone.see(/^Oslo S.*Drammen/);
  phone.stop();
  phone.memory.secrets.delete('loginInfo');
  phone.restart();
  // The backend refuses the old login, which would end a later wait.
  await expect.poll(() => phone.faults.size).toBeGreaterThan(0);
  await phone.press('Ikke nå');
  await phone.press(/^Oslo S.*Drammen/);
  await phone.press('Send kvittering');
  await phone.type('E-postadresse', 'ola@example.com');
  await phone.press('Send kvittering');
  await phone.press('Logg inn');
  await phone.seeNoMore('Logg inn på nytt');
  await setTimeout(500); // the app takes a moment to show the new login
  await phone.press('Send kvittering');
  await phone.see('Kvitteringen er sendt');
  await phone.see('ola@example.com');
  phone.faults.clear();
  backend.world.logs = [];
});

for (const [screen, opener, field, text] of [
  ['Mine billetter og reiser', 'Hent billett med kode', 'Kode', 'ABC-12'],
  ['Mine steder', 'Legg til Hjem', 'Søk opp sted', 'Berge'],
] as const) {
  test(`a drawer in “${screen}” makes way for the question to sign in again, and comes back with its text`, async ({
    phone,
    backend,
  }) => {
    backend.world.tokenLifetime = 5;
    await signIn(phone);
    await phone.press('Meny');
    await phone.press(screen);
    await phone.press(opener);
    await phone.type(field, text);
    await setTimeout(5000);
    backend.world.refreshTokens.clear();
    await phone.comeBack();
    await phone.press('Logg inn');
    await expect.poll(() => phone.views.some(({ props }) => props.text === text)).toBe(true);
    await phone.press(/^Lukk/);
    await expect.poll(() => phone.views.some(({ props }) => props.text === text)).toBe(false);
    backend.world.logs = [];
  });
}

test('a drawer that comes back after a sign-in elsewhere waits for its own screen', async ({ phone, backend }) => {
  await signIn(phone);
  await phone.press('Meny');
  await phone.press('Mine steder');
  await phone.press('Legg til');
  await phone.see('Søk opp sted');
  backend.world.refreshTokens.clear();
  await phone.comeBack(3_600_000);
  await phone.see(/^Du er logget ut/);
  phone.app.openLink('com.tavo://canopy');
  await phone.press('Logg inn for å bli medlem');
  await phone.press('Logg inn');
  await phone.press('Bli medlem');
  await phone.press('Tilbake');
  await phone.see('Søk opp sted');
  backend.world.logs = [];
});

test('a ticket that an inspector is looking at stays when the login ends', async ({ phone, backend }) => {
  backend.reset('olderTickets');
  backend.world.tokenLifetime = 5;
  await signIn(phone);
  await phone.press('Meny');
  await phone.press('Mine billetter og reiser');
  await phone.press('Vis billett');
  await phone.press(/^Enkeltbillett: Oslo S.*Hamar$/);
  await phone.see('Trykk for å vise QR-koden');
  await setTimeout(5000);
  backend.world.refreshTokens.clear();
  await phone.comeBack();
  await setTimeout(1000);
  await phone.see('Trykk for å vise QR-koden');
  await phone.press('Lukk');
  await phone.see(/^Du er logget ut/);
  backend.world.logs = [];
});
