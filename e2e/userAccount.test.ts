import type { Page } from '@playwright/test';
import {
  expect,
  expectAccessible,
  openLogin,
  openMenu,
  restart,
  signIn,
  startOnHomeTab,
  tab,
  test,
  testWithFailures,
} from './openApp.ts';
import { button } from './purchase.ts';

const typeInto = (page: Page, field: string, text: string) => page.getByRole('textbox', { name: field }).fill(text);

/** Opens the login screen and presses one of its buttons, then fills in the identity provider's page. */
async function logIn(page: Page, name: string, values: Record<string, string>, submit: string): Promise<void> {
  await page.goto('/');
  await openLogin(page);
  const opened = page.waitForEvent('popup');
  await button(page, name).click();
  const window = await opened;
  for (const [field, value] of Object.entries(values)) await window.getByLabel(field).fill(value);
  const closed = window.waitForEvent('close');
  await window.getByRole('button', { name: submit }).click();
  await closed;
}

const newAccount = { 'E-postadresse': 'ny@example.com', Passord: 'passord1' };
const signUp = (page: Page) => logIn(page, 'Opprett profil', newAccount, 'Lag ny profil');

test('signs up, completes the profile and is welcomed', async ({ page, backend }) => {
  await signUp(page);
  await button(page, 'Neste').click();
  await expect(page.getByText('Skriv inn navnet ditt.')).toHaveCount(2);
  await expectAccessible(page);
  await typeInto(page, 'Fornavn', 'Åse');
  await typeInto(page, 'Etternavn', 'Dahl');
  await button(page, 'Neste').click();
  await expect(page.getByText('Velg fødselsdatoen din.')).toBeInViewport();
  await typeInto(page, 'Mobilnummer', '+47 912 34 567');
  await typeInto(page, 'Norsk postnummer', '0150');
  await button(page, /^Fødselsdag/).click();
  await page.getByRole('spinbutton', { name: 'År' }).press('ArrowDown');
  await button(page, 'Bekreft').click();
  await button(page, 'Neste').click();

  await page.getByRole('switch', { name: /^Samtykke til kommunikasjon/ }).click();
  await expectAccessible(page);
  await button(page, 'Neste').click();
  await expect(page.getByRole('heading', { name: /Canopy/ })).toBeVisible();
  await expectAccessible(page);
  await button(page, 'Neste').click();
  await expect(page.getByRole('heading', { name: 'Velkommen Åse' })).toBeVisible();
  await expectAccessible(page);
  await expect(tab(page, 'Hjem')).toHaveAttribute('aria-selected', 'true');

  expect([...backend.world.profiles.values()].at(-1)).toMatchObject({
    firstName: 'Åse',
    lastName: 'Dahl',
    birthdate: '1991-01-01',
    phoneNumber: { countryCode: '47', nationalNumber: '91234567' },
    address: { zipCode: '0150', countryCode: 'NOR' },
  });
  await openMenu(page);
  await button(page, 'Min profil').click();
  await button(page, 'Kommunikasjon').click();
  await expect(page.getByRole('switch')).toBeChecked();
  await expectAccessible(page);
});

test('signs in with Vipps and links it with the existing profile', async ({ page }) => {
  await page.addInitScript(() => localStorage.setItem('tavo.installedApps', 'vipps'));
  await logIn(page, 'Logg inn med Vipps', { Telefonnummer: '90000001' }, 'Bekreft');
  await expect(page.getByText(/^Vi har koblet Vipps .* kari@example\.com$/)).toBeVisible();
  await expectAccessible(page);
  await button(page, 'OK').click();
  await expect(tab(page, 'Søk og kjøp')).toHaveAttribute('aria-selected', 'true');
});

testWithFailures(
  'shows every failure, keeps what was typed and lets the traveller try again',
  async ({ page, backend }) => {
    const failOnce = (method: string, path = '') =>
      backend.fail({ path: `/user/users/100004${path}`, method, status: 500, times: 1 });

    failOnce('GET');
    await signUp(page);
    await expect(page.getByText(/^Vi fikk ikke logget deg inn/)).toBeVisible();
    await expectAccessible(page);
    await button(page, 'OK').click();
    await expect(button(page, 'Logg inn')).toBeEnabled();
    await logIn(page, 'Logg inn', newAccount, 'Logg inn');

    await openMenu(page);
    await button(page, 'Min profil').click();
    await button(page, 'Min informasjon').click();
    await typeInto(page, 'Fornavn', 'Åse');
    await typeInto(page, 'Etternavn', 'Dahl');
    failOnce('POST');
    await button(page, 'Lagre').click();
    await expect(page.getByText('Kunne ikke lagre endringene.')).toBeVisible();
    await expectAccessible(page);
    await expect(page.getByRole('textbox', { name: 'Fornavn' })).toHaveValue('Åse');
    await button(page, 'Lagre').click();
    await expect(page.getByText('Kundeinformasjon er oppdatert!')).toBeVisible();
    await button(page, 'Tilbake').click();
    await expect(page.getByRole('heading', { name: 'Åse Dahl' })).toBeVisible();

    failOnce('GET', '/consents');
    await button(page, 'Kommunikasjon').click();
    await expect(page.getByText(/^Noe gikk feil/)).toBeVisible();
    await button(page, 'Prøv igjen').click();
    failOnce('POST', '/consents');
    await page.getByRole('switch').click();
    await expect(page.getByText(/^Noe gikk feil/)).toBeVisible();
    await button(page, 'Prøv igjen').click();
    await expect(page.getByRole('switch')).not.toBeChecked();
  },
);

