import type { Page } from '@playwright/test';
import { getSubscriptions } from '../backend/push/subscriptions.ts';
import { loseAnswer } from './loseAnswer.ts';
import { expect, openMenu, seenText, signIn, startSignedIn, tab, testWithFailures as test } from './openApp.ts';
import { button, choosePlaces } from './purchase.ts';

/** Successful changes are never reported as failed, and never made twice. */

const KARI = '/user/users/100001';
const ALERTS = '/subscription/period-subscriptions';

async function openFromMenu(page: Page, entry: string): Promise<void> {
  await startSignedIn(page);
  await openMenu(page);
  await button(page, entry).click();
}

test('saves a train alert once and deletes it, though both answers are lost', async ({ page, backend }) => {
  await openFromMenu(page, 'Togvarsler');
  await button(page, 'Legg til').click();
  await button(page, 'Tillat').click();
  await page.getByLabel('Hvor fra?').fill('Oslo S');
  await button(page, /^Oslo S, /).click();
  await page.keyboard.type('Hamar');
  await button(page, /^Hamar, /).click();
  await button(page, 'Fortsett').click();
  await page.getByRole('checkbox', { name: /^RE10\b/ }).click();

  // It is unknown whether it was saved; the next press checks.
  await loseAnswer(page, 'POST', `**${ALERTS}`);
  backend.fail({ path: ALERTS, method: 'GET', status: 500, times: 1 });
  await button(page, 'Lagre togvarselet').click();
  await expect(page.getByText('Noe gikk galt')).toBeVisible();
  await button(page, 'OK').click();
  await button(page, 'Lagre togvarselet').click();
  await button(page, /^Oslo S–Hamar/).click();
  expect(getSubscriptions(backend.world, '100001')).toHaveLength(1);

  await loseAnswer(page, 'DELETE', `**${ALERTS}/*`);
  await button(page, 'Slett togvarselet').click();
  await expect(page.getByText('Skal vi følge med på toget ditt?')).toBeVisible();
  await expect(page.getByText('Noe gikk galt')).toHaveCount(0);
  expect(getSubscriptions(backend.world, '100001')).toEqual([]);
});

test('saves a place once and deletes it, though both answers are lost', async ({ page, backend }) => {
  await openFromMenu(page, 'Mine steder');
  await button(page, 'Legg til Hjem').click();
  await page.getByRole('searchbox', { name: 'Søk opp sted' }).fill('Karl Jo');
  await button(page, /^Karl Johans gate 22\./).click();
  await loseAnswer(page, 'POST', `**${KARI}/myplaces/v2`);
  await page.getByRole('dialog').getByRole('button', { name: 'Legg til', exact: true }).click();
  await expect(seenText(page, 'La til Hjem')).toBeVisible();
  await button(page, /^Lagret sted: Hjem/).click();
  await loseAnswer(page, 'DELETE', `**${KARI}/myplaces/*`);
  await button(page, 'Slett sted: Hjem').click();
  await page.getByRole('dialog').last().getByRole('button', { name: 'Slett', exact: true }).click();
  await expect(seenText(page, 'Slettet Hjem')).toBeVisible();
  await expect(button(page, 'Legg til Hjem')).toBeVisible();
  expect(
    backend.world.requests.filter(({ method, path }) => method === 'POST' && path.includes('myplaces')),
  ).toHaveLength(1);
});

async function fillInChild(page: Page): Promise<void> {
  await button(page, 'Legg til').click();
  await page.getByLabel('Skriv inn navn').fill('Ola');
  await button(page, 'Legg til fødselsdato').click();
  await page.getByRole('spinbutton', { name: 'År' }).press('ArrowUp');
  await button(page, 'Bekreft').click();
  await page.getByLabel('Velg kategori', { exact: true }).selectOption({ label: 'Barn' });
}

test('saves a traveller once and deletes them, though both answers are lost', async ({ page }) => {
  await openFromMenu(page, 'Familie og venner');
  await fillInChild(page);
  await loseAnswer(page, 'POST', `**${KARI}/travellers`);
  await button(page, 'Lagre').click();
  await expect(button(page, /^Endre Ola/)).toHaveCount(1);
  await button(page, /^Endre Ola/).click();
  await button(page, 'Slett Ola').click();
  await loseAnswer(page, 'DELETE', `**${KARI}/travellers/*`);
  await page.getByRole('dialog').getByRole('button', { name: 'Slett', exact: true }).click();
  await expect(page.getByText('Reiser du ofte sammen med noen?')).toBeVisible();
});

test('an answer that arrives after signing out adds nothing for the next traveller', async ({ page, backend }) => {
  await openFromMenu(page, 'Familie og venner');
  await fillInChild(page);
  backend.fail({ path: `${KARI}/travellers`, method: 'POST', delay: 8000, times: 1 });
  await button(page, 'Lagre').click();
  await button(page, 'Tilbake').click();
  await button(page, 'Tilbake').click();
  await button(page, 'Min profil').click();
  const answered = page.waitForResponse((response) => response.url().endsWith(`${KARI}/travellers`));
  await button(page, 'Logg ut').click();
  await signIn(page, () => button(page, 'Logg inn').click(), 'sven');
  await answered;
  await tab(page, 'Søk og kjøp').click();
  await choosePlaces(page, 'Oslo S', 'Bergen stasjon');
  await button(page, 'Bekreft filtervalg').click();
  await button(page, /^Flere valg/).click();
  await expect(button(page, '1 voksen')).toBeVisible();
});

test('keeps a phone number that is still being saved when the postcode changes', async ({ page, backend }) => {
  await openFromMenu(page, 'Min profil');
  await button(page, 'Min informasjon').click();
  await page.getByRole('textbox', { name: 'Mobilnummer' }).fill('91234567');
  let answer = () => {};
  const isAnswered = new Promise<void>((resolve) => {
    answer = resolve;
  });
  await page.route(`**${KARI}?*`, async (route) => {
    if (route.request().method() === 'POST') await isAnswered;
    await route.continue();
  });
  await button(page, 'Lagre').click();
  await button(page, 'Tilbake').click();
  await button(page, 'Min informasjon').click();
  const zipCode = page.getByRole('textbox', { name: 'Norsk postnummer' });
  await zipCode.fill('2317');
  await button(page, 'Lagre').click();
  answer();
  await expect(page.getByText('Kundeinformasjon er oppdatert!')).toBeVisible();
  await expect(page.getByRole('textbox', { name: 'Mobilnummer' })).toHaveValue('91234567');
  await expect(zipCode).toHaveValue('2317');
  expect(backend.world.profiles.get('100001')).toMatchObject({
    phoneNumber: { nationalNumber: '91234567' },
    address: { zipCode: '2317' },
  });
});
