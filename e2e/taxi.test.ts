import type { Page } from '@playwright/test';
import type { Backend } from '../backend/startBackend.ts';
import { setRideStatus } from '../backend/taxi/taxiRoutes.ts';
import { approvePayment, getTaxis } from '../backend/taxi/taxis.ts';
import {
  closeApp,
  comeBack,
  expect,
  expectAccessible,
  restart,
  seenText,
  signIn,
  startOnHomeTab,
  tab,
  test,
  testWithFailures,
} from './openApp.ts';
import { approveInVipps, chooseAddresses, chooseOffer, HERE, offer, openVipps } from './orderTaxi.ts';
import { button, findJourneys, getBodies, journeys } from './purchase.ts';

test.use({ permissions: ['geolocation'], geolocation: HERE });

const getPriceRequests = ({ world }: Backend) =>
  world.requests.filter(({ path }) => path.includes('price-request')).map(({ path }) => path);
const isOrdered = (page: Page) => expect(seenText(page, 'Taxien er bestilt')).toBeVisible();

test('orders a taxi for now, follows the car and rates the ride', async ({ page, backend }) => {
  await page.goto('/taxi');
  await expectAccessible(page);
  await button(page, 'Nå').click();
  await button(page, 'Min posisjon').click();
  await page.getByLabel('Til', { exact: true }).fill('Rosenveien 5');
  await page
    .getByRole('button', { name: /^Rosenveien 5\. / })
    .first()
    .click();
  await expect(page.getByText(/^Reisetid: \d+ - \d+ min$/)).toBeVisible();
  await expectAccessible(page);

  await button(page, 'Bestill taxi').click();
  await offer(page).click();
  await signIn(page, () => button(page, 'Logg inn').click());
  await expect(page.getByText('Logg inn for å bestille taxi')).toHaveCount(0);
  await expect(offer(page)).toBeVisible();
  expect(getPriceRequests(backend)).toEqual(['/taxi/price-request/anonymous', '/taxi/price-request/100001']);
  await expectAccessible(page);
  await offer(page).click();
  await button(page, 'Skriv en melding til bilen').click();
  await page.getByLabel('Melding til bilen.').fill('Ring på');
  await page.getByRole('button', { name: /^Bekreft melding/ }).click();
  await expectAccessible(page);

  const vipps = await openVipps(page);
  expect(getBodies(backend, '/taxi/payments')).toEqual([{ offerId: 'o3', messageToDriver: 'Ring på' }]);
  await expect(page.getByText('Gå til Vipps')).toBeVisible();
  await expectAccessible(page);
  await approveInVipps(vipps);
  await button(page, 'Følg bilen i kartet').click();

  const car = { carId: 'AB 1234', latitude: 59.92, longitude: 10.74 };
  setRideStatus(backend.world, 't1', { status: 'ON_ITS_WAY', car });
  await expect(seenText(page, 'Bil AB 1234 er på vei til')).toBeVisible();
  await expectAccessible(page);
  setRideStatus(backend.world, 't1', { status: 'FINISHED' });
  await button(page, '3 stjerner').click();
  await page.getByRole('checkbox', { name: 'Sen.' }).click();
  await button(page, 'Send inn tilbakemeldingen').click();
  await expect(seenText(page, 'Takk for tilbakemeldingen')).toBeVisible();
  await expectAccessible(page);
  expect(getTaxis(backend.world).rides[0]?.rating).toEqual({ ratingScore: 3, message: '', tags: ['Sen'] });
});

