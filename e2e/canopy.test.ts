import type { Page } from '@playwright/test';
import { getMembers } from '../backend/loyalty/membership.ts';
import { buyTrip } from '../backend/tickets/buyTrip.ts';
import { expect, expectAccessible, openMenu, startSignedIn, tab, testWithFailures as test } from './openApp.ts';
import { button, findJourneys } from './purchase.ts';

const KARI = '100001';

async function openCanopy(page: Page, row?: string): Promise<void> {
  await openMenu(page);
  await button(page, 'Canopy').click();
  if (row) await button(page, row).click();
}

const goBack = (page: Page) =>
  button(page, /^tilbake$/i)
    .last()
    .click();

const countStoredFiles = (page: Page) =>
  page.evaluate(async () => {
    const stores = (await caches.keys()).filter((name) => name.startsWith('canopy-media'));
    const files = await Promise.all(stores.map(async (name) => (await caches.open(name)).keys()));
    return files.flat().length;
  });

test('opens a downloaded paper offline, and deletes the downloads when the member leaves', async ({
  page,
  context,
}) => {
  await startSignedIn(page);
  await openCanopy(page);
  await expect(button(page, 'Bli medlem')).toBeVisible();
  await expectAccessible(page);
  await button(page, 'Bli medlem').click();
  await expect(page.getByText('Du er medlem i Canopy')).toBeVisible();
  await expectAccessible(page);
  await button(page, 'Aviser og lyd').click();
  await button(page, 'Last ned: Skinneposten').click();
  await expect(button(page, 'Les Skinneposten')).toBeVisible();
  await expectAccessible(page);

  await context.setOffline(true);
  await expect(page.getByText('Ingen internettforbindelse, viser kun nedlastet innhold.')).toBeVisible();
  await goBack(page);
  await goBack(page);
  await goBack(page);
  await tab(page, 'Hjem').click();
  await button(page, 'Ja, gjerne').click();
  await button(page, 'Les Skinneposten').click();
  await expect(page.getByRole('heading', { name: 'Skinneposten' })).toBeVisible();
  await expect(page.locator('iframe[title=Skinneposten]')).toBeVisible();
  await goBack(page);
  await context.setOffline(false);

  expect(await countStoredFiles(page)).toBe(1);
  await openCanopy(page, 'Meld meg ut av Canopy');
  await button(page, 'Meld meg ut').click();
  await expect(button(page, 'Bli medlem')).toBeVisible();
  await expect.poll(() => countStoredFiles(page)).toBe(0);
  await goBack(page);
  await goBack(page);
  await tab(page, 'Hjem').click();
  await expect(button(page, 'Rediger oppsett for hjemskjermen')).toBeVisible();
  await expect(button(page, 'Les Skinneposten')).toHaveCount(0);
});

test('can retry joining, loading and downloading, and leaves nothing to the next traveller', async ({
  page,
  backend,
}) => {
  await startSignedIn(page);
  backend.fail({ path: '/loyalty-membership-register/', method: 'PUT', status: 500, times: 1 });
  await openCanopy(page, 'Bli medlem');
  await expect(page.getByText('Vi fikk ikke meldt deg inn. Prøv igjen.')).toBeVisible();
  await button(page, 'OK').click();
  await button(page, 'Bli medlem').click();

  backend.fail({ path: '/loyalty/api/media', status: 500, times: 1 });
  await button(page, 'Aviser og lyd').click();
  await button(page, 'Prøv igjen').click();
  backend.fail({ path: '/loyalty/api/media/i-kupeen/file', status: 500, times: 1 });
  await button(page, 'Last ned: I kupeen').click();
  await expect(page.getByText(/^Nedlastingen stoppet/)).toBeVisible();
  await expectAccessible(page);
  await button(page, 'Prøv igjen: I kupeen').click();
  await page.bringToFront(); // browsers don't start sounds in a background page
  await button(page, 'Spill av I kupeen').click();
  await expect(page.getByText(/ \/ 0:05$/).last()).toBeVisible();
  await expectAccessible(page);

  await goBack(page);
  await goBack(page);
  await button(page, 'Min profil').click();
  await button(page, 'Logg ut').click();
  await expect.poll(() => countStoredFiles(page)).toBe(0);
  await startSignedIn(page, 'sven');
  await openCanopy(page);
  await expect(button(page, 'Bli medlem')).toBeVisible();
  await expect(button(page, 'Lukk spilleren')).toHaveCount(0);
});

test('shows the emissions of a journey, of a trip and of all trips', async ({ page, backend }) => {
  getMembers(backend.world).add(KARI);
  await buyTrip(backend.world, { from: 'OSL', to: 'BRG', date: '2026-12-23T08:00:00+01:00' });
  await buyTrip(backend.world, {
    from: 'OSL',
    to: 'BRG',
    date: '2026-12-03T08:00:00+01:00',
    change: () => ({ orderId: 'GHI-456-JKL' }),
  });
  await page.goto('/');
  await findJourneys(page, 'Oslo S', 'Bergen stasjon');
  await button(page, /CO₂e på denne reisen/).click();
  await expect(page.getByLabel(/^Bil: \d/)).toBeVisible();
  await expectAccessible(page);
  await startSignedIn(page);
  await openMenu(page);
  await button(page, 'Mine billetter og reiser').click();
  await button(page, /Oslo S.*Bergen stasjon/)
    .first()
    .click();
  await button(page, /^Du sparer .* CO₂e$/).click();
  await expect(page.getByText('Sammenlignet med bil')).toBeVisible();
  await expectAccessible(page);
  await page.goto('/');
  await openCanopy(page, 'Klimaregnskapet ditt');
  await expect(page.getByText(/^Regnet ut fra 1 reise/)).toBeVisible();
  await expectAccessible(page);
});
