import type { Page } from '@playwright/test';
import { expect, expectAccessible, restart, seenText, startSignedIn, tab, test, testWithFailures } from './openApp.ts';
import { button } from './purchase.ts';

async function openMyPlaces(page: Page): Promise<void> {
  await startSignedIn(page);
  await tab(page, 'Søk og kjøp').click();
  await button(page, 'Meny').click();
  await button(page, 'Mine steder').click();
}

async function addHome(page: Page): Promise<void> {
  await button(page, 'Legg til Hjem').click();
  await page.getByRole('searchbox', { name: 'Søk opp sted' }).fill('Karl Jo');
  await button(page, /^Karl Johans gate 22\./).click();
  await page.getByRole('dialog').getByRole('button', { name: 'Legg til', exact: true }).click();
}

test('saves the home address, and offers it in the search and for a taxi', async ({ page }) => {
  await openMyPlaces(page);
  await expectAccessible(page);
  await addHome(page);
  await expect(seenText(page, 'La til Hjem')).toBeVisible();
  await expect(button(page, 'Lagret sted: Hjem, Karl Johans gate 22')).toBeVisible();
  await expectAccessible(page);

  await restart(page);
  await tab(page, 'Søk og kjøp').click(); // a phone with slow storage starts on the home tab
  await page.getByLabel('Reise fra').click();
  await expectAccessible(page);
  await button(page, 'Hjem').click();
  await expect(page.getByLabel('Reise fra')).toHaveValue('Hjem');

  await page.goto('/taxi');
  await button(page, 'Nå').click();
  await button(page, 'Hjem').click();
  await expect(page.getByLabel('Fra', { exact: true })).toHaveValue('Karl Johans gate 22');
});

testWithFailures(
  'shows every failure with saved places, and lets the traveller try again',
  async ({ page, backend }) => {
    const failOnce = (method: string, path = '/user/users/100001/myplaces') =>
      backend.fail({ path, method, status: 500, times: 1 });

    await openMyPlaces(page);
    failOnce('POST');
    await addHome(page);
    const sheet = page.getByRole('dialog');
    await expect(sheet.getByText(/^Det oppstod en feil ved lagring av Hjem/)).toBeVisible();
    await expectAccessible(page);
    await expect(page.getByRole('searchbox')).toHaveValue('Karl Johans gate 22');
    await sheet.getByRole('button', { name: 'Legg til', exact: true }).click();

    await button(page, /^Lagret sted: Hjem/).click();
    failOnce('GET', '/location/places/autosuggest');
    await page.getByRole('searchbox').fill('Pile');
    await expect(page.getByText(/^En feil oppstod ved lasting av adresseforslag/)).toBeVisible();
    await page.getByRole('searchbox').fill('Pilestr');
    await button(page, /^Pilestredet 30\./).click();
    failOnce('PATCH');
    await button(page, 'Lagre. Endre sted: Hjem').click();
    await expect(sheet.getByText(/^Det oppstod en feil ved endring av Hjem/)).toBeVisible();
    // The list may still be reloading after the failed change.
    backend.fail({ path: '/user/users/100001/myplaces', method: 'GET', status: 500 });
    await button(page, 'Lagre. Endre sted: Hjem').click();
    await expect(page.getByText(/^Vi klarer ikke å vise stedene dine nå/)).toBeVisible();
    backend.world.failures.length = 0;
    await button(page, 'Tilbake').click();
    await button(page, 'Mine steder').click();
    await expect(button(page, 'Lagret sted: Hjem, Pilestredet 30')).toBeVisible();
  },
);