testWithFailures('lets the traveller finish the sign-up although the backend fails', async ({ page, backend }) => {
  await signUp(page);
  await typeInto(page, 'Fornavn', 'Åse');
  await typeInto(page, 'Etternavn', 'Dahl');
  await button(page, /^Fødselsdag/).click();
  await button(page, 'Bekreft').click();
  backend.fail({ path: '/user/users/', status: 500 });
  await button(page, 'Neste').click();
  await expect(page.getByText(/^Vi fikk ikke lagret opplysningene dine/)).toBeVisible();
  await button(page, 'OK').click();
  await expect(page.getByRole('textbox', { name: 'Fornavn' })).toHaveValue('Åse');
  await button(page, 'Hopp over').click();
  await expect(page.getByText(/^Vi fikk ikke hentet eller lagret samtykket ditt/)).toBeVisible();
  await button(page, 'OK').click();
  await expect(page.getByRole('heading', { name: /Canopy/ })).toBeVisible();
  await button(page, 'Neste').click();
  await expect(page.getByRole('heading', { name: 'Velkommen' })).toBeVisible();
});

testWithFailures('saves the choice of receipts, and deletes the profile', async ({ page, backend }) => {
  await logIn(page, 'Logg inn', { 'E-postadresse': 'kari@example.com', Passord: 'kari1234' }, 'Logg inn');
  await openMenu(page);
  await button(page, 'Min profil').click();
  await button(page, 'Kvitteringspreferanse').click();
  const choice = page.getByRole('checkbox', { name: 'Ja, send meg kvitteringer på e-post' });
  await expect(choice).toBeVisible();
  await expectAccessible(page);
  backend.fail({ path: '/user/users/100001/update-user-preferences', status: 500, times: 1 });
  await choice.click();
  await expect(page.getByText('Vi fikk ikke hentet eller lagret valget ditt. Prøv igjen.')).toBeVisible();
  await expect(choice).toBeChecked();
  await button(page, 'OK').click();
  await choice.click();
  await expect(choice).not.toBeChecked();
  await button(page, 'Tilbake').click();
  await button(page, 'Kvitteringspreferanse').click();
  await expect(choice).not.toBeChecked();
  await button(page, 'Tilbake').click();

  await button(page, 'Mine data og personvern').click();
  await expect(button(page, 'Slett profilen min')).toBeVisible();
  await expectAccessible(page);
  await button(page, 'Slett profilen min').click();
  for (const point of [0, 1, 2, 3]) await page.getByRole('checkbox').nth(point).click();
  await expectAccessible(page);
  await button(page, 'Slett profilen min').click();
  await expect(button(page, 'Logg inn')).toBeVisible();
  expect(backend.world.profiles.has('100001')).toBe(false);
});

// The backend refuses the old login.
testWithFailures(
  'asks travellers with an old login to sign in again, then loads their tickets',
  async ({ page, backend }) => {
    await startOnHomeTab(page);
    const forgetLogin = () => page.evaluate(() => window.sessionStorage.removeItem('keychain.loginInfo'));
    const question = page.getByText('Logg inn på nytt');
    await forgetLogin();
    await restart(page);
    await expect(page.getByText('kari@example.com')).toBeVisible();
    await expectAccessible(page);
    await page.getByRole('link', { name: /^Jeg har ikke tilgang/ }).click();
    await expect(page.getByRole('heading', { name: 'Hjelp og kontakt' })).toBeVisible();
    await expect(question).toBeHidden();

    await button(page, 'Tilbake').click();
    for (const [screen, content] of [
      ['Kvitteringspreferanse', page.getByRole('checkbox', { name: /^Ja, send meg kvitteringer/ })],
      ['Mine betalingskort', page.getByLabel(/^VISA/)],
    ] as const) {
      await forgetLogin();
      await restart(page);
      await openMenu(page);
      await button(page, 'Min profil').click();
      await button(page, screen).click();
      await signIn(page, () => button(page, 'Logg inn').click());
      await expect(content.first()).toBeVisible();
      await expect(page.getByRole('dialog')).toHaveCount(0);
    }

    await forgetLogin();
    await page.evaluate(() => window.localStorage.removeItem('@app:authMigrationVisibilityData'));
    await restart(page);
    const before = backend.world.requests.length;
    await signIn(page, () => button(page, 'Logg inn').click());
    await expect(question).toBeHidden();
    await expect
      .poll(() => backend.world.requests.slice(before).some(({ path }) => path.endsWith('/trips')))
      .toBe(true);
    await restart(page);
    await expect(tab(page, 'Hjem')).toBeVisible();
    await expect(question).toBeHidden();
  },
);
