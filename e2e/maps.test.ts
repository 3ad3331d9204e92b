import type { Page } from '@playwright/test';
import { comeBack, expect, expectAccessible, seenText, tab, test, testWithFailures } from './openApp.ts';
import { button, choosePlaces } from './purchase.ts';

const POSITIONS = '/itinerary/api/travel-planner/train-positions';

/** Opens a journey with a train that leaves in some minutes, followed by a metro. */
async function openJourneyInMap(page: Page): Promise<void> {
  await page.goto('/');
  await choosePlaces(page, 'Drammen stasjon', 'Blindern');
  await page
    .getByRole('button', { name: /Reisetid/ })
    .first()
    .click();
  await button(page, 'Vis i kart').click();
}

/** The map's content is hidden from screen readers, so it can't be found by role. */
const label = (page: Page, text: string) => page.locator('svg text', { hasText: new RegExp(`^${text}$`) });
const lines = (page: Page) => page.locator('path.leaflet-interactive');
const train = (page: Page) => page.locator('.leaflet-marker-icon.leaflet-interactive > div');

test('shows a journey and its train on the map', async ({ page, backend }) => {
  backend.world.toggles['show-live-map'] = true;
  await openJourneyInMap(page);
  await expect(label(page, 'Start')).toBeVisible();
  await expect(label(page, 'Ankomst')).toBeVisible();
  await expect(lines(page).first()).toBeAttached();
  await expectAccessible(page);

  await train(page).click();
  await expect(seenText(page, 'Status')).toBeVisible();
  await expect(page.getByText(/Sist oppdatert: noen sekunder siden/)).toBeVisible();
  const getCount = () => backend.world.requests.filter(({ path }) => path === POSITIONS).length;
  const count = getCount();
  await expect.poll(getCount).toBeGreaterThan(count);
  await expect(seenText(page, 'Status')).toBeVisible();

  // Pressing a leg shows it alone; pressing it again shows the whole journey.
  const metro = page.getByRole('button', { name: /T-bane/ });
  await metro.click();
  await expect(label(page, 'Bytte')).toBeVisible();
  await metro.click();
  await expect(label(page, 'Bytte')).toBeHidden();

  await button(page, 'Kartinnstillinger').click();
  await expectAccessible(page);
  await page.getByRole('switch', { name: 'Vis hvor toget er' }).click();
  await button(page, 'Lukk skuff').click();
  await expect(train(page)).toHaveCount(0);
  const last = getCount();
  await page.waitForTimeout(6000);
  expect(getCount()).toBe(last);
});

testWithFailures(
  'keeps a train at its last known position, marked as uncertain',
  async ({ page, backend, context }) => {
    backend.world.toggles['show-live-map'] = true;
    await openJourneyInMap(page);
    await expect(train(page)).toBeVisible();
    backend.fail({ path: POSITIONS, status: 500 });
    await expect(seenText(page, 'Vi får ikke hentet hvor toget er akkurat nå.')).toBeVisible();
    await context.clock.fastForward('06:00');
    await train(page).click();
    await expect(seenText(page, 'Usikker posisjon')).toBeVisible();
  },
);

test('finds a stop on the map and opens its board', async ({ page, backend, context }) => {
  backend.world.toggles['show-poi-markers-in-find-journey-map'] = true;
  await page.goto('/');
  await tab(page, 'Søk og kjøp').click();
  await button(page, /^Avganger og ankomster/).click();
  await button(page, 'Vis i kart').click();
  await expect(train(page).first()).toBeVisible();
  await expectAccessible(page);

  await context.grantPermissions(['geolocation']);
  await context.setGeolocation({ latitude: 59.9112, longitude: 10.7525 });
  await button(page, 'Aktiver min posisjon').click();
  await expect(page.getByRole('heading', { name: 'Steder i nærheten' }).last()).toBeVisible();
  await expectAccessible(page);
  await train(page).first().click();
  await expect(page.getByRole('heading', { name: 'Oslo S' })).toBeVisible();
  await expect(page.getByRole('button', { name: /Avgang \d\d:\d\d/ }).first()).toBeVisible();
  await button(page, 'Tilbake').click();
  await expect(page.getByRole('heading', { name: 'Steder i nærheten' }).last()).toBeVisible();
});

test('shows the whole journey even if the map was hidden while loading', async ({ page, backend }) => {
  backend.world.toggles['show-live-map'] = true;
  await page.addInitScript(() =>
    document.addEventListener('DOMContentLoaded', () => {
      document.head.insertAdjacentHTML('beforeend', '<style id="hide">.leaflet-container { display: none }</style>');
    }),
  );
  await openJourneyInMap(page);
  await expect(lines(page).first()).toBeAttached();
  await page.waitForTimeout(1000); // the duration of the map's animation
  await page.evaluate(() => document.getElementById('hide')?.remove());
  await expect(label(page, 'Start')).toBeInViewport();
  await expect(label(page, 'Ankomst')).toBeInViewport();
});

async function openTrafficInformation(page: Page): Promise<void> {
  await page.goto('/');
  await button(page, 'Meny').click();
  await button(page, 'Innstillinger').click();
  await button(page, /^Region/).click();
  await page.getByRole('radio', { name: 'Sverige' }).click();
  await button(page, /^Lagre og bytt region/).click();
  await expect(button(page, /^Region.*Sverige/)).toBeVisible();
  await page.goto('/');
  await tab(page, 'Søk og kjøp').click();
  await button(page, /^Trafikkavvik/).click();
}

const cards = (page: Page) => page.getByRole('button', { name: /(Kollapset|Utvidet)$/ });

test('shows and searches disruptions in Sweden', async ({ page }) => {
  await openTrafficInformation(page);
  await cards(page).first().click();
  await expect(page.getByText('Sist oppdatert: kl. 11:00')).toBeVisible();
  await expectAccessible(page);
  await button(page, 'Søk').click();
  await page.getByLabel('Søk stasjon eller tognummer').fill('malmo');
  await expect(cards(page)).toHaveCount(1);
  await expectAccessible(page);
  await page.getByLabel('Søk stasjon eller tognummer').fill('malmö x');
  await expect(seenText(page, 'Vi fant ingen trafikkavvik')).toBeVisible();
});

testWithFailures('loads traffic information again when the traveller comes back', async ({ page, backend }) => {
  backend.fail({ path: '/deviation/', status: 500 });
  await openTrafficInformation(page);
  await expect(page.getByText(/midlertidig feil hos oss/)).toBeVisible();
  backend.world.failures.length = 0;
  await comeBack(page);
  await expect(cards(page).first()).toBeVisible();
});
