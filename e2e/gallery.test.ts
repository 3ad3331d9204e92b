import type { Page } from '@playwright/test';
import { expect, expectAccessible, openMenu, test } from './openApp.ts';

async function openGallery(page: Page): Promise<void> {
  await page.goto('/');
  await openMenu(page);
  await page.getByRole('button', { name: /^Orbel/ }).click();
}

const open = (page: Page, title: string) => page.getByRole('button', { name: title, exact: true }).click();
/** One page has further back buttons as examples. */
const goBack = (page: Page) => page.getByRole('button', { name: 'Tilbake' }).first().click();

test('every page of the gallery opens and is accessible', async ({ page }) => {
  test.slow();
  await openGallery(page);
  const entries = page.getByRole('button').filter({ hasText: /./ });
  await expect(entries).toHaveCount(21);
  for (const title of await entries.allInnerTexts()) {
    await open(page, title);
    await expect(page.getByRole('heading', { name: title, exact: true })).toBeVisible();
    await expectAccessible(page);
    await goBack(page);
  }
});

test('chips, cards, alerts and links answer to the keyboard', async ({ page }) => {
  await openGallery(page);
  await open(page, 'Choice chip');
  const chip = page.getByRole('checkbox', { name: 'Train' });
  await chip.press('Space');
  await expect(chip).toBeChecked();
  await goBack(page);

  await open(page, 'Card');
  const card = page.getByRole('radio', { name: 'Press to select' });
  await card.press('Space');
  await expect(card).toBeChecked();
  await goBack(page);

  await open(page, 'Alert');
  const heading = page.getByRole('button', { name: 'Bus replaces train' });
  await heading.press('Enter');
  await expect(heading).toHaveAttribute('aria-expanded', 'false');
  await goBack(page);

  await open(page, 'Link');
  await page.getByRole('link', { name: 'this link' }).press('Enter');
  await expect(page.getByText('I just got pressed!')).toBeVisible();
});
