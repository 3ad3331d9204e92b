import type { Page } from '@playwright/test';
import { expect, openLogin, openMenu, restart, signIn, tab, test } from './openApp.ts';
import { button } from './purchase.ts';

test.setTimeout(300_000);

/** What closes, hides or ends something, or belongs to another window. */
const NO_DOOR = /^(Tilbake|Lukk|Logg ut|Endre e-postadresse|Bytt til Norge|Nei takk|Hent billett)/;
const wayBack = (page: Page) => page.getByRole('button', { name: /^(Tilbake|Gå tilbake|Lukk|Avbryt)/ });

const readDoors = (page: Page) =>
  page
    .getByRole('button')
    .evaluateAll((all) => all.map((one) => one.getAttribute('aria-label') ?? one.textContent ?? ''));

/** Until nothing lies over the tabs any more. */
async function comeBack(page: Page): Promise<void> {
  const isBack = async () => (await tab(page, 'Hjem').isVisible()) && (await page.getByRole('dialog').count()) === 0;
  while (!(await isBack())) {
    await wayBack(page).last().click();
    await page.waitForTimeout(500);
  }
}

/** Opens one after the other and comes back by what the screen itself offers. */
async function openEveryDoor(page: Page, open: () => Promise<void>): Promise<void> {
  await open();
  await page.waitForTimeout(500);
  const doors = (await readDoors(page)).filter((name) => name && !NO_DOOR.test(name));
  for (const door of new Set(doors)) {
    await test.step(door, async () => {
      await comeBack(page);
      await open();
      const at = (await readDoors(page)).indexOf(door);
      if (at < 0) return; // an earlier press has closed it
      await page.getByRole('button').nth(at).click();
      await page.waitForTimeout(500);
      await expect.poll(async () => (await page.locator('body').innerText()).length).toBeGreaterThan(20);
      await expect(wayBack(page).or(tab(page, 'Hjem')).first()).toBeVisible();
    });
  }
  await comeBack(page);
}

const openInMenu = async (page: Page, name: string) => {
  await openMenu(page);
  await button(page, name).click();
};

async function moveToSweden(page: Page): Promise<void> {
  await openInMenu(page, 'Innstillinger');
  await button(page, /^Region/).click();
  await page.getByRole('radio', { name: 'Sverige' }).click();
  await button(page, /^Lagre og bytt region/).click();
  await expect(button(page, /^Region.*Sverige/)).toBeVisible();
}

const places: Record<string, (page: Page, isSignedIn: boolean) => Promise<void>> = {
  'the home tab': (page) => openEveryDoor(page, () => tab(page, 'Hjem').click()),
  'the front page': (page) => openEveryDoor(page, () => tab(page, 'Søk og kjøp').click()),
  'the menu': (page) => openEveryDoor(page, () => openMenu(page)),
  'settings and profile': async (page, isSignedIn) => {
    await openEveryDoor(page, () => openInMenu(page, 'Innstillinger'));
    if (isSignedIn) await openEveryDoor(page, () => openInMenu(page, 'Min profil'));
  },
};

const visits = ['Norway', 'Sweden'].flatMap((region) =>
  [true, false].flatMap((isSignedIn) => Object.keys(places).map((place) => ({ region, isSignedIn, place }))),
);

for (const { region, isSignedIn, place } of visits) {
  test(`every door of ${place} leads to a screen and back, signed ${isSignedIn ? 'in' : 'out'} in ${region}`, async ({
    page,
    backend,
  }) => {
    backend.reset('sampleTickets');
    backend.world.isEveryFeatureOn = true;
    await page.goto('/');
    if (region === 'Sweden') await moveToSweden(page);
    if (isSignedIn) {
      await page.goto('/');
      await openLogin(page);
      await signIn(page, () => button(page, 'Logg inn').click());
      await expect(button(page, 'Logg inn')).toHaveCount(0);
    }
    // Links that lead out of the app have a window of their own, behind which the app would stand still.
    page.context().on('page', async (other) => {
      await other.close();
      await page.bringToFront();
    });
    await restart(page);
    await places[place]?.(page, isSignedIn);
  });
}
