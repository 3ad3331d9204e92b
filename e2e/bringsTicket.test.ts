import type { Page } from '@playwright/test';
import {
  comeBack,
  expect,
  expectAccessible,
  openMenu,
  restart,
  signIn,
  tab,
  testWithFailures as test,
} from './openApp.ts';
import { approve, button, chooseCheapestTrain, expectTicketAtHome, getBodies } from './purchase.ts';

async function buyTicket(page: Page): Promise<void> {
  await chooseCheapestTrain(page);
  await button(page, 'Til betaling').click();
  await button(page, 'Betal med Visa').click();
  await approve(page);
  await expectTicketAtHome(page);
}

const ticket = (page: Page) => page.getByRole('button', { name: /Oslo S.*Bergen stasjon.*Avgang/ });

test('shows the ticket although the app restarts right after the purchase', async ({ page }) => {
  await buyTicket(page);
  await restart(page);
  await tab(page, 'Hjem').click();
  await expect(async () => {
    await comeBack(page);
    await expect(ticket(page)).toBeVisible({ timeout: 5000 });
  }).toPass();
});

test('shows the reference number if the code can’t load, and the code once the network is back', async ({
  page,
  backend,
  context,
}) => {
  backend.fail({ path: '/user/validationdata', status: 500 });
  await buyTicket(page);
  await button(page, 'Vis billett').click();
  await expect(page.getByText(/^Vi klarer ikke å hente QR-koden/)).toBeVisible();
  await expect(page.getByLabel(/^Referansenummer: \d+/)).toBeVisible();
  await expectAccessible(page);
  await button(page, 'Prøv på nytt').click();
  await expect(page.getByText(/^Vi klarer ikke å hente QR-koden/)).toBeVisible();
  const tries = getBodies(backend, '/validationdata').filter((body) => JSON.stringify(body).includes('ukjent'));
  expect(tries).toHaveLength(2);

  await context.setOffline(true);
  backend.world.failures.length = 0;
  await context.setOffline(false);
  await expect(page.getByLabel('Dagens bilde').first()).toBeVisible();
});

test('hides the ticket after signing out, and shows it again after the next sign-in', async ({ page }) => {
  await buyTicket(page);
  await expect(ticket(page)).toBeVisible();
  await openMenu(page);
  await button(page, 'Min profil').click();
  await button(page, 'Logg ut').click();
  await restart(page);
  await tab(page, 'Hjem').click();
  await expect(ticket(page)).toBeHidden();
  await expect(button(page, 'Vis billett')).toBeHidden();

  await openMenu(page);
  await button(page, 'Logg inn').click();
  await signIn(page, () => button(page, 'Logg inn').last().click());
  await tab(page, 'Hjem').click();
  await expect(ticket(page)).toBeVisible();
});
