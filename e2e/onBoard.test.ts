import { buyTrip } from '../backend/tickets/buyTrip.ts';
import { expect, expectAccessible, startOnHomeTab, testWithFailures } from './openApp.ts';
import { button } from './purchase.ts';

const FILL_RATE = '/itinerary/api/fillrate/batch';

testWithFailures(
  'shows how full the train is, where to wait on the platform, and the menu on board',
  async ({ page, backend }) => {
    const { world } = backend;
    Object.assign(world.toggles, { 'show-platform-marking-on-tickets': true, 'show-on-board-menu-link': true });
    const seats = [{ seats: ['23', '24'], carNumber: '5' }];
    await buyTrip(world, { from: 'OSL', to: 'BRG', date: '2026-12-22T12:00:00+01:00', extras: { seats } });
    await startOnHomeTab(page);
    const card = button(page, /Oslo S.*Bergen stasjon.*Detaljer/);
    await card.click();

    await button(page, /^Vanligvis .* Kollapset$/).click();
    await button(page, 'Hvordan måles dette?').click();
    await expect(page.getByText('Grønt togsett')).toBeVisible();
    await expectAccessible(page);
    await page.keyboard.press('Escape');
    await button(page, 'Hvor på plattformen?').click();
    await expect(page.getByLabel('Stå i sektor C på plattformen for å være nærmest mulig vognen deres.')).toBeVisible();
    await expect(page.getByText('Spor 4').last()).toBeVisible();
    await expectAccessible(page);
    await page.keyboard.press('Escape');

    backend.fail({ path: FILL_RATE, status: 500 });
    await button(page, 'Tilbake').click();
    await card.click();
    await expect(button(page, 'Hvor på plattformen?')).toBeVisible();
    await expect.poll(() => world.requests.filter(({ path }) => path === FILL_RATE)).toHaveLength(2);
    await expect(page.getByText(/^Vanligvis /).filter({ visible: true })).toHaveCount(0);
    await button(page, 'Tilbake').click();

    await expect(page.getByText('Velkommen om bord')).toHaveCount(0);
    backend.fail({ path: '/user', cut: true }); // works without requesting the ticket
    await page.clock.fastForward('01:30:00');
    await expect(page.getByText('Velkommen om bord')).toBeVisible();
    await expectAccessible(page);
  },
);
