import type { Page } from '@playwright/test';
import { getPayments } from '../backend/orders/payments.ts';
import type { Backend } from '../backend/startBackend.ts';
import { buyTrip } from '../backend/tickets/buyTrip.ts';
import { createProduct } from '../backend/tickets/createProduct.ts';
import { getTrips } from '../backend/tickets/trips.ts';
import {
  expect,
  expectAccessible,
  openMenu,
  restart,
  startOnHomeTab,
  tab,
  testWithFailures as test,
  waitUntilStored,
} from './openApp.ts';
import { askAgain, button } from './purchase.ts';
import { readCode } from './readCode.ts';

// A monthly ticket from its card to its code, its cancellation, its compensation, and the link that opens it.

const DAY = 86_400_000;
const heading = (page: Page, name: string) => page.getByRole('heading', { name }).filter({ visible: true });
const seen = (page: Page, name: string | RegExp) => button(page, name).filter({ visible: true });

/** Gives Kari a ticket for 30 days. */
function holdMonthlyTicket(
  { world }: Backend,
  orderId: string,
  ticketId: string,
  startsInDays: number,
  more: Partial<Parameters<typeof createProduct>[0]> = {},
): void {
  const validFrom = world.now().getTime() + startsInDays * DAY;
  const ticket = createProduct({
    orderId,
    ticketId,
    type: 'SEASON_TICKET_STATION_BASED',
    validFrom,
    validTo: validFrom + 30 * DAY,
    operator: { id: 'TAVO', displayName: 'Tavo' },
    information: { ticketDescription: '30-dagersbillett', from: 'Asker', to: 'Oslo S' },
    ...more,
  });
  getTrips(world).push(ticket);
}

const getRefunds = ({ world }: Backend) => getPayments(world).refunds.map(({ orderId }) => orderId);
const getRefundRequests = ({ world }: Backend) =>
  world.requests.filter(({ method, path }) => method === 'POST' && path.includes('/refund')).map(({ path }) => path);

test('opens a monthly ticket from its card and shows its code, also offline', async ({ page, backend }) => {
  holdMonthlyTicket(backend, 'MON-123-THL', '900160', -10);
  const code = page.waitForResponse((response) => response.url().endsWith('/user/validationdata'));
  await startOnHomeTab(page);
  await (await code).finished();
  await waitUntilStored(page);
  backend.fail({ path: '/user', cut: true });
  backend.fail({ path: '/ticket', cut: true });
  await restart(page);
  await tab(page, 'Hjem').click();
  await button(page, /30-dagersbillett/).click();
  await expect(heading(page, 'Billetten din')).toBeVisible();
  await expect(page.getByText('Asker\u200B–\u200BOslo S')).toBeVisible();
  await expect(page.getByText('19 dager igjen')).toBeVisible();
  await expectAccessible(page);
  await seen(page, 'Vis billett').click();
  await button(page, /Vis QR-kode$/)
    .first()
    .click();
  await expect.poll(async () => (await readCode(page))?.data).toBe('TAVO|900160|2026-12-22');
  expect(getRefunds(backend)).toEqual([]);
});

test('cancels the whole order of a ticket that starts tomorrow', async ({ page, backend }) => {
  holdMonthlyTicket(backend, 'TOM-123-ROW', '900170', 1, { change: { isRefundable: true } });
  await startOnHomeTab(page);
  await button(page, /30-dagersbillett/).click();
  await expect(seen(page, 'Vis billett')).toHaveCount(0);
  await seen(page, 'Avbestill').click();
  await expect(page.getByText('Du får tilbake')).toBeVisible();
  await expectAccessible(page);
  await seen(page, 'Avbestill').dblclick();
  await expect(heading(page, 'Reisen er avbestilt')).toBeVisible();
  await expect(seen(page, 'Tilbake')).toHaveCount(0);
  expect(getRefundRequests(backend)).toEqual(['/ticket/v2/users/100001/orders/TOM-123-ROW/refund']);
  await button(page, 'Gå til mine reiser').click();
  await expect(page.getByText('Du har ingen aktive billetter')).toBeVisible();
  await tab(page, 'Avbestilte').click();
  await seen(page, /30-dagersbillett/).click();
  await expect(page.getByText('Avbestilt', { exact: true }).filter({ visible: true })).toBeVisible();
  for (const name of ['Vis billett', 'Avbestill']) await expect(seen(page, name)).toHaveCount(0);
  expect(getRefunds(backend)).toEqual(['TOM-123-ROW']);
});

