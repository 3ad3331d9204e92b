import type { Page } from '@playwright/test';
import type { Backend } from '../backend/startBackend.ts';
import { comeBack, expect, openMenu, startOnHomeTab, tab, testWithFailures as test } from './openApp.ts';
import { chooseOffer } from './orderTaxi.ts';
import { button, radio } from './purchase.ts';

// Nobody chose to leave: what can't go on says why, and leads back to where it can begin again.

/** The traveller returns to the app hours later. */
async function returnSignedOut(page: Page, { world }: Backend): Promise<void> {
  world.refreshTokens.clear();
  await page.clock.fastForward('08:00:00');
  await comeBack(page);
  await expect(page.getByText('Du er logget ut')).toBeVisible();
  await button(page, 'OK').click();
}

test('a claim whose sign-in runs out ends, and says why', async ({ page, backend }) => {
  backend.reset('sampleTickets');
  backend.world.toggles['vis-nytt-refusjonsskjema'] = true;
  await startOnHomeTab(page);
  await button(page, /Oslo S.*Drammen/)
    .first()
    .click();
  await button(page, 'Erstatning og prisavslag').click();
  await button(page, 'Forsinkelse eller innstilling').click();
  await button(page, 'Start').click();
  await radio(page, 'Ja, jeg kom fram').click();
  await returnSignedOut(page, backend);
  await expect(page.getByRole('heading', { name: 'Reisen din' })).toBeVisible();
  await expect(page.getByText(/% fullført/).filter({ visible: true })).toHaveCount(0);
});

for (const list of ['Mine billetter og reiser', 'Togvarsler', 'Familie og venner']) {
  test(`"${list}" closes when the sign-in runs out: empty, it would be untrue`, async ({
    page,
    backend: { world },
  }) => {
    await startOnHomeTab(page);
    await openMenu(page);
    await button(page, list).click();
    await expect(button(page, list)).toHaveCount(0);
    world.refreshTokens.clear();
    await page.clock.fastForward('08:00:00');
    await comeBack(page);
    await expect(button(page, 'Logg inn')).toBeVisible();
  });
}

test('an order of a taxi whose sign-in runs out ends, and says why', async ({ page, backend }) => {
  await chooseOffer(page);
  await returnSignedOut(page, backend);
  await expect(tab(page, 'Hjem')).toBeVisible();
  await expect(button(page, 'Betal med Vipps').filter({ visible: true })).toHaveCount(0);
});
