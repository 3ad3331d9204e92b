import type { Page } from '@playwright/test';
import { getPushes } from '../backend/push/pushMessages.ts';
import {
  closeApp,
  expect,
  expectAccessible,
  restart,
  signIn,
  startOnHomeTab,
  tab,
  test,
  testWithFailures,
} from './openApp.ts';
import { askAgain, button } from './purchase.ts';

const KARI = '100001';
const SVEN = '100002';
const MESSAGES = `/push/users/${KARI}/messages`;

const QUIET = 'Meldinger';
const LIT = 'Meldinger, du har nye';

const push = (page: Page, action: string) =>
  page.evaluate((text) => window.localStorage.setItem('tavo.push', text), action);

test('a tapped push message opens the inbox, and the bell shows nothing new from then on', async ({ page }) => {
  await startOnHomeTab(page);
  await expect(button(page, LIT)).toBeVisible();
  await page.goto('/metadata.json'); // the app is closed
  await push(page, 'tab/varsler');
  await restart(page);
  await expect(page.getByRole('heading', { name: 'Varsler' })).toBeVisible();
  await expect(page.getByText('RE10 fra Oslo S er 9 minutter forsinket.')).toBeVisible();
  await expectAccessible(page);
  await button(page, 'Tilbake').click();
  await tab(page, 'Hjem').click();
  await expect(button(page, QUIET)).toBeVisible();
  await restart(page);
  await tab(page, 'Hjem').click();
  await expect(button(page, QUIET)).toBeVisible();
});

testWithFailures(
  'a tapped push message asks for a sign-in if the login has run out, then opens the inbox',
  async ({ page, backend }) => {
    await startOnHomeTab(page);
    await closeApp(page);
    backend.world.refreshTokens.clear();
    await page.clock.fastForward(1000 * backend.world.tokenLifetime);
    await push(page, 'tab/varsler');
    await page.goto('/');
    await expect(page.getByText('Du er logget ut. Logg inn for å se varslene dine')).toBeVisible();
    await expectAccessible(page);
    await signIn(page, () => button(page, 'Logg inn').filter({ visible: true }).click());
    await expect(page.getByText('RE10 fra Oslo S er 9 minutter forsinket.')).toBeVisible();
  },
);

testWithFailures('keeps the messages and which of them are new if loading fails', async ({ page, backend }) => {
  backend.fail({ path: MESSAGES, status: 500 });
  await startOnHomeTab(page);
  await button(page, LIT).click();
  await expect(page.getByText('Vi klarte ikke å hente nye varsler.')).toBeVisible();
  await expectAccessible(page);
  const delay = page.getByRole('group', { name: /RE10 fra Oslo S/ });
  await askAgain(page, backend, 'Prøv igjen', delay);
  await expect(delay).toHaveAccessibleName(/^Nytt varsel/);

  backend.fail({ path: MESSAGES, status: 500 });
  await button(page, 'Tilbake').click();
  await button(page, QUIET).click();
  await expect(page.getByText('Vi klarte ikke å hente nye varsler.')).toBeVisible();
  await expect(delay).toHaveAccessibleName(/^RE10/);
  backend.world.failures.length = 0;
  await restart(page);
  await tab(page, 'Hjem').click();
  await expect(button(page, QUIET)).toBeVisible();
});

test('the next traveller on this phone sees none of the first one’s messages', async ({ page, backend }) => {
  await startOnHomeTab(page);
  await button(page, LIT).click();
  await expect(page.getByText(/RE10 fra Oslo S/)).toBeVisible();
  await button(page, 'Tilbake').click();
  await button(page, 'Meny').click();
  await button(page, 'Min profil').click();
  await button(page, 'Logg ut').click();
  await signIn(page, () => button(page, 'Logg inn').click(), 'sven');
  await tab(page, 'Hjem').click();
  getPushes(backend.world).messages.set(SVEN, [
    { id: 103, messageSentToUser: 'GO fra Göteborg er innstilt.', timeSent: '2026-12-22T10:55:00+01:00' },
  ]);
  await button(page, /^Meldinger/).click();
  await expect(page.getByRole('group', { name: /GO fra Göteborg/ })).toHaveAccessibleName(/^Nytt varsel/);
  await expect(page.getByText(/RE10 fra Oslo S/)).toHaveCount(0);
});

test('a push message opens the page or screen that it names, and ignores unknown ones', async ({ page }) => {
  await startOnHomeTab(page);
  const opened = page.waitForEvent('popup');
  await push(page, 'https://tavo.example/avvik');
  await (await opened).close();
  await push(page, 'tab/reisesok');
  await expect(page.getByRole('heading', { name: 'Velg avgang' })).toBeVisible();
  await push(page, 'tab/hjem');
  await expect(button(page, /^Meldinger/)).toBeVisible();
  await push(page, 'tab/elsewhere');
  await page.waitForTimeout(1500);
  await expect(button(page, /^Meldinger/)).toBeVisible();
});

test('a push message closes an open drawer, and can open the renewal of an ended season ticket', async ({
  page,
  backend,
}) => {
  backend.reset('sampleTickets');
  await startOnHomeTab(page);
  await button(page, 'Rediger oppsett for hjemskjermen').click();
  const drawer = page.getByRole('dialog');
  await expect(drawer.getByRole('button', { name: 'Lagre' })).toBeVisible();
  await push(page, 'tab/varsler');
  await expect(page.getByRole('heading', { name: 'Varsler' })).toBeVisible();
  await expect(drawer).toHaveCount(0);

  await page.goto('/metadata.json'); // the app is closed
  await push(page, 'tab/forny/END-123-EDD');
  await restart(page);
  await expect(page.getByText('Oslo S').filter({ visible: true }).first()).toBeVisible();
  await expect(page.getByText('Ski').filter({ visible: true }).first()).toBeVisible();
});
