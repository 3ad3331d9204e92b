import type { Page } from '@playwright/test';
import { expect, expectAccessible, tab, testWithFailures as test } from './openApp.ts';
import { button, getBodies } from './purchase.ts';
import { getPaidOrders, inOslo, payByCard, signInToPay } from './zoneTicket.ts';

// Vovav's ticket for a month at a reduced price: from the front page to the payment.

const ORDERS = '/booking/api/period-ticket/create-order';
const TOGGLE = 'show-ruter-campaign-for-season-tickets';

async function openFrontPage(page: Page): Promise<void> {
  await page.goto('/');
  await tab(page, 'Søk og kjøp').click();
}

test.describe('while the campaign runs', () => {
  test.use({ ...inOslo, now: '2022-12-01T12:00:00Z' });

  test('buys the ticket from its popup, after a change of passenger and a sign-in', async ({ page, backend }) => {
    backend.world.toggles[TOGGLE] = true;
    await openFrontPage(page);
    await expect(button(page, 'Kanskje senere')).toBeVisible();
    await expectAccessible(page);
    await button(page, 'Kjøp billett').click();
    await expect(page.getByText('Sone 1').last()).toBeVisible();
    await expectAccessible(page);
    await button(page, 'Endre passasjer').click();
    await page.getByRole('radio', { name: /^Student/ }).click();
    await button(page, 'Bekreft').click();
    await expect(page.getByText('540 kr').last()).toBeVisible();
    await button(page, 'Til betaling').dblclick();
    await signInToPay(page);
    await payByCard(page);
    await expect(tab(page, 'Hjem')).toHaveAttribute('aria-selected', 'true');
    await expect(button(page, /30-dagersbillett/)).toBeVisible();
    expect(getPaidOrders(backend)).toMatchObject([{ value: 54_000 }]);

    await tab(page, 'Søk og kjøp').click();
    await expect(button(page, 'Gå til kjøp')).toBeVisible();
  });
});

test.describe('after the end of the campaign', () => {
  test.use(inOslo);

  test('says that the campaign doesn’t apply, orders nothing, and keeps a closed card hidden', async ({
    page,
    backend,
  }) => {
    backend.world.toggles[TOGGLE] = true;
    await openFrontPage(page);
    await button(page, 'Kanskje senere').click();
    await button(page, 'Gå til kjøp').click();
    await expect(page.getByText(/^Kampanje gjelder ikke for billetter/)).toBeVisible();
    expect(getBodies(backend, ORDERS)).toEqual([]);
    await page.goBack();
    await button(page, 'Lukk').click();
    await page.reload();
    await tab(page, 'Søk og kjøp').click();
    await expect(button(page, 'Kanskje senere')).toBeVisible();
    await expect(button(page, 'Gå til kjøp')).toHaveCount(0);
  });
});
