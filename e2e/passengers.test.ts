import type { Page } from '@playwright/test';
import { expect, expectAccessible, startSignedIn, tab, test, testWithFailures } from './openApp.ts';
import { askAgain, button, choosePlaces } from './purchase.ts';

async function openFamilyAndFriends(page: Page): Promise<void> {
  await tab(page, 'Søk og kjøp').click();
  await button(page, 'Meny').click();
  await button(page, 'Familie og venner').click();
}

/** Fills in a child who turns ten this year. */
async function fillInChild(page: Page, name: string): Promise<void> {
  await page.getByLabel('Skriv inn navn').fill(name);
  await button(page, 'Legg til fødselsdato').click();
  await expect(button(page, 'Bekreft')).toBeDisabled();
  await page.getByRole('spinbutton', { name: 'År' }).focus();
  for (let year = 0; year < 10; year += 1) await page.keyboard.press('ArrowUp');
  await button(page, 'Bekreft').click();
  await page.getByLabel('Velg kategori', { exact: true }).selectOption({ label: 'Barn' });
}

async function openSelector(page: Page, selection: string): Promise<void> {
  await tab(page, 'Søk og kjøp').click(); // a slow phone starts on the other tab
  await choosePlaces(page, 'Oslo S', 'Bergen stasjon');
  await button(page, 'Bekreft filtervalg').click();
  await button(page, /^Flere valg/).click();
  await button(page, selection).click();
}

test('selects two adults, a child with an age, and a saved traveller after a reload', async ({ page }) => {
  await startSignedIn(page);
  await openFamilyAndFriends(page);
  await expectAccessible(page);
  await button(page, 'Legg til').click();
  await fillInChild(page, 'Ola Nordmann');
  await expectAccessible(page);
  await button(page, 'Lagre').click();
  await expect(page.getByRole('button', { name: 'Endre Ola Nordmann, Barn' })).toBeVisible();

  await page.goto('/');
  await openSelector(page, '1 voksen');
  await expectAccessible(page);
  await button(page, 'Legg til en Voksen').click();
  await button(page, 'Legg til en Barn').click();
  // The button looks disabled, but says why when pressed.
  await button(page, 'Lagre').click({ force: true });
  await expect(page.getByText('Fyll inn alderen der den mangler.')).toBeVisible();
  await button(page, 'Fyll inn alder').click();
  await expectAccessible(page);
  await page.getByRole('textbox', { name: 'Legg til alder' }).fill('0');
  await page.keyboard.press('Enter');
  await expect(button(page, 'Fyll inn alder, 0')).toBeVisible();
  await button(page, 'Legg til Ola Nordmann').click();
  await button(page, 'Lagre').click();
  await expect(button(page, '2 voksne, 2 barn')).toBeVisible();
});

test('remembers the chosen category and age after a reload', async ({ page }) => {
  await startSignedIn(page);
  await openSelector(page, '1 voksen');
  await button(page, 'Fjern en Voksen').click();
  await button(page, 'Legg til en Student').click();
  await button(page, 'Fyll inn alder').click();
  await page.getByRole('textbox', { name: 'Legg til alder' }).fill('23');
  await page.keyboard.press('Enter');
  await button(page, 'Lagre').click();
  await expect(button(page, '1 student')).toBeVisible();
  await page.goto('/');
  await openSelector(page, '1 student');
  await expect(button(page, 'Fyll inn alder, 23')).toBeVisible();
});

testWithFailures('keeps a traveller on screen if saving or deleting fails', async ({ page, backend }) => {
  const failing = { path: '/user/users', status: 500 };
  await startSignedIn(page);
  await openFamilyAndFriends(page);
  await button(page, 'Legg til').click();
  await fillInChild(page, 'Ola Nordmann');
  backend.fail(failing);
  await button(page, 'Lagre').click();
  await expect(page.getByText('Vi fikk ikke lagret endringene. Prøv igjen.')).toBeVisible();
  await button(page, 'OK').click();
  await expect(page.getByLabel('Skriv inn navn')).toHaveValue('Ola Nordmann');
  backend.world.failures.length = 0;
  await button(page, 'Lagre').click();
  await expect(page.getByRole('button', { name: 'Endre Ola Nordmann' })).toBeVisible();

  // A list that fails to load must not look empty.
  backend.fail({ path: '/user/users/100001/travellers', method: 'GET', status: 500 });
  await page.goto('/');
  await openFamilyAndFriends(page);
  await expect(page.getByText(/^Vi fikk ikke hentet familie og venner/)).toBeVisible();
  const child = page.getByRole('button', { name: 'Endre Ola Nordmann' });
  await askAgain(page, backend, 'Prøv igjen', child);
  await child.click();
  await button(page, 'Slett Ola Nordmann').click();
  const question = page.getByRole('dialog');
  await expectAccessible(page);
  backend.fail(failing);
  await question.getByRole('button', { name: 'Slett' }).click();
  await expect(question.getByText('Vi fikk ikke slettet den reisende. Prøv igjen.')).toBeVisible();
  backend.world.failures.length = 0;
  await question.getByRole('button', { name: 'Slett' }).click();
  await expect(page.getByText('Reiser du ofte sammen med noen?')).toBeVisible();
});
