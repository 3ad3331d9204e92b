import type { Page } from '@playwright/test';
import { expect, expectAccessible, restart, test, testWithFailures } from './openApp.ts';
import { journeys } from './purchase.ts';

const OSLO_BERGEN = '/itinerary/api/travel-planner/search';

async function choosePlace(page: Page, field: string, typed: string, name: string): Promise<void> {
  await page.getByLabel(field).fill(typed);
  await page.getByRole('button', { name: `${name}. ` }).click();
}

async function searchFromOsloToBergen(page: Page): Promise<void> {
  await page.goto('/');
  await page.getByLabel('Reise fra').click();
  await choosePlace(page, 'Reise fra', 'Os', 'Oslo S');
  await choosePlace(page, 'Reise til', 'Berg', 'Bergen stasjon');
  // Long journeys are rarely for now, so the search settings open by themselves.
  await page.getByRole('button', { name: 'Bekreft filtervalg' }).click();
}

test('two adults and a child pay more than one adult', async ({ page }) => {
  await searchFromOsloToBergen(page);
  const price = page.getByText(/^Fra \d+\skr$/).first();
  const getPrice = async () => Number((await price.innerText()).replace(/\D/g, ''));
  const alone = await getPrice();
  await page.getByRole('button', { name: 'Flere valg' }).click();
  await page.getByRole('button', { name: '1 voksen', exact: true }).click();
  await page.getByRole('button', { name: 'Legg til en Voksen' }).click();
  await page.getByRole('button', { name: 'Legg til en Barn', exact: true }).click();
  await page.getByRole('button', { name: 'Lagre' }).click({ force: true });
  await expect(page.getByText('Fyll inn alderen der den mangler.')).toBeVisible();
  await page.getByRole('button', { name: 'Fyll inn alder' }).click();
  await page.getByRole('textbox', { name: 'Legg til alder' }).fill('7');
  await page.keyboard.press('Enter');
  await page.getByRole('button', { name: 'Lagre' }).click();
  await expect(page.getByRole('button', { name: '2 voksne, 1 barn', exact: true })).toBeVisible();
  await page.getByRole('button', { name: 'Bekreft filtervalg' }).click();
  await expect.poll(getPrice).toBeGreaterThan(2 * alone);
});

test('finds journeys with prices between two places, and chooses another departure', async ({ page }) => {
  await searchFromOsloToBergen(page);
  await expect(page.getByText(/^Fra \d+\skr$/).first()).toBeVisible();
  await expect(journeys(page)).toHaveCount(5);
  await page.getByRole('button', { name: 'Vis flere avganger' }).click();
  await expect.poll(() => journeys(page).count()).toBeGreaterThan(7);
  await expectAccessible(page);

  const morningTrain = journeys(page).filter({ hasText: '06:25' }).first();
  await morningTrain.click();
  await page.getByRole('button', { name: 'Velg en annen avgang' }).click();
  await page.getByRole('radio').filter({ hasText: '08:25' }).click();
  await expect(page.getByLabel('Avgang 08:25', { exact: true })).toBeVisible();
});

test('loads the code of the next screens while the traveller types or reads', async ({ page }) => {
  await page.goto('/');
  const planner = page.waitForRequest(/TravelPlannerStack/);
  await page.getByLabel('Reise fra').click();
  await planner;
  await choosePlace(page, 'Reise fra', 'Os', 'Oslo S');
  await choosePlace(page, 'Reise til', 'Ham', 'Hamar');
  const purchase = page.waitForRequest(/bookingStacks/);
  await journeys(page).first().click();
  await purchase;
});

testWithFailures(
  'says that the search failed, and offers the same search again after a restart',
  async ({ page, backend }) => {
    backend.fail({ path: OSLO_BERGEN, status: 500 });
    await searchFromOsloToBergen(page);
    await expect(page.getByText(/Vi fikk ikke tak i reiseforslagene/)).toBeVisible();
    await expectAccessible(page);
    backend.world.failures.length = 0;

    await restart(page);
    await page.getByLabel('Reise fra').click();
    await page.getByRole('button', { name: 'Søk fra Oslo S til Bergen stasjon.' }).click();
    await expect(page.getByText('Tilpass søket ditt')).toBeVisible();
    await expect(journeys(page)).toHaveCount(5);
  },
);

test('opens the pressed journey even if the list moves before the finger lifts', async ({ page }) => {
  await searchFromOsloToBergen(page);
  await journeys(page).first().hover();
  await page.mouse.down();
  await journeys(page)
    .first()
    .evaluate((card) => {
      for (const part of document.querySelectorAll<HTMLElement>('*'))
        if (part !== card && part.scrollHeight > part.clientHeight && part.contains(card))
          part.style.paddingTop = '300px';
    });
  await page.mouse.up();
  await expect(page.getByRole('heading', { name: 'Reisedetaljer' })).toBeVisible();
});
