import type { Page } from '@playwright/test';
import { findForeignWord, type Locale, readScreen } from './expectReadable.ts';
import { expect, openSignedIn, restart, test } from './openApp.ts';
import { button } from './purchase.ts';

test.setTimeout(600_000);

const WORDS = {
  'nb-NO': {
    home: 'Hjem',
    front: 'Søk og kjøp',
    menu: 'Meny',
    logIn: 'Logg inn',
    settings: 'Innstillinger',
    profile: 'Min profil',
    sweden: 'Sverige',
    save: /^Lagre og bytt region/,
  },
  'sv-SE': {
    home: 'Hem',
    front: 'Sök och köp',
    menu: 'Meny',
    logIn: 'Logga in',
    settings: 'Inställningar',
    profile: 'Min profil',
    sweden: 'Sverige',
    save: /^Spara och byt region/,
  },
  'en-GB': {
    home: 'Home',
    front: 'Search and buy',
    menu: 'Menu',
    logIn: 'Log in',
    settings: 'Settings',
    profile: 'My profile',
    sweden: 'Sweden',
    save: /^Save and change region/,
  },
};
type Words = (typeof WORDS)[Locale];

/** Buttons that close, hide or end something, or belong to another window. */
const NO_DOOR =
  /^(Tilbake|Tillbaka|Back|Lukk|Stäng|Close|Logg ut|Logga ut|Log out|Endre e-post|Byt e-post|Change email|Bytt til|Byt till|Switch to|Nei takk|Nej tack|No,? thanks|Hent billett|Hämta biljett|Pick up ticket|Flytt hit|Flytta hit|Move here)/;
const WAY_BACK = /^(Tilbake|Gå tilbake|Lukk|Tillbaka|Gå tillbaka|Stäng|Back|Go back|Close)/;
/** On a screen with another way back, "Cancel" cancels something else, such as a ticket. */
const CANCEL = /^(Avbryt|Cancel)/;
/** Buttons for testers, whose screens are only in Norwegian. */
const FOR_TESTERS = /^(Utviklerverktøy|Utvecklarverktyg|Developer tools|Orbel)/;
const ERROR_PAGE = /Vi fikk ikke åpnet denne siden|Vi kunde inte öppna sidan|We couldn’t open this page/;

const wayBack = (page: Page) => page.getByRole('button', { name: WAY_BACK });
const tab = (page: Page, name: string) => page.getByRole('tab', { name });

const readDoors = (page: Page) =>
  page
    .getByRole('button')
    .evaluateAll((all) => all.map((one) => one.getAttribute('aria-label') ?? one.textContent ?? ''));

/** Goes back until the tabs are no longer covered. */
async function comeBack(page: Page, { home }: Words): Promise<void> {
  const isBack = async () => (await tab(page, home).isVisible()) && (await page.getByRole('dialog').count()) === 0;
  while (!(await isBack())) {
    const ways = wayBack(page);
    await ((await ways.count()) > 0 ? ways : page.getByRole('button', { name: CANCEL })).last().click();
    await page.waitForTimeout(500);
  }
}

/** Texts that must never be shown: a broken screen, or another language. */
const findFaults = async (page: Page, locale?: Locale) =>
  (await readScreen(page))
    .map(({ text }) => text)
    .filter((text) => ERROR_PAGE.test(text) || (locale && findForeignWord(text, locale)));

/** Opens each button's screen in turn and returns by the screen's own buttons. */
async function openEveryDoor(page: Page, locale: Locale, open: () => Promise<void>): Promise<void> {
  await open();
  await page.waitForTimeout(500);
  const doors = (await readDoors(page)).filter((name) => name && !NO_DOOR.test(name));
  for (const door of new Set(doors)) {
    await test.step(door, async () => {
      await comeBack(page, WORDS[locale]);
      await open();
      const at = (await readDoors(page)).indexOf(door);
      if (at < 0) return; // an earlier press has closed it
      await page.getByRole('button').nth(at).click();
      await page.waitForTimeout(500);
      await expect.poll(async () => (await page.locator('body').innerText()).length).toBeGreaterThan(20);
      const cancel = page.getByRole('button', { name: CANCEL });
      await expect(wayBack(page).or(cancel).or(tab(page, WORDS[locale].home)).first()).toBeVisible();
      await expect.poll(async () => findFaults(page, FOR_TESTERS.test(door) ? undefined : locale)).toEqual([]);
    });
  }
  await comeBack(page, WORDS[locale]);
}

async function openMenu(page: Page, { home, menu }: Words): Promise<void> {
  await tab(page, home).click();
  await page.getByRole('button', { name: menu, exact: true }).click();
}

async function openInMenu(page: Page, words: Words, row: 'logIn' | 'settings' | 'profile'): Promise<void> {
  await openMenu(page, words);
  await button(page, words[row]).click();
}

async function moveToSweden(page: Page, words: Words): Promise<void> {
  await openInMenu(page, words, 'settings');
  await button(page, /^Region/).click();
  await page.getByRole('radio', { name: words.sweden }).click();
  await button(page, words.save).click();
  await expect(button(page, new RegExp(`^Region.*${words.sweden}`))).toBeVisible();
}

const places: Record<string, ((page: Page, words: Words) => Promise<void>)[]> = {
  'the home tab': [(page, { home }) => tab(page, home).click()],
  'the front page': [(page, { front }) => tab(page, front).click()],
  'the menu': [openMenu],
  'settings and profile': [
    (page, words) => openInMenu(page, words, 'settings'),
    (page, words) => openInMenu(page, words, 'profile'),
  ],
};

const travellers = [
  { region: 'Norway', isSignedIn: true, locale: 'en-GB' },
  { region: 'Norway', isSignedIn: false, locale: 'nb-NO' },
  { region: 'Sweden', isSignedIn: true, locale: 'sv-SE' },
  { region: 'Sweden', isSignedIn: false, locale: 'sv-SE' },
] as const;

for (const { region, isSignedIn, locale } of travellers) {
  test.describe(`signed ${isSignedIn ? 'in' : 'out'} in ${region}`, () => {
    test.use({ locale });
    for (const [place, ways] of Object.entries(places)) {
      test(`every button of ${place} opens a screen with a way back`, async ({ page, backend }) => {
        const words = WORDS[locale];
        backend.reset('sampleTickets');
        backend.world.isEveryFeatureOn = true;
        await page.goto('/');
        if (region === 'Sweden') await moveToSweden(page, words);
        if (isSignedIn) await openSignedIn(page, '/');
        // Links out of the app open a window, behind which the app would be paused.
        page.context().on('page', async (other) => {
          await other.close();
          await page.bringToFront();
        });
        await restart(page);
        for (const open of isSignedIn ? ways : ways.slice(0, 1))
          await openEveryDoor(page, locale, () => open(page, words));
      });
    }
  });
}
