import type { Page } from '@playwright/test';
import { expect, tab, test } from './openApp.ts';
import { button } from './purchase.ts';
import { expectPrice, field, goToPayment, inOslo, openZoneTickets } from './zoneTicket.ts';

// A new traveller creates a profile during a purchase, which then continues by itself.

test.use(inOslo);

const seen = (page: Page, name: string | RegExp) => button(page, name).filter({ visible: true });

async function signUp(page: Page): Promise<void> {
  await expect(page.getByText('Logg inn for å fullføre kjøpet')).toBeVisible();
  const opened = page.waitForEvent('popup');
  await seen(page, 'Opprett profil').click();
  const window = await opened;
  await window.getByLabel('E-postadresse').fill('ny@example.com');
  await window.getByLabel('Passord').fill('passord1');
  const closed = window.waitForEvent('close');
  await window.getByRole('button', { name: 'Lag ny profil' }).click();
  await closed;
  await page.getByRole('textbox', { name: 'Fornavn' }).fill('Åse');
  await page.getByRole('textbox', { name: 'Etternavn' }).fill('Dahl');
  await button(page, /^Fødselsdag/).click();
  await page.getByRole('spinbutton', { name: 'År' }).press('ArrowDown');
  await button(page, 'Bekreft').click();
  for (const step of ['Litt om deg', 'Vil du høre fra oss?', /Canopy/]) {
    await expect(page.getByRole('heading', { name: step }).filter({ visible: true }).first()).toBeVisible();
    await seen(page, 'Neste').click();
  }
}

async function chooseStops(page: Page, from: string, to: string): Promise<void> {
  for (const [name, stop] of Object.entries({ 'Reise fra': from, 'Reise til': to })) {
    await field(page, name).fill(stop);
    await page
      .getByRole('button', { name: new RegExp(`^${stop}`) })
      .last()
      .click();
  }
}

test('continues to the payment of a zone ticket after the sign-up', async ({ page }) => {
  await page.goto('/');
  await openZoneTickets(page);
  await expectPrice(page, '42 kr');
  await goToPayment(page);
  await signUp(page);
  await expect(page.getByRole('dialog', { name: 'Betaling' }).getByText('42 kr', { exact: true })).toBeVisible();
});

test('continues to the payment of a season ticket after the sign-up', async ({ page }) => {
  await page.goto('/');
  await tab(page, 'Søk og kjøp').click();
  await page.getByRole('button', { name: /^Periodebillett/ }).click();
  await seen(page, /^Vovav/).click();
  await expectPrice(page, '900 kr');
  await seen(page, 'Fortsett').click();
  await seen(page, 'Til betaling').click();
  await signUp(page);
  await expect(page.getByRole('dialog', { name: 'Betaling' }).getByText('900 kr', { exact: true })).toBeVisible();
});

test('continues to the contact details of a flex ticket after the sign-up', async ({ page }) => {
  await page.addInitScript(() => localStorage.setItem('APP_REGION', '"sweden"'));
  await page.goto('/');
  await tab(page, 'Søk og kjøp').click();
  await page.getByRole('button', { name: /^Flexbillett/ }).click();
  await chooseStops(page, 'Stockholm C', 'Uppsala C');
  await seen(page, 'Fortsett').click();
  await expect(page.getByRole('heading', { name: 'Oppsummering' })).toBeVisible();
  await seen(page, 'Fortsett').click();
  await signUp(page);
  await expect(page.getByRole('heading', { name: 'Kontaktinformasjon' })).toBeVisible();
});
