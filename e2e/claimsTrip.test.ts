import { readFileSync } from 'node:fs';
import type { Page } from '@playwright/test';
import { getClaims } from '../backend/claims/claims.ts';
import type { Backend } from '../backend/startBackend.ts';
import { expect, expectAccessible, startOnHomeTab, testWithFailures as test } from './openApp.ts';
import { button, radio } from './purchase.ts';

// A claim arrives exactly once, with its photos, and no failure loses an answer.

const PHOTOS = ['app/images/appIcon.png', 'app/images/favicon.png'];
const heading = (page: Page, name: string) => page.getByRole('heading', { name, exact: true });
const seen = (page: Page, text: string | RegExp) => page.locator('#root').getByText(text).filter({ visible: true });
const goOn = (page: Page) => button(page, 'Fortsett').filter({ visible: true }).last().click();

async function openClaim(page: Page, backend: Backend): Promise<void> {
  backend.reset('sampleTickets');
  backend.world.toggles['vis-nytt-refusjonsskjema'] = true;
  await startOnHomeTab(page);
  await button(page, /Oslo S.*Drammen/)
    .first()
    .click();
  await button(page, 'Erstatning og prisavslag').click();
  await expect(heading(page, 'Hva kan vi hjelpe deg med?')).toBeVisible();
}

async function addPhoto(page: Page, name: string, file: string): Promise<void> {
  const chooser = page.waitForEvent('filechooser');
  await button(page, name).click();
  await (await chooser).setFiles(file);
}

/** Fills in a claim, from the trip to the summary. */
async function tellAboutTaxi(page: Page, look = async () => {}): Promise<void> {
  await look();
  await button(page, 'Forsinkelse eller innstilling').click();
  await expect(seen(page, 'Oslo S\u200B–\u200BDrammen stasjon')).toBeVisible();
  await look();
  await button(page, 'Start').click();
  await expect(seen(page, '14 % fullført')).toBeVisible();
  await radio(page, 'Ja, jeg kom fram').click();
  await goOn(page);
  await radio(page, 'Ja, jeg hadde ekstra').click();
  await goOn(page);
  await expect(seen(page, '43 % fullført')).toBeVisible();
  await expect(button(page, 'Last opp minst ett bilde')).toBeDisabled();
  await addPhoto(page, 'Legg til fil', PHOTOS[0] ?? '');
  await expect(seen(page, 'Du har lastet opp 1 fil')).toBeVisible();
  await addPhoto(page, 'Legg til ny fil', PHOTOS[1] ?? '');
  await expect(seen(page, 'Du har lastet opp 2 filer')).toBeVisible();
  await look();
  await goOn(page);
  await page.getByLabel('Beskriv kort').fill('Siste tog ble innstilt.');
  await look();
  await goOn(page);
  await expect(seen(page, '71 % fullført')).toBeVisible();
  await goOn(page);
  const account = page.getByLabel('Norsk kontonummer');
  await account.fill('12345678901');
  await account.blur();
  await expect(seen(page, 'Kontonummeret er ugyldig')).toBeVisible();
  await expect(button(page, 'Fyll inn kontonummeret')).toBeDisabled();
  await account.fill('12345678903');
  await look();
  await goOn(page);
  await radio(page, 'Nei, det har jeg ikke').click();
  await look();
  await goOn(page);
  await expect(heading(page, 'Oppsummering')).toBeVisible();
  await look();
}

const send = (page: Page) => button(page, 'Send inn').click();
const expectSending = (page: Page) =>
  expect(page.getByRole('progressbar', { name: 'Vent litt mens vi sender inn saken din' })).toBeVisible();
const expectCaseNumber = (page: Page) => expect(seen(page, 'Saksnummeret ditt er 4711')).toBeVisible();

async function expectAllAnswers(page: Page): Promise<void> {
  await expect(heading(page, 'Oppsummering')).toBeVisible();
  await expect(seen(page, 'Siste tog ble innstilt.')).toBeVisible();
  await expect(seen(page, '12345678903')).toBeVisible();
  await expect(page.locator('img[alt$=".png"]').filter({ visible: true })).toHaveCount(2);
}

function expectOneClaim({ world }: Backend): void {
  const { cases, uploads } = getClaims(world);
  expect(cases).toHaveLength(1);
  const { attachments, ...request } = cases[0]?.request ?? {};
  expect(request).toMatchObject({ expenses: true, attachmentDescription: 'Siste tog ble innstilt.' });
  const arrived = (attachments as string[]).map((reference) => uploads.get(reference)?.bytes);
  expect(arrived).toEqual(PHOTOS.map((file) => readFileSync(file)));
}

test('sends a claim for a taxi once, with its photos in order', async ({ page, backend }) => {
  await openClaim(page, backend);
  await tellAboutTaxi(page, () => expectAccessible(page));
  backend.fail({ path: '/form/file', delay: 1000, times: 1 });
  await button(page, 'Send inn').dblclick();
  await expectCaseNumber(page);
  await expectAccessible(page);
  expectOneClaim(backend);
  await page.goBack();
  await expect(heading(page, 'Reisen din')).toBeVisible();
  await expect(heading(page, 'Oppsummering').filter({ visible: true })).toHaveCount(0);
});