test('orders a taxi for tomorrow, adds it to the calendar and cancels it', async ({ page }) => {
  await page.goto('/taxi');
  await button(page, 'Senere').click();
  await page.getByRole('spinbutton', { name: 'Dato' }).press('ArrowDown');
  for (let hour = 12; hour < 14; hour += 1) await page.getByRole('spinbutton', { name: 'Time' }).press('ArrowDown');
  for (let minute = 0; minute < 30; minute += 5) {
    await page.getByRole('spinbutton', { name: 'Minutt' }).press('PageDown');
  }
  await button(page, 'Bekreft tid').click();
  await button(page, 'Tilbake').click();
  await expect(button(page, 'Onsdag, 23. desember, kl. 14:30')).toBeVisible();
  await button(page, 'Onsdag, 23. desember, kl. 14:30').click();
  await button(page, 'Bekreft tid').click();
  await chooseAddresses(page);
  await button(page, 'Bestill taxi').click();
  await offer(page).click();
  await signIn(page, () => button(page, 'Logg inn').click());
  await expect(page.getByText('Logg inn for å bestille taxi')).toHaveCount(0);
  await offer(page).click();
  await approveInVipps(await openVipps(page));
  await button(page, 'Legg til i kalenderen').click();
  const calendar = await page.evaluate(() => localStorage.getItem('host.calendar'));
  expect(JSON.parse(calendar ?? '')[0].slice(0, 4)).toEqual([
    'Taxi med Byens Taxi',
    'Kirkegata 5',
    '2026-12-23T14:30:00+01:00',
    '2026-12-23T15:00:00+01:00',
  ]);

  await button(page, 'Gå til Hjem-skjermen').click();
  await page.getByRole('button', { name: /Kirkegata 5.*Rosenveien 5/ }).click();
  await expectAccessible(page);
  await button(page, 'Avbestill eller endre').click();
  await button(page, 'Avbestill turen med taxi').click();
  await button(page, 'Avbestill turen med taxi').last().click();
  await expect(page.getByText('Avbestilt', { exact: true })).toBeVisible();
  await expect(button(page, 'Avbestill eller endre')).toHaveCount(0);
  await button(page, 'Tilbake').click();
  await expect(page.getByRole('button', { name: /Kirkegata 5.*Rosenveien 5/ })).toHaveCount(0);
});

test('says that a ride can’t be cancelled once a car is on its way', async ({ page, backend }) => {
  await chooseOffer(page);
  await approveInVipps(await openVipps(page));
  await isOrdered(page);
  setRideStatus(backend.world, 't1', { status: 'UNASSIGNED' }); // no car is assigned by itself
  await button(page, 'Følg bilen i kartet').click();
  await button(page, 'Se reisedetaljer').click();
  await button(page, 'Avbestill eller endre').click();
  await button(page, 'Avbestill turen med taxi').click();
  setRideStatus(backend.world, 't1', { status: 'ON_ITS_WAY' });
  await button(page, 'Avbestill turen med taxi').last().click();
  await expect(page.getByText('Turen ble ikke avbestilt')).toBeVisible();
  await expectAccessible(page);
});

test('shows time and addresses in landscape with large text, even below a long notice', async ({ page }) => {
  const message = 'Beregn god tid: det er lang ventetid på taxi i hele Oslo-området i helgen. '.repeat(5);
  const taxiMessage = { id: 'taxi', title: 'Lang ventetid', message, publishedAt: '2026-12-22T08:00:00Z' };
  await page.request.post('/control/ticker-messages', { data: { norway: { taxiMessage } } });
  await page.setViewportSize({ width: 844, height: 390 });
  await page.addInitScript(() => window === window.top && localStorage.setItem('tavo.fontScale', '2'));
  await page.goto('/taxi');
  await expect(page.getByRole('heading', { name: 'Lang ventetid' })).toBeInViewport();
  await expect(button(page, 'Nå')).toBeInViewport();
  await button(page, 'Nå').click();
  await expect(button(page, 'Min posisjon')).toBeInViewport({ ratio: 1 });
  await chooseAddresses(page);
  await expect(button(page, 'Bestill taxi')).toBeInViewport({ ratio: 1 });
});

testWithFailures('finds prices at the next search after a failed one', async ({ page, backend }) => {
  backend.fail({ path: '/taxi/price-request', status: 500, times: 1 });
  await page.goto('/taxi');
  await button(page, 'Nå').click();
  await chooseAddresses(page);
  await button(page, 'Bestill taxi').click();
  await expect(page.getByText('Vi fant ingen taxi')).toBeVisible();
  await expectAccessible(page);
  await button(page, 'Endre søket').click();
  await button(page, 'Bestill taxi').click();
  await expect(offer(page)).toBeVisible();
});

