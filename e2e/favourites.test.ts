import type { Page } from '@playwright/test';
import type { Backend } from '../backend/startBackend.ts';
import { buyTrip } from '../backend/tickets/buyTrip.ts';
import { getStop } from '../backend/travel/stops.ts';
import { addFavorite } from '../backend/user/favorites.ts';
import { expect, expectAccessible, restart, signIn, startOnHomeTab, tab, test, testWithFailures } from './openApp.ts';
import { button, getBodies } from './purchase.ts';

const KARI = '100001';
const FAVORITES = `/user/users/${KARI}/favorites`;
const SEARCH = '/itinerary/api/travel-planner/search';

const row = (page: Page, name: string) => button(page, new RegExp(`^Favoritt: ${name}`));
/** The card of a departure. Its label contains everything, and its text begins with the times. */
const departure = (page: Page, time: string) => page.getByRole('button').filter({ hasText: time });

const toStation = (key: string) => ({ code: getStop(key).reference.code, name: getStop(key).name });
const save = ({ world }: Backend, from: string, to: string) =>
  addFavorite(world, KARI, { from: toStation(from), to: toStation(to), type: 'TRAIN' });

test('saves a route, and shows its next departures with one press', async ({ page, backend }) => {
  await startOnHomeTab(page);
  await button(page, 'Legg til favoritt').click();
  await page.getByLabel('Hvor fra?').fill('Oslp');
  await expectAccessible(page);
  await button(page, /^Oslo S, /).click();
  await expect(page.getByLabel('Hvor til?')).toBeFocused();
  await page.keyboard.type('Hamar');
  await button(page, /^Hamar, /).click();
  await button(page, 'Legg til favoritt').click();
  await expect(button(page, 'Oslo S til Hamar. Slett')).toBeVisible();
  await expectAccessible(page);
  expect(getBodies(backend, FAVORITES)).toMatchObject([{ from: toStation('OSL'), to: toStation('HAM') }]);

  await button(page, 'Tilbake').click();
  await row(page, 'Oslo S til Hamar').click();
  const first = departure(page, '11:57–13:09');
  await expect(first).toContainText('11:48-13:00');
  await expect(first).toContainText('RE10');
  await expect(first).toContainText('Spor 4');
  await expectAccessible(page);
  await departure(page, '14:48–16:00').hover();
  await page.mouse.wheel(600, 0);
  await expect(departure(page, '15:48–17:00')).toBeAttached();
  const searches = getBodies(backend, SEARCH) as { date: string }[];
  // The first search is for the current time, which depends on how slow the machine is.
  expect(searches.map(({ date }) => date.slice(11, 16))).toEqual([expect.stringMatching(/^11:0/), '14:49']);
  expect(searches[1]).toMatchObject({ searchContext: 'FAVORITES', filter: { includeModes: ['TRAIN'] } });

  await button(page, 'Se flere avganger').click();
  await expect(page.getByRole('button', { name: /^Fra .* Reisetid/ }).first()).toContainText('19:56');
  expect(getBodies(backend, SEARCH).at(-1)).toMatchObject({ filter: { includeModes: ['TRAIN'] } });
  await button(page, 'Tilbake').click();
  await first.click();
  await expect(page.getByRole('heading', { name: 'Reisedetaljer' })).toBeVisible();
  await expect(
    page
      .getByText(/\d+\skr$/)
      .filter({ visible: true })
      .first(),
  ).toBeVisible();

  await restart(page);
  await tab(page, 'Hjem').click();
  await expect(first).toBeVisible();
});

