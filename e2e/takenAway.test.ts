import type { Page } from '@playwright/test';
import { getContracts } from '../backend/id-tickets/contracts.ts';
import type { Backend } from '../backend/startBackend.ts';
import { buyTrip } from '../backend/tickets/buyTrip.ts';
import { getHoldings } from '../backend/tickets/olderTickets.ts';
import { getTrips } from '../backend/tickets/trips.ts';
import {
  comeBack,
  expect,
  expectAccessible,
  openMenu,
  startOnHomeTab,
  testWithFailures as test,
  waitUntilStored,
} from './openApp.ts';
import { button } from './purchase.ts';

// Tickets that are cancelled, or moved to another phone, while this one shows them.

const code = (page: Page) => page.getByLabel('Billettkontroll', { exact: true }).first();
const cancelledAt = '2026-12-22T10:30:00';

interface Kind {
  prepare: (backend: Backend) => unknown;
  /** Opens the code from the home screen. */
  open: (page: Page) => Promise<void>;
  takeAway: (backend: Backend) => unknown;
}

const trip: Omit<Kind, 'takeAway'> = {
  prepare: ({ world }) => buyTrip(world, { from: 'OSL', to: 'DRM', date: '2026-12-22T11:30:00+01:00' }),
  open: async (page) => {
    await button(page, /Vis billett$/).click();
    await button(page, /Vis QR-kode$/)
      .first()
      .click();
  },
};

const kinds: Record<string, Kind> = {
  'a trip that is cancelled': {
    ...trip,
    takeAway: ({ world }) => Object.assign(getTrips(world)[0] ?? {}, { isCancelled: true }),
  },
  'a trip that moves to another phone': {
    ...trip,
    takeAway: ({ world }) => Object.assign(getTrips(world)[0] ?? {}, { installationId: 'another phone' }),
  },
  'an ID ticket that is cancelled': {
    prepare: (backend) => backend.reset('idTickets'),
    open: (page) => button(page, /Vis billett$/).click(),
    takeAway: ({ world }) => Object.assign(getContracts(world)[0] ?? {}, { isCancelled: true }),
  },
  'an older ticket that is cancelled': {
    prepare: (backend) => backend.reset('olderTickets'),
    open: async (page) => {
      await button(page, /Vis billett$/).click();
      await button(page, /^Enkeltbillett: Oslo S.*Hamar$/).click();
      await button(page, /^Dagens bilde/).click();
    },
    takeAway: ({ world }) => Object.assign(getHoldings(world)[0]?.ticket ?? {}, { cancelledAt }),
  },
};

for (const [name, { prepare, open, takeAway }] of Object.entries(kinds)) {
  test(`hides the code of ${name}, but keeps the code after mere failures`, async ({ page, backend }) => {
    await prepare(backend);
    await page.clock.install({ time: backend.world.now() });
    await startOnHomeTab(page);
    await open(page);
    await expect(code(page)).toBeVisible();
    await waitUntilStored(page);

    for (const failure of [{ cut: true }, { status: 500 }, { delay: 20_000 }]) {
      for (const path of ['/user', '/id-ticket']) backend.fail({ path, ...failure });
      await comeBack(page);
      await page.clock.runFor(15_000);
      await expect(code(page)).toBeVisible();
      backend.world.failures.length = 0;
    }

    takeAway(backend);
    await comeBack(page);
    await expect(page.getByText('Billetten er ikke lenger her')).toBeVisible();
    await expectAccessible(page);
    await button(page, 'OK').click();
    await expect(code(page)).toHaveCount(0);
  });
}

test('a card that is still shown after a cancellation opens no code', async ({ page, backend }) => {
  backend.reset('idTickets');
  await page.clock.install({ time: backend.world.now() });
  await startOnHomeTab(page);
  await openMenu(page);
  await button(page, 'Mine billetter og reiser').click();
  const card = button(page, /Sone 1, Sone 2V/).last();
  await expect(card).toBeVisible();
  for (const contract of getContracts(backend.world)) contract.isCancelled = true;
  await comeBack(page);
  await expect(button(page, /Vis billett$/)).toHaveCount(0);
  await card.click();
  await expect(page.getByText('Billetten er ikke lenger her')).toBeVisible();
  await button(page, /Vis billett$/).click();
  await expect(page.getByText('Avbestilt billett').first()).toBeVisible();
  await expect(code(page)).toHaveCount(0);
});

test('a ticket opened from the cancelled ones shows no code', async ({ page, backend }) => {
  backend.reset('idTickets');
  const [contract] = getContracts(backend.world);
  Object.assign(contract ?? {}, { isCancelled: true });
  await page.clock.install({ time: backend.world.now() });
  await startOnHomeTab(page);
  await openMenu(page);
  await button(page, 'Mine billetter og reiser').click();
  await page.getByRole('tab', { name: 'Avbestilte' }).click();
  await button(page, /Sone 1, Sone 2V.*Avbestilt/).click();
  await button(page, /Vis billett$/)
    .last()
    .click();
  await expect(page.getByText('Avbestilt billett').first()).toBeVisible();
  await expectAccessible(page);
  await expect(code(page)).toHaveCount(0);
  await expect(page.getByText(/igjen$/).filter({ visible: true })).toHaveCount(0);
});