testWithFailures('keeps the chosen address if the phone finds its position late', async ({ page, backend }) => {
  await page.goto('/taxi');
  await button(page, 'Nå').click();
  backend.fail({ path: '/taxi/address', delay: 4000, times: 1 });
  const late = page.waitForResponse(/taxi\/address/);
  await button(page, 'Min posisjon').click();
  await chooseAddresses(page);
  await late;
  await expect(button(page, 'Bestill taxi')).toBeVisible();
  await expect(page.getByLabel('Fra', { exact: true })).toHaveValue('Kirkegata 5');
});

testWithFailures('fetches new prices instead of paying an old one', async ({ page, backend }) => {
  await chooseOffer(page);
  const asked = getPriceRequests(backend).length;
  await page.clock.fastForward('11:00');
  await button(page, 'Betal med Vipps').click();
  await expect(seenText(page, 'Prisene er for gamle').or(page.getByText('Prisene er for gamle')).first()).toBeVisible();
  await button(page, 'OK').click();
  await expect(offer(page)).toBeVisible();
  expect(getPriceRequests(backend).length).toBeGreaterThan(asked);
  expect(getBodies(backend, '/taxi/payments')).toEqual([]);
});

testWithFailures('continues the same payment if the answer to its start was lost', async ({ page, backend }) => {
  await chooseOffer(page);
  getTaxis(backend.world).areStartsLost = true;
  await button(page, 'Betal med Vipps').click();
  await expect(page.getByText('Vi vet ikke om betalingen kom i gang')).toBeVisible();
  getTaxis(backend.world).areStartsLost = false;
  await button(page, 'OK').click();
  await approveInVipps(await openVipps(page));
  await isOrdered(page);
  expect(getTaxis(backend.world).payments.size).toBe(1);
});

testWithFailures('says without a network that no taxi is ordered, and orders it later', async ({ page, backend }) => {
  await chooseOffer(page);
  await page.context().setOffline(true);
  await button(page, 'Betal med Vipps').click();
  await expect(page.getByRole('dialog')).toContainText(/Du er uten nett.*Ingen taxi er bestilt/);
  await expectAccessible(page);
  await button(page, 'OK').click();
  await page.context().setOffline(false);
  await approveInVipps(await openVipps(page));
  await isOrdered(page);
  expect(getTaxis(backend.world).payments.size).toBe(1);
});

/** Starts another order from an existing one, up to its payment. */
async function orderTo(page: Page, door: string): Promise<void> {
  await page.getByLabel('Til', { exact: true }).fill(door);
  await page
    .getByRole('button', { name: new RegExp(`^${door}\\. `) })
    .first()
    .click();
  await button(page, 'Bestill taxi').click();
  await page
    .getByRole('button', { name: /Fjordtaxi/ })
    .filter({ visible: true })
    .click();
  await button(page, 'Betal med Vipps').filter({ visible: true }).click();
}

const earlierOrder = (page: Page) => page.getByRole('dialog').filter({ hasText: 'Du har allerede begynt' });

testWithFailures(
  'names an order with an unconfirmed payment before another taxi is paid',
  async ({ page, backend }) => {
    await chooseOffer(page);
    getTaxis(backend.world).areStartsLost = true;
    await button(page, 'Betal med Vipps').click();
    await expect(page.getByText('Vi vet ikke om betalingen kom i gang')).toBeVisible();
    getTaxis(backend.world).areStartsLost = false;
    await button(page, 'OK').click();
    for (let step = 0; step < 2; step += 1) await button(page, 'Tilbake').filter({ visible: true }).last().click();
    await orderTo(page, 'Storgata 9');
    await expect(earlierOrder(page)).toContainText(/Rosenveien 5.*Byens Taxi/);
    await expectAccessible(page);
    const vipps = await openVipps(page, () => button(page, 'Gå til betalingen').click());
    await vipps.getByRole('button', { name: 'Avbryt', exact: true }).click();
    await expect(page.getByText('Betalingen ble avbrutt')).toBeVisible();
    expect(getTaxis(backend.world).payments.size).toBe(1);
  },
);

