import type { Page } from '@playwright/test';
import { getPushes } from '../backend/push/pushMessages.ts';
import { getSubscriptions } from '../backend/push/subscriptions.ts';
import { getStop } from '../backend/travel/stops.ts';
import {
  comeBack,
  expect,
  expectAccessible,
  openMenu,
  signIn,
  startSignedIn,
  test,
  testWithFailures,
} from './openApp.ts';
import { askAgain, button, getBodies } from './purchase.ts';

const KARI = '100001';
const SVEN = '100002';
const ALERTS = '/subscription/period-subscriptions';
const LINES = '/push/available-lines-for-subscription';

const day = (page: Page, name: string) => page.getByRole('checkbox', { name, exact: true });
const line = (page: Page, name: string) => page.getByRole('checkbox', { name: new RegExp(`^${name}\\b`) });

async function openAlerts(page: Page, name?: string): Promise<void> {
  await startSignedIn(page, name);
  await openMenu(page);
  await button(page, 'Togvarsler').click();
}

const hamar = {
  fromNsrCode: getStop('OSL').reference.code,
  toNsrCode: getStop('HAM').reference.code,
  fromStationName: 'Oslo S',
  toStationName: 'Hamar',
  startTime: '07:00',
  endTime: '09:00',
  weekdays: ['MONDAY', 'TUESDAY', 'WEDNESDAY', 'THURSDAY', 'FRIDAY'],
  lineIds: [expect.stringMatching(/^RE10/)],
};

/** Changes the permission as if in the phone's settings, while the app is in the background. */
async function allowNotifications(page: Page, status: 'blocked' | 'granted'): Promise<void> {
  await page.evaluate((text) => window.localStorage.setItem('tavo.notifications', text), status);
  await comeBack(page);
}

/** Creates an alert, from the empty list to its settings. */
async function chooseRoute(page: Page): Promise<void> {
  await button(page, 'Legg til').click();
  await button(page, 'Tillat').click();
  await page.getByLabel('Hvor fra?').fill('Oslo S');
  await button(page, /^Oslo S, /).click();
  await expect(page.getByLabel('Hvor til?')).toBeFocused();
  await page.keyboard.type('Hamar');
  await button(page, /^Hamar, /).click();
  await button(page, 'Fortsett').click();
}

test('an alert for working days is added, changed and deleted', async ({ page, backend }) => {
  await openAlerts(page);
  await expect(button(page, 'Legg til')).toBeVisible();
  await expectAccessible(page);
  await chooseRoute(page);
  await expect(page.getByRole('heading', { name: 'Oslo S til Hamar' })).toBeVisible();
  await line(page, 'RE10').click();
  await expectAccessible(page);
  expect(getBodies(backend, LINES)).toMatchObject([{ startTime: '0700', endTime: '0900' }]);
  expect([...getPushes(backend.world).tokens.values()]).toEqual([KARI]);

  await button(page, 'Lagre togvarselet').click();
  await button(page, 'Oslo S–Hamar. 07:00–09:00. Hverdager.').click();
  expect(getSubscriptions(backend.world, KARI)).toMatchObject([hamar]);
  await expect(line(page, 'RE10')).toBeChecked();
  await day(page, 'lør').click();
  await expect.poll(() => getBodies(backend, LINES).at(-1)).toMatchObject({ weekdays: { saturday: true } });
  await button(page, 'øk tiden med 30 minutter').last().click();
  await expect(button(page, 'Lagre togvarselet')).toBeDisabled();
  await button(page, 'Lagre togvarselet').click();
  await button(page, 'Oslo S–Hamar. 07:00–09:30. man, tirs, ons, tors, fre, lør.').click();
  await button(page, 'Slett togvarselet').click();
  await expect(page.getByText('Skal vi følge med på toget ditt?')).toBeVisible();
  expect(getSubscriptions(backend.world, KARI)).toEqual([]);
});

testWithFailures('keeps all choices if an alert can’t be saved, and lists no new alert', async ({ page, backend }) => {
  await openAlerts(page);
  await chooseRoute(page);
  await line(page, 'RE10').click();
  await day(page, 'fre').click();
  await expect(button(page, 'Lagre togvarselet')).toBeEnabled();
  backend.fail({ path: ALERTS, method: 'POST', status: 500, times: 1 });
  await button(page, 'Lagre togvarselet').click();
  await expect(page.getByText('Noe gikk galt')).toBeVisible();
  await expectAccessible(page);
  await button(page, 'OK').click();
  await expect(line(page, 'RE10')).toBeChecked();
  await expect(day(page, 'fre')).not.toBeChecked();
  expect(getSubscriptions(backend.world, KARI)).toEqual([]);
  await button(page, 'Lagre togvarselet').click();
  await expect(button(page, 'Oslo S–Hamar. 07:00–09:00. man, tirs, ons, tors.')).toBeVisible();
  expect(getSubscriptions(backend.world, KARI)).toHaveLength(1);
});

testWithFailures(
  'says that alerts can’t be loaded, and accepts notifications allowed in the phone’s settings',
  async ({ page, backend }) => {
    backend.fail({ path: ALERTS, status: 500 });
    await openAlerts(page);
    await expect(page.getByText(/^Vi fikk ikke hentet togvarslene dine/)).toBeVisible();
    await expectAccessible(page);
    await askAgain(page, backend, 'Prøv igjen', button(page, 'Legg til'));
    await allowNotifications(page, 'blocked');
    await button(page, 'Legg til').click();
    await button(page, 'Tillat').click();
    await allowNotifications(page, 'granted');
    await expect(page.getByLabel('Hvor fra?')).toBeVisible();
    await button(page, 'Tilbake').click();
    await expect(button(page, 'Tillat')).toHaveCount(0);
    expect([...getPushes(backend.world).tokens.values()]).toEqual([KARI]);
  },
);

test('the next traveller on this phone sees none of the first one’s alerts, and gets their own', async ({
  page,
  backend,
}) => {
  await openAlerts(page);
  await chooseRoute(page);
  await line(page, 'RE10').click();
  await button(page, 'Lagre togvarselet').click();
  await expect(button(page, /^Oslo S–Hamar/)).toBeVisible();
  await button(page, 'Tilbake').click();
  await button(page, 'Min profil').click();
  await button(page, 'Logg ut').click();
  await signIn(page, () => button(page, 'Logg inn').click(), 'sven');
  await openMenu(page);
  await button(page, 'Togvarsler').click();
  await expect(page.getByText('Skal vi følge med på toget ditt?')).toBeVisible();
  await expect(button(page, /^Oslo S–Hamar/)).toHaveCount(0);
  expect([...getPushes(backend.world).tokens.values()]).toEqual([SVEN]);
});
