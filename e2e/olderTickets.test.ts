import type { Page } from '@playwright/test';
import { getPayments } from '../backend/orders/payments.ts';
import type { Backend } from '../backend/startBackend.ts';
import {
  expect,
  expectAccessible,
  openMenu,
  restart,
  seenText,
  startSignedIn,
  tab,
  testWithFailures as test,
  waitUntilStored,
} from './openApp.ts';
import { askAgain, button } from './purchase.ts';
import { readCode } from './readCode.ts';
import { payByCard } from './zoneTicket.ts';

// Tickets of the older kind: shown without a network, moved here from another phone, cancelled once, bought again.

const countCodeRequests = ({ world }: Backend) =>
  world.requests.filter(({ path }) => path === '/user/validationdata').length;
const getRefunds = ({ world }: Backend) => getPayments(world).refunds.map(({ orderId, value }) => [orderId, value]);
const card = (page: Page, to: string) => button(page, new RegExp(`${to}.*Detaljer`)).filter({ visible: true });

async function openHome(page: Page, backend: Backend): Promise<void> {
  backend.reset('olderTickets');
  await page.clock.install({ time: backend.world.now() });
  await startSignedIn(page);
  await expect.poll(() => countCodeRequests(backend)).toBe(1);
  await waitUntilStored(page);
  await tab(page, 'Hjem').click();
}

test('shows an older ticket offline, and cancels it online', async ({ page, backend }) => {
  await openHome(page, backend);
  backend.fail({ path: '/user', cut: true });
  await restart(page);
  await expectAccessible(page);
  await card(page, 'Hamar').click();
  await expect(page.getByRole('heading', { name: 'Billetten din' })).toBeVisible();
  await expectAccessible(page);
  await button(page, /Vis billett$/)
    .last()
    .click();
  await expect(page.getByText('Trykk for å vise QR-koden')).toBeVisible();
  await expectAccessible(page);
  await button(page, /^Dagens bilde/).click();
  expect((await readCode(page))?.data).toBe('TAVO|77 001 231|2026-12-22');
  expect(countCodeRequests(backend)).toBe(1);
  await button(page, 'Lukk').click();

  backend.world.failures.length = 0;
  await button(page, 'Avbestill').click();
  await expect(page.getByText('Du får tilbake')).toBeVisible();
  await expectAccessible(page);
  await button(page, 'Avbestill billetten').dblclick();
  await expect(page.getByText('Billetten er avbestilt')).toBeVisible();
  await button(page, 'OK').click();
  await expect(tab(page, 'Hjem')).toBeVisible();
  await expect(card(page, 'Hamar')).toHaveCount(0);
  expect(getRefunds(backend)).toEqual([['AB12CD31', 10_450]]);
});

test('confirms a refund whose answer was lost, and keeps the ticket hidden offline', async ({ page, backend }) => {
  await openHome(page, backend);
  await card(page, 'Hamar').click();
  await button(page, 'Avbestill').click();
  await expect(button(page, 'Avbestill billetten')).toBeVisible();
  getPayments(backend.world).lostRefunds = 10;
  backend.fail({ path: '/user/users/100001/trips', cut: true });
  await button(page, 'Avbestill billetten').click();
  await expect(page.getByText('Vi vet ikke om billetten ble avbestilt')).toBeVisible();
  await expectAccessible(page);
  await askAgain(page, backend, 'Sjekk igjen', page.getByText('Billetten er avbestilt'));
  backend.fail({ path: '/user', cut: true });
  await button(page, 'OK').click();
  await waitUntilStored(page);

  await restart(page);
  await expect(card(page, 'Kristiansand').first()).toBeAttached();
  await expect(card(page, 'Drammen').first()).toBeAttached();
  await expect(card(page, 'Hamar')).toHaveCount(0);
  expect(getRefunds(backend)).toEqual([['AB12CD31', 10_450]]);
});

test('moves a ticket here from another phone and shows it', async ({ page, backend }) => {
  await openHome(page, backend);
  await openMenu(page);
  await button(page, 'Mine billetter og reiser').click();
  await button(page, 'Flytt hit, til denne telefonen').filter({ visible: true }).click();
  await button(page, 'Flytt hit').click();
  await expect(button(page, 'Flytt hit, til denne telefonen')).toHaveCount(0);
  await button(page, /Vis billett$/).click();
  await expectAccessible(page);
  await button(page, /^Enkeltbillett: Oslo S.*Moss$/).click();
  await button(page, /^Dagens bilde/).click();
  expect((await readCode(page))?.data).toBe('TAVO|77 001 234|2026-12-22');
  expect(getRefunds(backend)).toEqual([]);
});

test('buys an ended season ticket again, and warns before it is bought twice', async ({ page, backend }) => {
  await openHome(page, backend);
  await openMenu(page);
  await button(page, 'Mine billetter og reiser').click();
  const buyAgain = async () => {
    await page.getByRole('tab', { name: 'Fullførte' }).click();
    await button(page, 'Gjenta kjøp').click();
    await expect(seenText(page, '30-dagersbillett').filter({ visible: true }).last()).toBeVisible();
    await expect(page.getByText(/1.690/).filter({ visible: true }).last()).toBeVisible();
  };
  await buyAgain();
  await expectAccessible(page);
  await button(page, 'Til betaling').click();
  await payByCard(page);
  await expect(button(page, /^30-dagersbillett/)).toBeVisible();

  await openMenu(page);
  await button(page, 'Mine billetter og reiser').click();
  await buyAgain();
  await button(page, 'Til betaling').click();
  await expect(page.getByText('Du har allerede en periodebillett for disse dagene.')).toBeVisible();
});
