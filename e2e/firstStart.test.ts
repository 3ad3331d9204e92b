import type { Page } from '@playwright/test';
import { expect, expectAccessible, openMenu, restart, tab, test } from './openApp.ts';
import { button } from './purchase.ts';

test.setTimeout(180_000);

const readConsents = (page: Page) => page.evaluate(() => localStorage.getItem('CONSENT_SETTINGS_KEY'));

test.describe('on a new phone', () => {
  test.use({ isNewPhone: true, permissions: ['geolocation'] });

  test('welcomes a new traveller once, then opens the search page', async ({ page }) => {
    await page.goto('/');
    await expect(page.getByRole('heading', { name: 'Velkommen til Tavo!' })).toBeVisible();
    await expectAccessible(page);
    await page.getByRole('link', { name: 'Fortsett uten å logge inn' }).click();
    await expectAccessible(page);
    await button(page, 'Fortsett uten å logge inn').click();
    await button(page, 'Slå på posisjon').click();
    await expect(page.getByText('Få viktig informasjon i sanntid!')).toBeVisible();
    await expectAccessible(page);
    await button(page, 'Hopp over til neste steg').filter({ visible: true }).last().click();
    await expectAccessible(page);
    await button(page, 'Bare nødvendige').click();
    expect(await readConsents(page)).toBe(
      '{"analytics_storage":false,"ad_storage":false,"ad_user_data":false,"ad_personalization":false}',
    );
    await button(page, 'Hvor skal du reise?').click();
    await expect(page.getByLabel('Reise fra')).toBeVisible();
    await expect(page.getByRole('tablist')).toHaveCount(1);
    await restart(page);
    await expect(page.getByLabel('Reise fra')).toBeVisible();
    await expect(page.getByRole('dialog')).toHaveCount(0);
    await expect(page.getByText('Velkommen til Tavo!')).toHaveCount(0);
  });

  test('shows the welcome before a link’s screen, and asks about cookies before offering an update', async ({
    page,
    backend,
  }) => {
    backend.reset('updateAvailable');
    await page.goto('/taxi');
    await expect(page.getByRole('heading', { name: 'Velkommen til Tavo!' })).toBeVisible();
    await expect(page.getByRole('dialog')).toHaveCount(0);
    await restart(page);
    const dialog = page.getByRole('dialog');
    await expect(dialog.getByText('Hjelp oss å gjøre appen bedre!')).toBeVisible();
    await expectAccessible(page);
    await expect(page.getByText('Tavo-appen kan oppdateres')).toHaveCount(0);
    await button(page, 'Tilpass').click();
    await expect(page.getByRole('heading', { name: /^Tilpass informasjons/ })).toBeFocused();
    await expectAccessible(page);
    await button(page, 'Godta valgte').click();
    await expect(page.getByText('Tavo-appen kan oppdateres')).toBeVisible();
    expect(await readConsents(page)).toContain('"ad_storage":true');
  });

  test('opens a sent ticket without the welcome, and offers an update only afterwards', async ({ page, backend }) => {
    backend.reset('updateAvailable');
    await page.goto('/hjem/ABC-123');
    await expect(page.getByText('Logg inn for å hente billett')).toBeVisible();
    const offer = page.getByText('Tavo-appen kan oppdateres');
    await expect(offer).toHaveCount(0);
    await page.waitForTimeout(1000); // a drawer ignores presses while it opens
    await page.keyboard.press('Escape');
    await expect(offer).toBeVisible();
  });
});

test('shows the welcome again after the cache was emptied, with no dialog on top', async ({ page }) => {
  await page.goto('/');
  await openMenu(page);
  await button(page, 'Utviklerverktøy').click();
  await button(page, 'Nullstill cache i appen').click();
  await expect.poll(() => readConsents(page)).toBe('null');
  await restart(page);
  await expect(page.getByRole('heading', { name: 'Velkommen til Tavo!' })).toBeVisible();
  await page.waitForTimeout(1000); // in case a drawer opens late
  await expect(page.getByRole('dialog')).toHaveCount(0);
});

test('the choice of cookies is shown and changed in the settings', async ({ page }) => {
  await page.goto('/');
  await openMenu(page);
  await button(page, 'Innstillinger').click();
  await button(page, /^Informasjonskapsler/).click();
  await page.getByRole('switch').last().click();
  await button(page, 'Godta valgte').click();
  await expect(button(page, /^Informasjonskapsler.*Statistikk og analyse/)).toBeVisible();
  await expectAccessible(page);
  await button(page, 'Tilbake').click();
  await expect(tab(page, 'Hjem').or(button(page, 'Hjelp og kontakt')).first()).toBeVisible();
});