testWithFailures(
  'shows the ticket although favourites can’t load, and the favourites once the network is back',
  async ({ page, backend }) => {
    save(backend, 'OSL', 'HAM');
    await buyTrip(backend.world, { from: 'OSL', to: 'DRM', date: '2026-12-22T11:30:00+01:00' });
    backend.fail({ path: FAVORITES, status: 500 });
    await startOnHomeTab(page);
    await expect(page.getByText(/^Vi fikk ikke hentet favorittene dine/)).toBeVisible();
    await button(page, 'Vis billett').click();
    await expect(page.getByText('Voksen')).toBeVisible();
    await button(page, 'Lukk').first().click();

    backend.world.failures.length = 0;
    await page.context().setOffline(true);
    await page.context().setOffline(false);
    await expect(row(page, 'Oslo S til Hamar')).toBeVisible();
  },
);

testWithFailures(
  'a failed route doesn’t affect the others, and an unsaved route isn’t listed',
  async ({ page, backend }) => {
    save(backend, 'OSL', 'HAM');
    save(backend, 'MSS', 'OSL');
    await startOnHomeTab(page);
    backend.fail({ path: SEARCH, status: 500, times: 1 });
    await row(page, 'Oslo S til Hamar').click();
    await expect(page.getByText(/^Vi fant ingenting akkurat nå/)).toBeVisible();
    await row(page, 'Moss til Oslo S').click();
    await expect(button(page, /^Moss til Oslo S\./).first()).toBeVisible();

    await button(page, 'Endre Favoritter').click();
    await button(page, 'Legg til favoritt').click();
    await page.getByLabel('Hvor fra?').fill('Voss');
    await button(page, /^Voss, /).click();
    await page.keyboard.type('Bergen s');
    await button(page, /^Bergen stasjon, /).click();
    backend.fail({ path: FAVORITES, method: 'POST', status: 500 });
    await button(page, 'Legg til favoritt').click();
    await expect(page.getByText('Vi fikk ikke lagret favoritten. Prøv igjen.')).toBeVisible();
    await button(page, 'OK').click();
    await expect(page.getByLabel('Hvor fra?')).toHaveValue('Voss');
    await expect(page.getByLabel('Hvor til?')).toHaveValue('Bergen stasjon');
    await button(page, 'Tilbake').click();
    await expect(button(page, /Slett$/)).toHaveCount(2);
  },
);

test('the next traveller on this phone sees none of the first one’s routes', async ({ page, backend }) => {
  save(backend, 'OSL', 'HAM');
  await startOnHomeTab(page);
  await expect(row(page, 'Oslo S til Hamar')).toBeVisible();
  await button(page, 'Meny').click();
  await button(page, 'Min profil').click();
  await button(page, 'Logg ut').click();
  backend.fail({ path: '/user/users/100002/favorites', delay: 1500 });
  await signIn(page, () => button(page, 'Logg inn').click(), 'sven');
  await tab(page, 'Hjem').click();
  await expect(button(page, 'Endre Mine steder')).toBeVisible();
  await expect(row(page, 'Oslo S til Hamar')).toBeHidden();
  await expect(button(page, 'Legg til favoritt')).toBeVisible();
  await expect(row(page, 'Oslo S til Hamar')).toBeHidden();
});

test('offers to save a route when signed out, and continues after the login', async ({ page, backend }) => {
  await buyTrip(backend.world, { from: 'OSL', to: 'DRM', date: '2026-12-22T11:30:00+01:00' });
  await page.setViewportSize({ width: 390, height: 560 });
  await page.goto('/');
  await tab(page, 'Hjem').click();
  await expectAccessible(page);
  await button(page, 'Legg til favoritt').hover();
  await page.mouse.wheel(0, 100);
  await button(page, 'Legg til favoritt').click();
  await expect(page.getByText('Logg inn for å lagre favoritter')).toBeVisible();
  await signIn(page, () => button(page, 'Logg inn').click());
  await expect(page.getByLabel('Hvor fra?')).toBeVisible();
  await button(page, 'Tilbake').click();
  await expect(button(page, 'Endre Favoritter')).toBeVisible();
  await expect(button(page, /Drammen.*Detaljer/)).toBeInViewport({ ratio: 1 });
});