test('refunds once and removes only the cancelled ticket if the answer is lost', async ({ page, backend }) => {
  holdMonthlyTicket(backend, 'TOM-123-ROW', '900170', 1, { change: { isRefundable: true } });
  holdMonthlyTicket(backend, 'MON-123-THL', '900160', -10, {
    information: { ticketDescription: 'Månedsbillett', from: 'Ski', to: 'Oslo S' },
  });
  await startOnHomeTab(page);
  await button(page, /30-dagersbillett/).click();
  await seen(page, 'Avbestill').click();
  getPayments(backend.world).lostRefunds = 10; // browsers retry on every open connection
  backend.fail({ path: '/user', cut: true });
  await seen(page, 'Avbestill').click();
  await expect(heading(page, 'Vi vet ikke om reisen ble avbestilt')).toBeVisible();
  // The cancelled trips can be requested, but not the remaining active ones.
  await askAgain(page, backend, 'Sjekk igjen', heading(page, 'Reisen er avbestilt'));
  backend.fail({ path: '/user', cut: true });
  await waitUntilStored(page);
  await restart(page);
  await tab(page, 'Hjem').click();
  await expect(button(page, /Månedsbillett/)).toBeVisible();
  await expect(button(page, /30-dagersbillett/)).toHaveCount(0);
  expect(getRefunds(backend)).toEqual(['TOM-123-ROW']);
});

test('opens the compensation page of the company responsible for the ticket', async ({ page, backend }) => {
  const { world } = backend;
  await buyTrip(world, { from: 'OSL', to: 'BRG', date: '2026-12-22T11:30:00+01:00' });
  await buyTrip(world, {
    from: 'KBG',
    to: 'DRM',
    date: '2026-12-22T12:30:00+01:00',
    change: ({ itinerary, validations }) => ({
      orderId: 'BRA-123-KAR',
      itinerary: { ...itinerary, id: 'brakar', legs: itinerary?.legs.map((leg) => ({ ...leg, ...byBrakar })) },
      validations: validations.map((one) => ({ ...one, operator: { id: 'BRAKAR', displayName: 'Brakar' } })),
    }),
  });
  await buyTrip(world, {
    from: 'SKI',
    to: 'OSL',
    date: '2026-12-22T12:30:00+01:00',
    change: () => ({ orderId: 'SEN-123-TTO', receiverUserId: '100002' }),
  });
  holdMonthlyTicket(backend, 'VOV-123-AVS', '900180', -5, { operator: { id: 'VOVAV', displayName: 'Vovav' } });
  await startOnHomeTab(page);
  await openMenu(page);
  await button(page, 'Mine billetter og reiser').click();

  const pages: string[] = [];
  const readPage = async (linkOrButton: ReturnType<typeof button>) => {
    const opened = page.waitForEvent('popup');
    await linkOrButton.click();
    const popup = await opened;
    await popup.waitForLoadState();
    pages.push(new URL(popup.url()).pathname);
    await popup.close();
  };
  const look = async (ticket: RegExp, leadsOut: RegExp) => {
    await seen(page, ticket).click();
    await seen(page, /^(Erstatning|Refusjon) og prisavslag/).click();
    const way = page.getByRole('button', { name: leadsOut }).or(page.getByRole('link', { name: leadsOut }));
    await expectAccessible(page);
    await readPage(way);
    await button(page, 'Lukk').last().click();
    await seen(page, /^tilbake$/i).click();
  };
  await look(/Oslo S.*Bergen/, /^Gå til skjemaet/);
  await look(/30-dagersbillett/, /^Gå til vovav/);
  await look(/Kongsberg.*Drammen/, /^Gå til brakar/);
  await seen(page, 'Videresendte billetter').click();
  await look(/Ski.*Oslo S/, /^Søk om prisavslag/);
  expect(pages).toEqual([
    '/website/prisavslag',
    '/website/vovav/reisegaranti',
    '/website/brakar/reisegaranti',
    '/website/prisavslag/SEN-123-TTO',
  ]);
  expect(getRefunds(backend)).toEqual([]);
});

const BRAKAR = { id: 'BRA:Authority:BRA', name: 'Brakar' };
const byBrakar = { mode: 'BUS', operator: BRAKAR, authority: BRAKAR };

test('a link opens a ticket that is new to the phone, and the home screen if there is none', async ({
  page,
  backend,
}) => {
  holdMonthlyTicket(backend, 'MON-123-THL', '900160', -10);
  await page.goto('/billett/MON-123-THL');
  await expect(tab(page, 'Hjem')).toHaveAttribute('aria-selected', 'true'); // nobody is signed in
  await startOnHomeTab(page);
  await expect(button(page, /30-dagersbillett/)).toBeVisible();
  await waitUntilStored(page);
  holdMonthlyTicket(backend, 'NEW-123-ONE', '900190', 0, {
    information: { ticketDescription: 'Ny månedsbillett', from: 'Ski', to: 'Oslo S' },
  });
  backend.fail({ path: '/user/users/100001/trips', delay: 2000, times: 2 });
  await restart(page);
  await page.goto('/billett/NEW-123-ONE');
  await expect(heading(page, 'Ny månedsbillett')).toBeVisible();
  await seen(page, /^tilbake$/i).click();
  await expect(tab(page, 'Hjem')).toBeVisible();

  for (const path of ['/billett/UNKNOWN', '/billett/MON-123-THL']) {
    backend.fail({ path: '/user/users/100001/trips', cut: true });
    await restart(page);
    await page.goto(path);
    if (path.endsWith('THL')) await expect(heading(page, '30-dagersbillett')).toBeVisible();
    else await expect(tab(page, 'Hjem')).toHaveAttribute('aria-selected', 'true');
  }
  expect(getRefunds(backend)).toEqual([]);
});
