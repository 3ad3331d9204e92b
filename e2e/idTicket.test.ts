import type { Page } from '@playwright/test';
import { getContracts } from '../backend/id-tickets/contracts.ts';
import { getTokens } from '../backend/id-tickets/tokens.ts';
import type { Backend } from '../backend/startBackend.ts';
import { buyTrip } from '../backend/tickets/buyTrip.ts';
import {
  comeBack,
  expect,
  expectAccessible,
  openLogin,
  openMenu,
  restart,
  signIn,
  startOnHomeTab,
  tab,
  testWithFailures as test,
  waitUntilStored,
} from './openApp.ts';
import { button } from './purchase.ts';

const card = (page: Page) => page.getByRole('button', { name: /Sone 1, Sone 2V.*Detaljer/ });

async function open(page: Page, { world }: Backend, name?: string): Promise<void> {
  await page.clock.install({ time: world.now() });
  await startOnHomeTab(page, name);
}

const getLiveTokens = ({ world }: Backend) => getTokens(world).filter(({ state }) => state === 'live');
const countRequests = ({ world }: Backend) =>
  world.requests.filter(({ path }) => path.startsWith('/id-ticket/')).length;

/** The shape of the code's dark modules, as an inspector's scanner sees it. */
const readShape = (page: Page) =>
  page.getByLabel('Billettkontroll', { exact: true }).first().locator('path').getAttribute('d');

async function showCode(page: Page): Promise<void> {
  await button(page, 'Vis billett').last().click();
  await expect(page.getByText('1/2 billetter')).toBeVisible();
  const first = await readShape(page);
  await page.clock.fastForward(10_000);
  await expect.poll(() => readShape(page)).not.toBe(first);
}

test('shows an ID ticket with a changing code, also offline', async ({ page, backend }) => {
  backend.reset('idTickets');
  await open(page, backend);
  await expect(card(page)).toBeVisible();
  await expectAccessible(page);
  await waitUntilStored(page);
  await card(page).click();
  await expect(page.getByText('ENT7001')).toBeVisible();
  await expectAccessible(page);
  await showCode(page);
  await expectAccessible(page);

  for (const path of ['/user', '/id-ticket']) backend.fail({ path, cut: true });
  await restart(page);
  await tab(page, 'Hjem').click();
  await expect(page.getByText(/^Har du flere billetter, kommer de/)).toBeVisible();
  await card(page).click();
  await expect(page.getByText('Totalpris: 1 345,50 kr')).toBeVisible();
  await showCode(page);
  expect(getLiveTokens(backend)).toHaveLength(1);
});

test('keeps an ID ticket unchanged if the service leaves out data, also after a restart', async ({ page, backend }) => {
  backend.reset('idTickets');
  await open(page, backend);
  await expect(card(page)).toBeVisible();
  await waitUntilStored(page);
  for (const contract of getContracts(backend.world)) Object.assign(contract, { state: null });
  const countLoads = () => backend.world.requests.filter(({ path }) => path === '/id-ticket/app/contracts').length;
  for (let load = 0; load < 3; load += 1) {
    const before = countLoads();
    await page.clock.fastForward(10_000);
    await comeBack(page);
    await expect.poll(countLoads).toBeGreaterThan(before);
  }
  await waitUntilStored(page);
  await expect(card(page)).toBeVisible();
  await restart(page);
  await tab(page, 'Hjem').click();
  await expect(card(page)).toBeVisible();
});

test('a slow ID-ticket service or an odd contract doesn’t hold up other tickets', async ({ page, backend }) => {
  backend.reset('idTickets');
  const [first] = getContracts(backend.world);
  Object.assign(first?.customerPurchasePackages[0] ?? {}, { validInZones: [{ type: 'ZONE9', description: 'Sone 9' }] });
  await buyTrip(backend.world, { from: 'OSL', to: 'DRM', date: '2026-12-22T11:30:00+01:00' });
  backend.fail({ path: '/id-ticket', delay: 4000 });
  await open(page, backend);
  await expect(page.getByRole('button', { name: /Oslo S.*Drammen.*Detaljer/ })).toBeVisible();
  await expect(page.getByText(/^Sone 9/)).toHaveCount(0);
  await expect(page.getByText(/^Sone 9, Sone 1/)).toBeAttached();
  await expect(page.getByText('Sone 1', { exact: true })).toBeAttached();
});

test('renews and replaces the token, and keeps the ticket and one live token', async ({ page, backend }) => {
  backend.reset('idTickets');
  await open(page, backend);
  await expect(card(page)).toBeVisible();
  for (const code of ['TOKEN_MUST_BE_RENEWED', 'TOKEN_MUST_BE_REPLACED']) {
    const [before] = getLiveTokens(backend);
    backend.fail({ path: '/id-ticket/app/contracts', status: 403, json: { code }, times: 1 });
    await comeBack(page);
    await expect.poll(() => getLiveTokens(backend).map(({ tokenId }) => tokenId)).not.toContain(before?.tokenId);
    await expect(card(page)).toBeVisible();
  }
  expect(getLiveTokens(backend)).toHaveLength(1);
  await card(page).click();
  await showCode(page);

  await page.goBack();
  await page.goBack();
  backend.fail({ path: '/id-ticket/app/contracts', status: 403, json: { code: 'TOKEN_MUST_BE_RENEWED' } });
  const before = countRequests(backend);
  await comeBack(page);
  await page.clock.runFor(30_000);
  await expect(card(page)).toBeVisible();
  expect(countRequests(backend) - before).toBeLessThan(25);
});

test('the next traveller on the phone gets neither the ticket nor the token of the first', async ({
  page,
  backend,
}) => {
  backend.reset('idTickets');
  await open(page, backend);
  await expect(card(page)).toBeVisible();
  const [ofKari] = getLiveTokens(backend);
  await openMenu(page);
  await button(page, 'Min profil').click();
  await button(page, 'Logg ut').click();
  await restart(page);
  await openLogin(page);
  await signIn(page, () => button(page, 'Logg inn').click(), 'sven');
  await tab(page, 'Hjem').click();
  await expect.poll(() => getLiveTokens(backend).map(({ userId }) => userId)).not.toContain(ofKari?.userId);
  await expect(card(page)).toHaveCount(0);
  const ofSven = backend.world.requests.slice(
    backend.world.requests.findLastIndex(({ path }) => path === '/id-ticket/app/tokens'),
  );
  expect(ofSven.map(({ headers }) => String(headers['x-signed-token'])).join()).not.toContain(ofKari?.tokenId);
});