testWithFailures('charges for one taxi only if the app ends while Vipps is open', async ({ page, backend }) => {
  await chooseOffer(page);
  const first = await openVipps(page);
  await restart(page);
  await page.goto('/taxi');
  await button(page, 'Nå').click();
  await page.getByLabel('Fra', { exact: true }).fill('Kirkegata 5');
  await page
    .getByRole('button', { name: /^Kirkegata 5\. / })
    .first()
    .click();
  await orderTo(page, 'Storgata 9');
  await expect(earlierOrder(page)).toContainText('Rosenveien 5');
  await approveInVipps(first);
  await expect.poll(() => getTaxis(backend.world).rides.length).toBe(1);
  await page.getByRole('button', { name: 'Lukk' }).filter({ visible: true }).last().click();
  await button(page, 'Betal med Vipps').filter({ visible: true }).click();
  await expect(page.getByText('Du har allerede bestilt en taxi')).toBeVisible();
  await expectAccessible(page);
  await button(page, 'Se bestillingen').click();
  await isOrdered(page);
  expect(getTaxis(backend.world).payments.size).toBe(1);
});

testWithFailures('offers no new order before the payment is settled', async ({ page, backend }) => {
  await chooseOffer(page);
  backend.fail({ path: '/taxi/payments/', status: 500, times: 2 });
  const vipps = await openVipps(page);
  backend.fail({ path: '/taxi/payments/', status: 500 });
  await expect(page.getByText('Vi vet ikke om taxien ble bestilt.')).toBeVisible();
  await expectAccessible(page);
  await expect(page.getByRole('button').filter({ visible: true })).toHaveText(['Gå til Hjem-skjermen', 'Sjekk igjen']);
  await button(page, 'Sjekk igjen').click();
  await approveInVipps(vipps);
  await expect(page.getByText('Vi vet ikke om taxien ble bestilt.')).toBeVisible();
  backend.world.failures = [];
  await isOrdered(page);
});

testWithFailures('orders the taxi if a cancelled payment is approved after all', async ({ page, backend }) => {
  await chooseOffer(page);
  const vipps = await openVipps(page);
  await vipps.getByRole('button', { name: 'Avbryt', exact: true }).click();
  await expect(page.getByText('Betalingen ble avbrutt')).toBeVisible();
  await expectAccessible(page);
  approvePayment(backend.world, [...getTaxis(backend.world).payments.keys()][0]);
  await isOrdered(page);
  await page.goBack(); // the payment can't be reached by going back
  await expect(tab(page, 'Hjem')).toBeVisible();
});

testWithFailures('lets the traveller pay another order after a cancelled payment', async ({ page, backend }) => {
  await chooseOffer(page);
  const vipps = await openVipps(page);
  await vipps.getByRole('button', { name: 'Avbryt', exact: true }).click();
  await expect(page.getByText('Betalingen ble avbrutt')).toBeVisible();
  await expect(button(page, 'Gå til Hjem-skjermen').filter({ visible: true })).toHaveCount(1);
  await page.context().setOffline(true);
  await button(page, 'Nytt søk').click();
  await expect(button(page, 'Bestill taxi')).toBeVisible();
  await page.context().setOffline(false);
  await button(page, 'Bestill taxi').click();
  await offer(page).click();
  await approveInVipps(await openVipps(page));
  await isOrdered(page);
  expect(getTaxis(backend.world).payments.size).toBe(2);
});

testWithFailures('says only once that the company can’t take the ride', async ({ page, backend }) => {
  await chooseOffer(page);
  await openVipps(page);
  const [payment] = getTaxis(backend.world).payments.values();
  Object.assign(payment ?? {}, { status: 'ERROR', errorCause: 'COULD_NOT_ACCEPT_TRIP' });
  await expect(page.getByText('Selskapet kunne ikke ta turen')).toBeVisible();
  await button(page, 'Gå til hjemskjermen').click();
  await expect(tab(page, 'Hjem')).toBeVisible();
  await page.waitForTimeout(1000); // in case the message comes late
  await expect(page.getByText(/Det kommer ingen taxi/)).toHaveCount(0);
});

