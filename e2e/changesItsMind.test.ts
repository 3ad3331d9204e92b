import { getSales } from '../backend/orders/orderStore.ts';
import { expect, expectAccessible, seenText, startSignedIn, tab, test } from './openApp.ts';
import { button, findJourneys, journeys } from './purchase.ts';

// Choices that are changed late: the order must match the screen.

for (const isOlderFlow of [false, true]) {
  test(`orders both ways for the final travellers and with the promotion code${isOlderFlow ? ', in the older way of buying, too' : ''}`, async ({
    page,
    backend,
  }) => {
    Object.assign(getSales(backend.world), { fixedPrices: true, isOlderFlow });
    await startSignedIn(page);
    await tab(page, 'Søk og kjøp').click();
    await findJourneys(page, 'Oslo S', 'Bergen stasjon', true);
    await journeys(page).first().click();
    await expect(page.getByText('Fra149 kr', { exact: true })).toBeVisible();
    await button(page, 'Fortsett').click();

    await expect(page.getByRole('heading', { name: 'Velg retur' })).toBeVisible();
    await button(page, /^Flere valg/).click();
    await button(page, '1 voksen').click();
    await button(page, 'Legg til en Voksen').click();
    await button(page, 'Lagre').click();
    await button(page, 'Legg til kampanjekode').click();
    await page.getByRole('textbox', { name: 'Legg til kampanjekode' }).fill('SOMMER');
    await button(page, 'Bruk kode').click();
    await button(page, 'Bekreft filtervalg').click();
    await journeys(page).last().click();
    // Four tickets at 119 kr instead of 149 kr.
    await expect(page.getByText('Fra476 kr', { exact: true })).toBeVisible();
    await expectAccessible(page);
    await button(page, 'Fortsett').last().click();

    await expect.poll(() => getSales(backend.world).orders.size).toBe(1);
    const [order] = getSales(backend.world).orders.values();
    const tickets = order?.journeys.flat().map(({ ticket }) => ticket) ?? [];
    expect(tickets.map(({ value, request }) => [value, request.passengers.length, request.promotionCode])).toEqual([
      [23800, 2, 'SOMMER'],
      [23800, 2, 'SOMMER'],
    ]);
  });
}

test('says that a mistyped promotion code gives no discount', async ({ page }) => {
  await page.goto('/');
  await tab(page, 'Søk og kjøp').click();
  await findJourneys(page, 'Oslo S', 'Hamar');
  const applyCode = async (code: string) => {
    await button(page, /^Flere valg/).click();
    await button(page, 'Legg til kampanjekode').click();
    await page.getByRole('textbox', { name: 'Legg til kampanjekode' }).fill(code);
    await button(page, 'Bruk kode').click();
  };
  await applyCode('SOMER');
  await button(page, 'Bekreft filtervalg').click();
  await expect(seenText(page, 'Koden SOMER gir ingen rabatt på disse reisene')).toBeVisible();
  await expectAccessible(page);
  await button(page, /^Flere valg/).click();
  await button(page, /SOMER/).click();
  await button(page, 'Bekreft filtervalg').click();
  await applyCode('SOMMER');
  await button(page, 'Bekreft filtervalg').click();
  await expect(seenText(page, 'Rabattkode').first()).toBeVisible();
  await expect(seenText(page, 'Koden SOMMER gir ingen rabatt på disse reisene')).toHaveCount(0);
});