test('going back stops the upload of photos, but not a claim that is already being sent', async ({ page, backend }) => {
  await openClaim(page, backend);
  await tellAboutTaxi(page);
  backend.fail({ path: '/form/file', delay: 3000, times: 2 });
  await send(page);
  await expectSending(page);
  await page.goBack();
  await expectAllAnswers(page);
  await page.waitForTimeout(4000);
  expect(getClaims(backend.world).cases).toEqual([]);

  backend.fail({ path: '/form/case', delay: 3000, times: 1 });
  const posted = page.waitForRequest(/form\/case/);
  await send(page);
  await posted;
  await page.goBack();
  await expectSending(page);
  await expectCaseNumber(page);
  expectOneClaim(backend);
});

test('keeps all answers and photos after a failure, and opens only one case', async ({ page, backend }) => {
  await openClaim(page, backend);
  await tellAboutTaxi(page);
  const expectFailure = async () => {
    await expect(seen(page, /^Noe gikk galt da saken skulle sendes inn/)).toBeVisible();
    await expectAllAnswers(page);
  };
  backend.fail({ path: '/form/file', status: 500, times: 1 });
  await send(page);
  await expectFailure();
  await page.context().setOffline(true);
  await expect(seen(page, /^Noe gikk galt/)).toHaveCount(0);
  await send(page);
  await expectFailure();
  await page.context().setOffline(false);
  expect(getClaims(backend.world).cases).toEqual([]);

  getClaims(backend.world).lostAnswers = 10; // browsers retry on every open connection
  await expect(seen(page, /^Noe gikk galt/)).toHaveCount(0);
  await send(page);
  await expect(heading(page, 'Vi vet ikke om saken kom fram')).toBeVisible();
  await expectAccessible(page);
  await button(page, 'OK').click();
  await expectAllAnswers(page);
  getClaims(backend.world).lostAnswers = 0;
  await send(page);
  await expect(seen(page, /allerede er opprettet en sak/)).toBeVisible();
  expectOneClaim(backend);
});

test('shows the whole message about an unconfirmed claim in landscape with large text', async ({ page, backend }) => {
  await page.addInitScript(() => window === window.top && localStorage.setItem('tavo.fontScale', '2'));
  await openClaim(page, backend);
  await tellAboutTaxi(page);
  await page.setViewportSize({ width: 844, height: 390 });
  getClaims(backend.world).lostAnswers = 10;
  await send(page);
  await expect(page.getByRole('dialog').getByText(/på nytt\.$/)).toBeInViewport({ ratio: 1 });
});

test('drops answers that no longer apply after a change in the summary', async ({ page, backend }) => {
  await openClaim(page, backend);
  await tellAboutTaxi(page);
  await button(page, 'Endre svaret. Hadde du ekstra utgifter?').click();
  await radio(page, 'Nei, jeg hadde ingen').click();
  await goOn(page);
  await expect(seen(page, '71 % fullført')).toBeVisible();
  await goOn(page);
  await goOn(page);
  await expect(heading(page, 'Oppsummering')).toBeVisible();
  for (const name of [/^Dokumentasjon/, /^Beskrivelse/]) await expect(button(page, name)).toHaveCount(0);

  await button(page, 'Endre svaret. Kom du fram til stasjonen du skulle til?').click();
  await expect(seen(page, '14 % fullført')).toBeVisible();
  await page.goBack();
  await expect(heading(page, 'Forsinkelse eller innstilling')).toBeVisible();
  await button(page, 'Start').click();
  await goOn(page);
  await radio(page, 'Nei, jeg hadde ingen').click();
  for (let step = 0; step < 3; step += 1) await goOn(page);
  await send(page);
  await expectCaseNumber(page);
  const [claim] = getClaims(backend.world).cases;
  expect(claim?.request).toMatchObject({ expenses: false, attachments: [] });
  expect(claim?.request).not.toHaveProperty('attachmentDescription');
});

test('sends every other kind of claim, with a foreign bank account', async ({ page, backend }) => {
  await openClaim(page, backend);
  for (const [index, name] of ['Forhold på reisen', 'Problemer med betaling', 'Annet'].entries()) {
    await button(page, name).click();
    await expect(heading(page, name)).toBeVisible();
    await expectAccessible(page);
    await button(page, 'Start').click();
    await expect(heading(page, 'Har du vedlegg?')).toBeVisible();
    await goOn(page);
    await page.getByLabel('Beskriv kort').fill('Det var kaldt.');
    await goOn(page);
    await goOn(page);
    await page.getByRole('checkbox', { name: 'Jeg har ikke norsk bankkonto' }).click();
    await goOn(page);
    await page.getByLabel('Postadressen din').fill('Gate 1');
    await page.getByLabel('Skriv inn IBAN').fill('SE4550');
    await page.getByLabel('BIC/Swift-kode').fill('ABCDSE22');
    await page.getByLabel('Kontaktinformasjon til banken').fill('Banken');
    await expectAccessible(page);
    await goOn(page);
    await send(page);
    await expect(seen(page, `Saksnummeret ditt er ${4711 + index}`)).toBeVisible();
    await button(page, 'Ferdig').click();
    await button(page, 'Erstatning og prisavslag').click();
  }
  const accounts = getClaims(backend.world).cases.map(({ request }) => [request.iban, request.extraAccountInfo]);
  const account = 'Gate 1\nBanken\nABCDSE22';
  expect(accounts).toEqual([
    ['SE4550', account],
    [undefined, `SE4550\n${account}`],
    ['SE4550', account],
  ]);
});
