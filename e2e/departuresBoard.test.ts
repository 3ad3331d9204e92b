import { expect, expectAccessible, tab, test } from './openApp.ts';

test('shows the next departures, and arrivals at another time', async ({ page }) => {
  const button = (name: string | RegExp) => page.getByRole('button', { name });
  const departures = button(/Avgang \d\d:\d\d/);

  await page.goto('/');
  await tab(page, 'Søk og kjøp').click();
  await button(/^Avganger og ankomster/).click();
  await page.getByRole('searchbox', { name: 'Finn stoppested' }).fill('Oslo');
  await expectAccessible(page);
  await button(/^Oslo S/).click();
  await expect(departures.first()).toBeVisible();
  await expectAccessible(page);

  await button('Ankomster').click();
  await button(/R13 fra Drammen stasjon/)
    .first()
    .click();
  await expect(page.getByText('Nationaltheatret', { exact: true })).toBeVisible();
  await expectAccessible(page);
  await button('Tilbake').last().click();

  await button(/^Ankomst nå. Endre tidspunkt/).click();
  await page.getByRole('spinbutton', { name: 'Dato' }).press('ArrowDown');
  await expectAccessible(page);
  await button('Bekreft').click();
  await expect(button(/^Ankomst fra 23. des., 11:0\d. Endre tidspunkt/)).toBeVisible();
  await expect(button(/Ankomst 11:0\d/).first()).toBeVisible();
});
