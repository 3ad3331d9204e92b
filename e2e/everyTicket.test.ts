import type { Page } from '@playwright/test';
import { isServicePath } from '../backend/servicePaths.ts';
import { buyTrip } from '../backend/tickets/buyTrip.ts';
import { getBinaryCode } from '../backend/tickets/trips.ts';
import {
  expect,
  openMenu,
  restart,
  startOnHomeTab,
  startSignedIn,
  tab,
  testWithFailures as test,
  waitUntilStored,
} from './openApp.ts';
import { askAgain, button } from './purchase.ts';
import { readCode } from './readCode.ts';

/** Signs in and waits until the phone has stored its tickets and today's codes. */
async function fetchTickets(page: Page): Promise<void> {
  const codes = page.waitForResponse((response) => response.url().endsWith('/user/validationdata'));
  await startSignedIn(page);
  await (await codes).finished();
  await waitUntilStored(page);
  await tab(page, 'Hjem').click();
}

const card = (page: Page, name: RegExp) => page.getByRole('button', { name });
const cutOff = (page: Page) =>
  page.route(
    ({ pathname }) => isServicePath(pathname),
    (route) => route.abort(),
  );

test('tickets of every kind have a card and show their code', async ({ page, backend }) => {
  backend.reset('sampleTickets');
  await fetchTickets(page);
  for (const title of [
    /^Drammen/,
    /^Oslo S.*Drammen/,
    /^Asker.*Oslo S/,
    /^Enkeltbillett, Drammen/,
    /^30-dagersbillett/,
  ]) {
    await expect(page.getByText(title).first()).toBeAttached();
  }

  await card(page, /Oslo S.*Drammen/).click();
  await expect(page.getByText('2 voksen, 1 barn')).toBeVisible();
  await button(page, /Vis billett$/)
    .last()
    .click();
  await expect(page.getByText('1/2 billetter')).toBeVisible(); // the third is on another phone
  await page.goBack();
  await page.goBack();

  await card(page, /Asker.*Oslo S/).click();
  await expect(page.getByText('Ukjent transportmiddel').first()).toBeVisible();
  await page.goBack();

  await button(page, /Vis billett$/).click();
  await button(page, /^Reise: Drammen/).click();
  const served = [...getBinaryCode('900130', '2026-12-22')];
  await expect.poll(async () => (await readCode(page))?.binaryData).toEqual(served);
});

test('a night train keeps its first day’s code until four in the morning, also offline', async ({ page, backend }) => {
  const info = { token: 'night', fetchFrom: '2026-12-22T04:00:00+01:00', fetchTo: '2026-12-23T12:00:00+01:00' };
  await buyTrip(backend.world, {
    from: 'OSL',
    to: 'BRG',
    date: '2026-12-22T22:30:00+01:00',
    change: ({ validations: [adult] }) => ({
      validations: [{ ...adult, validationFetchInfo: { ...info, operatingTimeOffsetInMinutes: 240 } }],
    }),
  });
  await fetchTickets(page);
  await cutOff(page);
  await page.clock.fastForward('13:30:00');
  await restart(page);
  await tab(page, 'Hjem').click();
  await button(page, /Vis billett$/).click();
  await button(page, /Vis QR-kode$/).click();
  await expect.poll(async () => (await readCode(page))?.data).toBe('TAVO|900123|2026-12-22');
  await page.clock.fastForward('03:30:05');
  await expect.poll(async () => (await readCode(page))?.data).toBe('TAVO|900123|2026-12-23');
});

