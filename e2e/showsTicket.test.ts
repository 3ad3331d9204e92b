import type { Page } from '@playwright/test';
import { beginScenario } from '../backend/scenarios.ts';
import { isServicePath } from '../backend/servicePaths.ts';
import type { Backend } from '../backend/startBackend.ts';
import { buyTrip } from '../backend/tickets/buyTrip.ts';
import type { BoughtTrip } from '../backend/tickets/trips.ts';
import { findTrip, type Trip } from '../backend/travel/timetable.ts';
import {
  comeBack,
  expect,
  expectAccessible,
  openMenu,
  restart,
  startOnHomeTab,
  startSignedIn,
  tab,
  testWithFailures,
  waitUntilStored,
} from './openApp.ts';
import { button } from './purchase.ts';
import { readCode } from './readCode.ts';

const journey = { from: 'OSL', to: 'DRM', date: '2026-12-22T11:30:00+01:00' };

/** Signs in and waits until the phone can show the ticket without a network. */
async function fetchTickets(page: Page, { world }: Backend): Promise<void> {
  await page.clock.install({ time: world.now() });
  await startSignedIn(page);
  await expect.poll(() => countCodeRequests(world)).toBe(1);
  await waitUntilStored(page);
}

/** Makes one answer contain no tickets, as when a service behind the backend is down. */
async function hearOfNone(page: Page, backend: Backend): Promise<void> {
  const path = '/user/users/100001/trips';
  backend.fail({ path, status: 200, json: { tickets: [], trips: [] }, times: 1 });
  const answered = page.waitForResponse((response) => response.url().endsWith(path));
  await comeBack(page);
  expect(await (await answered).json()).toEqual({ tickets: [], trips: [] });
  await waitUntilStored(page);
}

/** Returns the timetable's entry for the first ride of a trip. */
function findRun({ itinerary }: BoughtTrip, { now }: Backend['world']): Trip {
  const { id = '', startDate = '' } = itinerary?.legs[0]?.serviceJourney ?? {};
  const run = findTrip(id, startDate, now().getTime() / 60_000);
  if (!run) throw new Error('The timetable lacks this ride');
  return run;
}

const countCodeRequests = ({ requests }: Backend['world']) =>
  requests.filter(({ path }) => path === '/user/validationdata').length;

testWithFailures('shows today’s picture and code with one press, also offline', async ({ page, backend }) => {
  await buyTrip(backend.world, journey);
  await fetchTickets(page, backend);

  backend.fail({ path: '/user', status: 500 });
  await restart(page);
  await expect(tab(page, 'Hjem')).toHaveAttribute('aria-selected', 'true');
  await button(page, 'Vis billett').click();
  await expect(page.getByRole('heading', { name: 'Billett 1 av 2' })).toBeFocused();
  await expect(page.getByText('Voksen')).toBeVisible();
  await expect(page.getByLabel('Gyldig fra 11:53').first()).toBeVisible();
  await expectAccessible(page);
  await button(page, /Vis QR-kode$/)
    .first()
    .click();
  expect((await readCode(page))?.data).toBe('TAVO|900123|2026-12-22');
  await expect(page.getByText('1/2 billetter')).toBeVisible();
  await expectAccessible(page);
  await button(page, 'Vis dagens bilde').click();
  await expect(page.getByLabel('Gyldig fra 11:53').first()).toBeVisible();
  await page.clock.fastForward('00:55:00');
  await expect(page.getByLabel('Gyldig fra 11:53')).toHaveCount(0);
  expect(countCodeRequests(backend.world)).toBe(1);
});

testWithFailures('offers an update only after the ticket is closed', async ({ page, backend }) => {
  await buyTrip(backend.world, journey);
  await startOnHomeTab(page);
  await button(page, 'Vis billett').click();
  await expect(page.getByText('Voksen')).toBeVisible();
  beginScenario(backend.world, 'updateAvailable');
  await comeBack(page);
  const offer = page.getByText('Tavo-appen kan oppdateres');
  await page.waitForTimeout(1000); // in case a drawer opens late
  await expect(offer).toHaveCount(0);
  await button(page, 'Lukk').first().click();
  await expect(offer).toBeVisible();
});

testWithFailures(
  'keeps the tickets after one wrong empty answer, also after an offline restart',
  async ({ page, backend }) => {
    await buyTrip(backend.world, journey);
    await fetchTickets(page, backend);
    await hearOfNone(page, backend);
    backend.fail({ path: '/user', cut: true });
    await restart(page);
    await expect(button(page, /Oslo S.*Drammen/).first()).toBeVisible();
    await expect(page.getByText(/^Vi fikk ikke hentet billettene dine/)).toHaveCount(0);
    await button(page, 'Vis billett').click();
    await expect(page.getByText('Voksen')).toBeVisible();
  },
);

