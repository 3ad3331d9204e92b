import { getPaidOrders } from '../zoneTicket.ts';
import { expect, test } from './openPhone.ts';
import { approveInVipps } from './payments.ts';
import { Phone } from './phone.ts';
import { payByCard, signIn } from './purchase.ts';
import { isField } from './screen.ts';

test('buys a zone ticket for a friend, whose app first starts with the ticket’s link', async ({
  phone,
  system,
  backend,
}) => {
  await signIn(phone);
  await phone.press('Søk og kjøp');
  await phone.press(/^Lokalbillett/);
  await phone.press(/^Vovav/);
  await phone.press('Tilbake');
  await phone.press('Sone 1');
  await phone.press('Sone 12');
  await phone.press('1 voksen.Endre reisende');
  await phone.press('Send billetten til noen andre');
  await phone.press('Bekreft');
  await phone.press('Til betaling');
  await phone.press('Endre betalingsmåte');
  await phone.press(/^Vipps/);
  await phone.press('Betal med Vipps');
  await approveInVipps(phone);
  await phone.press('Send billett');
  expect(getPaidOrders(backend)).toHaveLength(1);

  const [link = ''] = /http\S+/.exec(phone.app.otherApps.shared ?? '') ?? [];
  const friend = new Phone(system, backend, {}, { link });
  friend.owner = 'sven';
  await friend.press('Logg inn');
  await friend.press('Hent billett');
  await friend.see(/Enkeltbillett, Sone/);
  expect([...friend.faults]).toEqual([]);
  friend.stop();
});

test('suggests a ticket for the zone of the traveller’s position', async ({ phone }) => {
  phone.memory.permissions.position = 'granted';
  await phone.press('Søk og kjøp');
  await phone.press(/^Lokalbillett/);
  await phone.see('Gyldig i Sone 1, 1 time');
  expect(phone.views.filter(isField).map(({ props }) => props.text)).toEqual(['Min posisjon', 'Sone 1']);
});

test('lets the traveller choose company and zones if only a rough position is allowed', async ({ phone }) => {
  phone.memory.permissions.position = 'rough';
  await phone.press('Søk og kjøp');
  await phone.press(/^Lokalbillett/);
  await phone.press(/^Vovav/);
  await phone.press('Tilbake');
  expect(phone.views.filter(isField).map(({ props }) => props.text)).toEqual(['', '']);
});

test('a ticket is valid from now on, even if the phone’s clock is hours ahead', async ({ phone }) => {
  phone.clockLead = 3 * 3_600_000;
  phone.restart();
  phone.memory.permissions.position = 'granted';
  await signIn(phone);
  await phone.press('Søk og kjøp');
  await phone.press(/^Lokalbillett/);
  await payByCard(phone);
  const isRunning = /^Gyldig til 22. desember 2026, kl. 12:0/;
  await phone.see(isRunning);
  phone.isOffline = true;
  phone.restart();
  await phone.see(isRunning);
});
