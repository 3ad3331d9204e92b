import { setTimeout } from 'node:timers/promises';
import { getSales } from '../../backend/orders/orderStore.ts';
import { getBodies } from '../purchase.ts';
import { chooseTrainTicket, fillPlaces } from '../steps.ts';
import { expect, test } from './openPhone.ts';
import { beginPurchase, findJourneys, signIn } from './purchase.ts';
import { isField } from './screen.ts';

/** Milliseconds after which the app stops waiting for its storage. */
const TOO_LONG = 6000;

test('shows the ticket after a restart if the app ended during the payment', async ({ phone, backend }) => {
  getSales(backend.world).fixedPrices = true;
  await signIn(phone);
  await beginPurchase(phone, 'Oslo S', 'Bergen stasjon');
  await chooseTrainTicket(phone, 'Lavpris');
  await phone.press('Til betaling');
  await phone.press('Betal med Visa');
  await expect.poll(() => phone.views.some(({ name }) => name === 'RNCWebView')).toBe(true);
  phone.stop();
  await phone.answerBank(); // only the bank and the backend know about it
  phone.restart();
  await phone.press('Hjem');
  await phone.press(/Avgang i morgen/);
  await phone.press(/Vis billett/);
  await phone.see('Vogn 3');
  expect([...getSales(backend.world).orders.values()].map(({ status }) => status)).toEqual(['PAID']);
});

test('keeps the login and tickets if the app starts while the phone is locked', async ({ phone, backend }) => {
  backend.reset('sampleTickets');
  await signIn(phone);
  await phone.press('Hjem');
  await phone.see('Vis billett');
  const unlock = phone.lock();
  phone.restart();
  await setTimeout(TOO_LONG);
  unlock();
  await phone.comeBack();
  await phone.press('Hjem');
  await phone.see('Vis billett');
  await phone.press('Meny');
  await phone.see('Min profil');
  await phone.seeNoMore('Logg inn');
  backend.world.logs = []; // clears the expected log entry: the phone didn't answer
});

test('keeps typed text in a sheet when the phone turns or its text size changes', async ({ phone, backend }) => {
  backend.reset('sampleTickets');
  await signIn(phone);
  await phone.press('Hjem');
  await phone.press(/Bergen stasjon.*Detaljer$/);
  await phone.press('Send kvittering');
  await phone.type('E-postadresse', 'ola@example.com');
  for (const [isOnItsSide, fontScale] of [
    [true, 1],
    [true, 2],
    [false, 2],
  ] as const) {
    await phone.reshape(isOnItsSide, fontScale);
    expect(phone.views.findLast(isField)?.props.text).toBe('ola@example.com');
  }
});

test('uses the position after the phone’s settings allow it', async ({ phone }) => {
  await phone.press('Søk og kjøp');
  await phone.press('Reise fra');
  await phone.press('Min posisjon');
  await phone.press('Innstillinger');
  phone.memory.permissions.position = 'granted';
  await phone.comeBack();
  await phone.see('Steder i nærheten');
  await phone.press('Min posisjon');
  await phone.seeNoMore('Handling kreves');
});

test('starts a waiting search once the phone finds its position', async ({ phone, backend }) => {
  phone.memory.permissions.position = 'granted';
  await phone.press('Søk og kjøp');
  await phone.press('Reise fra');
  await phone.press('Min posisjon');
  await fillPlaces(phone, { 'Reise til': 'Bergen stasjon' });
  phone.memory.isInValley = true;
  await phone.press('Bekreft filtervalg');
  await phone.see(/^Vi finner ikke posisjonen din. Vi leter videre/);
  phone.memory.isInValley = false;
  await phone.see(/^Fra .* Reisetid/);
  backend.world.logs = []; // clears the expected log entry: no position in time
});

test('searches from the real time, both with a wrong clock and after its correction', async ({ phone, backend }) => {
  for (const hoursAhead of [3, 0]) {
    phone.clockLead = hoursAhead * 3_600_000;
    phone.restart();
    backend.world.requests.length = 0;
    await findJourneys(phone, 'Oslo S', 'Bergen stasjon');
    await phone.see(/^Fra .* Reisetid/);
    const [search] = getBodies(backend, '/search');
    expect(search).toMatchObject({ date: expect.stringMatching(/^2026-12-22T11:/) });
  }
});