testWithFailures('keeps the ticket of a late train after one wrong empty answer', async ({ page, backend }) => {
  const { world } = backend;
  const trip = await buyTrip(world, journey);
  const run = findRun(trip, world);
  const { delay } = run;
  run.delay = 40;
  world.now = () => new Date(Date.parse(trip.latestValidTo) + 10 * 60_000);
  await fetchTickets(page, backend);
  await tab(page, 'Hjem').click();
  await expect(button(page, 'Vis billett')).toBeVisible();
  await hearOfNone(page, backend);
  await button(page, 'Vis billett').click();
  await expect(page.getByText('Voksen')).toBeVisible();
  run.delay = delay;
});

testWithFailures(
  'shows the ticket offline at the first press, and says if another screen can’t load',
  async ({ page, backend }) => {
    await buyTrip(backend.world, journey);
    const codeOfScreens = page.waitForResponse(/inspectionScreens/);
    await fetchTickets(page, backend);
    await (await codeOfScreens).finished();
    await tab(page, 'Hjem').click();
    await expect(button(page, 'Vis billett')).toBeVisible();

    await page.context().setOffline(true);
    await button(page, 'Vis billett').click();
    await button(page, /Vis QR-kode$/)
      .first()
      .click();
    expect((await readCode(page))?.data).toBe('TAVO|900123|2026-12-22');
    await button(page, 'Lukk').first().click();

    await openMenu(page);
    await expect(page.getByText('Vi fikk ikke åpnet denne siden')).toBeVisible();
    await expectAccessible(page);
    await page.context().setOffline(false);
    await expect(page.getByText('Vi fikk ikke åpnet denne siden')).toHaveCount(0);
  },
);

testWithFailures(
  'opens a trip from its card, with live data or, offline, with stored data',
  async ({ page, backend }) => {
    const trip = await buyTrip(backend.world, {
      ...journey,
      extras: { seats: [{ seats: ['23', '24'], carNumber: '5' }] },
    });
    await fetchTickets(page, backend);
    const card = page.getByRole('button', { name: /Oslo S.*Drammen.*Detaljer/ });
    const from = trip.itinerary?.legs[0]?.from;
    if (from) from.platform = '19';
    await tab(page, 'Hjem').click();
    await expect(card).toBeVisible();
    await expectAccessible(page);
    await card.click();
    await expect(page.getByText('1 voksen, 1 barn')).toBeVisible();
    await expect(page.getByText('Tirsdag 22. desember 2026, kl. 11:53')).toBeVisible();
    await expect(page.getByText('Vogn 5, sete 23, 24')).toBeVisible();
    await expect(page.getByText('Spor 19')).toBeVisible();
    await expectAccessible(page);

    backend.fail({ path: '/user', status: 500 });
    await restart(page);
    await card.click();
    await expect(page.getByText('Vogn 5, sete 23, 24')).toBeVisible();
    await button(page, 'Vis billett').last().click();
    await button(page, /Vis QR-kode$/)
      .first()
      .click();
    expect((await readCode(page))?.data).toBe('TAVO|900123|2026-12-22');
    expect(countCodeRequests(backend.world)).toBe(1);
  },
);

testWithFailures('shows the code offline even if the phone’s clock is a day behind', async ({ page, backend }) => {
  await buyTrip(backend.world, journey);
  await fetchTickets(page, backend);
  await page.route(
    ({ pathname }) => isServicePath(pathname),
    (route) => route.abort(),
  );
  await page.clock.setSystemTime('2026-12-21T10:00:00Z');
  await restart(page);
  await tab(page, 'Hjem').click();
  await page.getByRole('button', { name: /Oslo S.*Drammen.*Detaljer/ }).click();
  await button(page, 'Vis billett').last().click();
  await expect(page.getByRole('img', { name: 'Billettkontroll' }).first()).toBeVisible();
  expect((await readCode(page))?.data).toBe('TAVO|900123|2026-12-22');
});

testWithFailures('keeps the ticket of a cancelled train valid on the next one', async ({ page, backend }) => {
  const { world } = backend;
  const run = findRun(await buyTrip(world, journey), world);
  run.isCancelled = true;
  world.now = () => new Date('2026-12-22T14:30:00Z');
  await fetchTickets(page, backend);
  await tab(page, 'Hjem').click();
  await expect(button(page, /Oslo S.*Drammen.*Innstilt.*Detaljer/)).toBeVisible();
  await button(page, 'Vis billett').click();
  await expect(page.getByText(/^0[1-4]:\d\d:\d\d$/).first()).toBeVisible();
  run.isCancelled = false;
});
