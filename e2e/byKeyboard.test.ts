import { expect, test } from './openApp.ts';

test('a journey is found and opened with the keyboard alone', async ({ page }) => {
  const focused = page.locator(':focus');
  const tabTo = async (name: RegExp) => {
    for (let presses = 0; presses < 25; presses++) {
      await page.keyboard.press('Tab');
      if (
        name.test(
          (await focused.count()) ? ((await focused.getAttribute('aria-label')) ?? (await focused.innerText())) : '',
        )
      )
        return;
    }
    throw new Error(`Tab never comes to ${name}`);
  };
  const choose = async (typed: string, place: RegExp) => {
    await page.keyboard.type(typed);
    await expect(page.getByRole('button', { name: place })).toBeVisible();
    await tabTo(place);
    await page.keyboard.press('Enter');
  };

  await page.goto('/');
  await tabTo(/^Avganger og ankomster/); // behind the place fields, which stay as they are
  await page.keyboard.press('Shift+Tab');
  await page.keyboard.press('Shift+Tab');
  await choose('Oslo', /^Oslo S\./);
  await expect(page.getByLabel('Reise til')).toBeFocused();
  await choose('Bergen', /^Bergen stasjon\./);
  await expect(page.getByRole('button', { name: /^Bekreft filtervalg/ })).toBeVisible();
  await tabTo(/^Bekreft filtervalg/);
  await page.keyboard.press('Enter');
  await expect(page.getByRole('heading', { name: 'Velg avgang' })).toBeFocused();
  await expect(page.getByRole('button', { name: /^Fra .* Reisetid/ }).first()).toBeVisible();
  await tabTo(/^Fra .* Reisetid/);
  await page.keyboard.press('Enter');
  await expect(page.getByRole('heading', { name: 'Reisedetaljer' })).toBeFocused();
  await expect(page).toHaveTitle('Reisedetaljer – Tavo');
});

test('a stepper keeps the focus when its count comes to an end', async ({ page }) => {
  await page.goto('/');
  await page.getByLabel('Reise fra').fill('Oslo');
  await page.getByRole('button', { name: /^Oslo S\./ }).click();
  await page.getByLabel('Reise til').fill('Bergen');
  await page.getByRole('button', { name: /^Bergen stasjon\./ }).click();
  await page.getByRole('button', { name: '1 voksen' }).click();
  await page.getByRole('button', { name: 'Fjern en Voksen' }).press('Enter');
  const add = page.getByRole('button', { name: 'Legg til en Voksen' });
  await expect(add).toBeFocused();
  for (let adults = 1; adults <= 9; adults += 1) {
    await page.keyboard.press('Enter');
    await expect(page.getByText(String(adults), { exact: true })).toBeVisible();
  }
  await expect(add).toBeDisabled();
  await expect(add).toBeFocused();
});