for (const [who, leave] of [
  ['whose app ends', restart],
  ['who goes home', (page: Page) => button(page, 'Gå til Hjem-skjermen').click()],
] as const) {
  testWithFailures(
    `a traveller ${who} during the payment finds the taxi on the home screen`,
    async ({ page, backend }) => {
      await chooseOffer(page);
      const vipps = await openVipps(page);
      await leave(page);
      await approveInVipps(vipps);
      await expect.poll(() => getTaxis(backend.world).rides.length).toBe(1);
      await comeBack(page);
      await tab(page, 'Hjem').click();
      await page.getByRole('button', { name: /Kirkegata 5.*Rosenveien 5/ }).click();
      for (const name of ['Se reisedetaljer', 'Tilbake', 'Se reisedetaljer']) {
        await button(page, name).filter({ visible: true }).click(); // leaves the map and returns to it
      }
    },
  );
}

testWithFailures(
  'asks for a rating once no other screen is open, unless the ride is already rated',
  async ({ page, backend }) => {
    await chooseOffer(page);
    await approveInVipps(await openVipps(page));
    await isOrdered(page);
    setRideStatus(backend.world, 't1', { status: 'FINISHED' });
    const [ride] = getTaxis(backend.world).rides;
    for (const [rating, questions] of [
      [{ ratingScore: 5 }, 0],
      [undefined, 1],
    ] as const) {
      Object.assign(ride ?? {}, { rating: undefined });
      await closeApp(page);
      await page.goto('/taxi');
      await expect(button(page, 'Nå')).toBeVisible();
      await page.waitForTimeout(1000); // in case the question comes late
      await expect(button(page, '3 stjerner')).toHaveCount(0);
      Object.assign(ride ?? {}, { rating });
      await button(page, 'Lukk').click();
      await expect(tab(page, 'Hjem')).toBeVisible();
      await page.waitForTimeout(1000);
      await expect(button(page, '3 stjerner')).toHaveCount(questions);
    }
  },
);

testWithFailures('says that the traveller missed the taxi, and asks for no rating', async ({ page, backend }) => {
  await chooseOffer(page);
  await approveInVipps(await openVipps(page));
  await button(page, 'Følg bilen i kartet').click();
  setRideStatus(backend.world, 't1', { status: 'NO_SHOW' });
  await expect(page.getByRole('heading', { name: 'Du møtte ikke opp' })).toBeVisible();
  await button(page, 'Gå til Hjem-skjermen').last().click();
  await expect(tab(page, 'Hjem')).toHaveAttribute('aria-selected', 'true');
  await expect(button(page, '3 stjerner')).toHaveCount(0);
});

testWithFailures('finds trains and shows tickets even if the taxi service is down', async ({ page, backend }) => {
  backend.reset('sampleTickets');
  backend.fail({ path: '/taxi/', status: 500 });
  await startOnHomeTab(page);
  await expect(page.getByRole('button', { name: /Avgang .*Detaljer/ }).first()).toBeVisible();
  await tab(page, 'Søk og kjøp').click();
  await findJourneys(page, 'Oslo S', 'Lillestrøm');
  await expect(journeys(page).first()).toBeVisible();
  await expect(page.getByRole('button', { name: /^Taxi/ }).filter({ visible: true })).toHaveCount(0);
  const suggestions = backend.world.requests.filter(({ path }) => path.startsWith('/taxi/suggestion'));
  expect(suggestions.length).toBeLessThanOrEqual(2);
});

test('introduces a first-time traveller, who then chooses an address on the map', async ({ page }) => {
  await page.addInitScript(() => localStorage.setItem('hasSeenTaxiOnboarding', 'false'));
  await page.goto('/');
  await tab(page, 'Søk og kjøp').click();
  await page.getByRole('button', { name: /^Taxi/ }).click();
  await expect(page.getByRole('heading', { name: 'Finn den beste taxien' })).toBeVisible();
  await expectAccessible(page);
  await button(page, 'Bestill taxi').click();
  await button(page, 'Nå').click();
  await button(page, 'Velg i kartet').click();
  const confirm = button(page, 'Bekreft adresse').and(page.locator(':not([aria-disabled=true])'));
  await expect(confirm).toBeVisible();
  await expectAccessible(page);
  // The map first zooms in by itself, and an address outside of it can't be confirmed.
  await expect(async () => {
    if (await confirm.isVisible()) await confirm.click();
    await expect(page.getByLabel('Fra', { exact: true })).toHaveValue(/^\D+ \d+$/, { timeout: 5_000 });
  }).toPass();
});
