import { expect, expectAccessible, tab, testWithFailures } from './openApp.ts';
import { button, choosePlaces } from './purchase.ts';

const REFRESH = '/itinerary/api/travel-planner/itineraries/find-by-ids';

testWithFailures(
  'opens a bookmarked journey from the home screen, and removes a journey that no longer exists',
  async ({ page, backend }) => {
    const { world } = backend;
    world.toggles['show-bookmark-itinerary'] = true;
    const countRequests = () => world.requests.filter(({ path }) => path.startsWith(REFRESH)).length;
    await page.goto('/');
    await choosePlaces(page, 'Oslo S', 'Hamar');
    await button(page, /12:48.*Reisetid/).click();
    await button(page, 'Husk reisen').click();
    await button(page, 'Tilbake').filter({ visible: true }).click();
    await button(page, 'Tilbake').filter({ visible: true }).click();

    await tab(page, 'Hjem').click();
    const card = button(page, /^Til Hamar/);
    await expectAccessible(page);
    const before = countRequests();
    await card.dblclick();
    await expect(page.getByText('Reisedetaljer').filter({ visible: true })).toBeVisible();
    // Two presses send one request; the details reload by themselves.
    await expect.poll(countRequests).toBe(before + 2);
    await button(page, 'Tilbake').filter({ visible: true }).click();

    backend.fail({ path: REFRESH, cut: true, times: 1 });
    await card.click();
    await expect(page.getByText('Reisedetaljer').filter({ visible: true })).toBeVisible();
    await button(page, 'Tilbake').filter({ visible: true }).click();

    backend.fail({ path: REFRESH, status: 200, json: { itineraries: [] } });
    await card.click();
    await expect(page.getByText(/^Reisen finnes ikke lenger\./)).toBeVisible();
    await expect(card).toHaveCount(0);
  },
);
