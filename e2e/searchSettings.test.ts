import type { Page } from '@playwright/test';
import { expect, expectAccessible, test } from './openApp.ts';
import { button, choosePlaces, findJourneys, journeys } from './purchase.ts';

interface Search {
  searchContext: string;
  filter: { includeModes: string[]; operatorQuery?: string };
}

async function searchFromOsloToHamar(page: Page): Promise<void> {
  await page.goto('/');
  await page.getByLabel('Reise fra').click();
  await page.getByLabel('Reise fra').fill('Os');
  await button(page, /^Oslo S\. /).click();
  await page.getByLabel('Reise til').fill('Ham');
  await button(page, /^Hamar\. /).click();
}

test('applies the settings of a round trip only after their confirmation', async ({ page }) => {
  const searches: Search[] = [];
  page.on('request', (request) => {
    if (request.url().endsWith('/travel-planner/search')) searches.push(request.postDataJSON());
  });
  await searchFromOsloToHamar(page);
  await expect(journeys(page)).toHaveCount(5);
  await button(page, /^Flere valg/).click();
  await button(page, /^Én vei eller Tur-retur/).click();

  // The return can't begin before the outward journey, so it is moved with it.
  await button(page, /^Reis nå\./)
    .first()
    .click();
  await page.getByRole('spinbutton', { name: 'Dato' }).press('ArrowDown');
  await expectAccessible(page);
  await button(page, 'Bekreft').click();
  await expect(button(page, /^Avreise .*, \d\d:\d\d\. Endre tidspunkt$/)).toHaveCount(2);

  await page.getByRole('checkbox', { name: 'Tog' }).click();
  await page.getByRole('radio', { name: 'Tavo' }).click();
  await button(page, 'Legg til kampanjekode').click();
  await expectAccessible(page);
  const confirm = button(page, 'Bekreft filtervalg');
  for (const size of [
    { width: 390, height: 844 },
    { width: 320, height: 480 },
  ]) {
    await page.setViewportSize(size);
    await expect(confirm).toBeInViewport({ ratio: 1 });
  }
  expect(searches.filter(({ searchContext }) => searchContext === 'FIND_JOURNEY_INITIAL')).toHaveLength(1);

  await confirm.click();
  await expect(page.getByRole('heading', { name: 'Velg utreise' })).toBeVisible();
  await expect(journeys(page)).toHaveCount(5);
  await expect(page.getByText(/^Fra \d+\skr$/).first()).toBeVisible();
  await expectAccessible(page);
  expect(searches.at(-1)).toMatchObject({
    searchContext: 'FIND_JOURNEY_INITIAL_ROUND_TRIP',
    filter: { includeModes: ['TRAIN'], operatorQuery: 'TAVO_ONLY' },
  });
});

test('searches in landscape, too, and hides the place fields to make room for the journeys', async ({ page }) => {
  await page.setViewportSize({ width: 844, height: 390 });
  await page.goto('/reisesok');
  await findJourneys(page, 'Oslo S', 'Hamar');
  await expect(journeys(page).first()).toBeVisible();
  await expect(page.getByLabel('Reise fra')).toBeHidden();

  // The button in the collapsed header stays when the phone is turned.
  await page.setViewportSize({ width: 390, height: 844 });
  await journeys(page).first().hover();
  await page.mouse.wheel(0, 400);
  await expect(button(page, 'Endre')).toBeVisible();
  await page.setViewportSize({ width: 844, height: 390 });
  await expect(page.getByLabel('Reise fra')).toBeHidden();
  await button(page, 'Endre').click();
  await expect(page.getByText('Tilpass søket ditt')).toBeVisible();
});

for (const fontScale of ['1', '2']) {
  test(`shows all of a search by arrival on a narrow phone, with letters of size ${fontScale}`, async ({ page }) => {
    await page.setViewportSize({ width: 360, height: 740 });
    await page.addInitScript((scale) => localStorage.setItem('tavo.fontScale', scale), fontScale);
    await page.goto('/');
    await choosePlaces(page, 'Oslo S', 'Bergen stasjon');
    await button(page, /^Reis nå\./).click();
    await page.getByText('Ankomst', { exact: true }).click();
    await page.getByRole('spinbutton', { name: 'Dato' }).press('ArrowDown');
    await button(page, 'Bekreft').click();
    await button(page, 'Bekreft filtervalg').click();

    await expect(button(page, 'Senere ankomst')).toBeInViewport({ ratio: 1 });
    const summary = button(page, /^Flere valg/).getByText(/^Ankomst: 23. des., 11:\d\d, 1\svoksen$/);
    expect(await summary.evaluate((text) => text.scrollWidth - text.clientWidth)).toBe(0);
  });
}

test.describe('in Sweden', () => {
  test.use({ locale: 'sv-SE' });

  test('the front page, the journeys and their prices are Swedish', async ({ page }) => {
    await page.addInitScript(() => localStorage.setItem('APP_REGION', '"sweden"'));
    await page.goto('/');
    await expect(page.getByText('Avgångar och ankomster')).toBeVisible();
    await page.getByLabel('Resa från').click();
    await page.getByLabel('Resa från').fill('Göte');
    await button(page, /^Göteborg C\. /).click();
    await page.getByLabel('Resa till').fill('Väst');
    await button(page, /^Västerås C\. /).click();
    await expect(page.getByText(/^Från \d+\sSEK$/).first()).toBeVisible();
    await page
      .getByRole('button', { name: /Restid/ })
      .first()
      .click();
    await expect(page.getByText('Du har 14 min på dig att byta')).toBeVisible();
  });
});