test('an app left open overnight shows today’s tickets first, also offline', async ({ page, backend }) => {
  for (const [to, day] of [
    ['DRM', 22],
    ['BRG', 23],
  ] as const) {
    const change = () => ({ orderId: `DAY-123-0${day}` });
    await buyTrip(backend.world, { from: 'OSL', to, date: `2026-12-${day}T11:30:00+01:00`, change });
  }
  await fetchTickets(page);
  const cards = card(page, /Detaljer/);
  await expect(cards.first()).toHaveAccessibleName(/Drammen/);
  await cutOff(page);
  await page.clock.fastForward('21:00:00');
  await expect(cards).toHaveCount(1);
  await expect(cards).toHaveAccessibleName(/Bergen/);
  await button(page, /Vis billett$/).click();
  await expect(page.getByText('1/2 billetter')).toBeVisible();
});

test('offers the PDF of a ticket without a code, and says so if neither can be shown', async ({ page, backend }) => {
  backend.fail({ path: '/user/validationdata', status: 200, json: [] });
  backend.fail({ path: '/user/moved.pdf', status: 200, json: 'This is no PDF' });
  await buyTrip(backend.world, {
    from: 'OSL',
    to: 'DRM',
    date: '2026-12-22T11:30:00+01:00',
    change: ({ validations: [adult, child] }) => ({
      validations: [{ ...adult, pdfUrl: `${backend.address}/user/moved.pdf` }, child],
    }),
  });
  await fetchTickets(page);
  await button(page, /Vis billett$/).click();
  await button(page, 'Vis PDF-billett').click();
  await expect(page.getByText(/^Klarte ikke vise PDF/)).toBeVisible();
  await button(page, 'Neste billett').click();
  await expect(page.getByText(/^Vi klarer ikke å hente QR-koden/)).toBeVisible();
});

test('marks a ticket as inspected only after sliding past the middle', async ({ page, backend }) => {
  await page.setViewportSize({ width: 400, height: 844 });
  await buyTrip(backend.world, { from: 'OSL', to: 'DRM', date: '2026-12-22T11:30:00+01:00' });
  await fetchTickets(page);
  await button(page, /Vis billett$/).click();
  await page.getByLabel('Gyldig fra 11:53').first().click({ delay: 700 });
  await expect(page.getByText('Kontroller billett', { exact: true })).toBeVisible();
  const getKnob = () => page.getByRole('button', { name: 'Skyv for å kontrollere' }).boundingBox();
  let start = await getKnob();
  await expect(async () => {
    const last = start;
    await page.waitForTimeout(100);
    start = await getKnob();
    expect(start).toEqual(last); // it has stopped moving
  }).toPass();
  const slide = async (distance: number) => {
    const [x, y] = [(start?.x ?? 0) + 30, (start?.y ?? 0) + 30];
    await page.mouse.move(x, y);
    await page.mouse.down();
    await page.mouse.move(x + distance, y, { steps: 10 });
    await page.mouse.up();
  };
  await slide(100);
  await expect(page.getByText(/^Kontrollert tirsdag/)).toBeHidden();
  await expect.poll(getKnob).toEqual(start);
  await slide(150);
  await expect(page.getByText(/^Kontrollert tirsdag 22\. des\. kl\.\s11:0/)).toBeVisible();
  await expect(page.getByText('Kontroller billett', { exact: true })).toBeHidden();
});

test('says that tickets can’t be loaded instead of showing an empty list', async ({ page, backend }) => {
  backend.fail({ path: '/user/users/100001/trips', status: 500 });
  await buyTrip(backend.world, { from: 'OSL', to: 'DRM', date: '2026-12-22T11:30:00+01:00' });
  await startOnHomeTab(page);
  const complaint = page.getByText(/^Vi fikk ikke hentet billettene dine/).filter({ visible: true });
  await expect(complaint).toBeVisible();
  await openMenu(page);
  await button(page, 'Mine billetter og reiser').click();
  await page.getByRole('tab', { name: 'Fullførte' }).click();
  await expect(complaint).toBeVisible();
  await page.getByRole('tab', { name: 'Aktive' }).click();
  await expect(complaint).toBeVisible();
  await askAgain(page, backend, 'Prøv igjen', card(page, /Oslo S.*Drammen/).filter({ visible: true }));
});
