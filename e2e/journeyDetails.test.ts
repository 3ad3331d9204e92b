import type { Page } from '@playwright/test';
import { expect, expectAccessible, test, testWithFailures } from './openApp.ts';
import { choosePlaces } from './purchase.ts';

/** The first journey. Its train is delayed by an uncertain time and leaves little time to change. */
const journey = (page: Page) => page.getByRole('button', { name: /Reisetid/ }).first();

async function openJourney(page: Page): Promise<void> {
  await page.goto('/');
  await choosePlaces(page, 'Drammen stasjon', 'Blindern');
  await journey(page).click();
  await expect(page.getByText('Reisedetaljer')).toBeVisible();
}

const changeButtons = (page: Page) => page.getByRole('button', { name: 'Velg en annen avgang' });

test('shows delays, short changes, other departures and the stops on the way', async ({ page }) => {
  await openJourney(page);
  await expectAccessible(page);
  await page.getByRole('button', { name: 'Usikker avgangstid' }).click();
  await expect(page.getByText(/møt opp i god tid/)).toBeVisible();

  await page.getByRole('button', { name: /Viktig info/ }).click();
  await expect(page.getByText('Ventet på kryssende tog.')).toBeVisible();
  await expectAccessible(page);
  await page.getByRole('button', { name: 'Tilbake' }).click();

  const getColour = () =>
    changeButtons(page)
      .first()
      .evaluate((button) => getComputedStyle(button).backgroundColor);
  const usual = await getColour();
  await page.getByRole('button', { name: /^Kort byttetid/ }).click();
  await expect.poll(getColour).not.toBe(usual);

  await changeButtons(page).first().click();
  await expect(page.getByRole('radio', { name: /Avgang 11:38/ })).toBeVisible();
  await expectAccessible(page);
  await page.getByRole('radio', { name: /Avgang 11:38/ }).click();
  await expect(page.getByLabel('Avgang 11:38', { exact: true })).toBeVisible();
  await expect(page.getByText('Usikker avgangstid')).toBeHidden();

  await page.getByRole('button', { name: 'Se reisen i kart' }).click();
  await page.getByRole('button', { name: 'Se stoppene' }).click();
  await expect(page.getByText('Majorstuen').last()).toBeVisible();
  await expectAccessible(page);
});

testWithFailures('keeps the journey if choosing another departure fails', async ({ page, backend }) => {
  await openJourney(page);
  backend.fail({ path: '/itinerary/api/travel-planner/itineraries', status: 500, times: 1 });
  await changeButtons(page).first().click();
  await page.getByRole('button', { name: /Prøv igjen/ }).click();
  const other = page.getByRole('radio', { name: /Avgang 11:38/ });
  await expect(other).toBeVisible();
  backend.fail({ path: '/itinerary/api/travel-planner/itineraries', method: 'POST', status: 500 });
  await other.click();
  await expect(page.getByText(/vi klarte ikke å fullføre endringen/)).toBeVisible();
  await page.getByRole('button', { name: 'Ok', exact: true }).click();
  await expect(page.getByLabel(/^Original avgangstid: 11:12/)).toBeVisible();
});

test('announces the live map only once', async ({ page, backend }) => {
  backend.world.toggles['show-live-map'] = true;
  await openJourney(page);
  await expectAccessible(page);
  await page.getByRole('button', { name: 'Ikke nå' }).click();
  await expect(page.getByText('Se hvor toget er')).toBeHidden();
  await page.getByRole('button', { name: 'Tilbake' }).click();
  await journey(page).click();
  await expect(changeButtons(page).first()).toBeVisible();
  await expect(page.getByText('Se hvor toget er')).toBeHidden();
});
