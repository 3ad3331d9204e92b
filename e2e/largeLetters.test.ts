import type { Page } from '@playwright/test';
import { getSales } from '../backend/booking/orderStore.ts';
import { expect, signIn, test } from './openApp.ts';

// The whole road in each language that isn't the backend's own, with letters twice as large as usual.

const WORDS = {
  'en-GB': {
    from: 'Travel from',
    to: 'Travel to',
    confirm: 'Confirm choices',
    goOn: 'Continue',
    addons: 'Choose add-ons',
    logIn: 'Log in',
    fare: 'Low fare',
    seat: 'Seat',
    pay: 'Go to payment',
    payWithCard: 'Pay with Visa',
    approve: 'Approve',
    showTicket: 'Show ticket',
    showCode: 'Show QR code',
    flexible: 'Flexible',
    comfort: 'Comfort',
    next: 'Continue',
    details: 'Show details',
    contact: 'Contact information',
  },
  'sv-SE': {
    from: 'Resa från',
    to: 'Resa till',
    confirm: 'Bekräfta filterval',
    goOn: 'Fortsätt',
    addons: 'Välj tillägg',
    logIn: 'Logga in',
    fare: 'Lågpris',
    seat: 'Sittplats',
    pay: 'Gå till betalning',
    payWithCard: 'Betala med Visa',
    approve: 'Godkänn',
    showTicket: 'Visa biljett',
    showCode: 'Visa QR-kod',
    flexible: 'Flexibel',
    comfort: 'Komfort',
    next: 'Gå vidare',
    details: 'Visa detaljer',
    contact: 'Kontaktuppgifter',
  },
};

/** Words of every screen that neither Swedish nor English has. Names of stations and lines hold none of them. */
const NORWEGIAN = /\b(av|billett\w*|er|et|fra|hjem|ikke|kjøp\w*|og|på|reise\w*|til|tog|voksen|sete|vogn)\b/i;
const SWEDISH_TOO = /^(av|er|et|på)$/i;

/** All that can be read now, with where it stands. What lies under a dialog, a header or a button isn't among it. */
const readScreen = (page: Page) =>
  page.evaluate(() => {
    const found: { text: string; left: number; right: number; top: number; bottom: number }[] = [];
    const walker = document.createTreeWalker(document.body, NodeFilter.SHOW_TEXT);
    while (walker.nextNode()) {
      const { parentElement: parent, textContent } = walker.currentNode;
      if (!parent || !textContent?.trim() || parent.closest('script, style, noscript')) continue;
      const range = document.createRange();
      range.selectNodeContents(walker.currentNode);
      for (const { left, right, top, bottom, width, height } of range.getClientRects()) {
        const corners = [
          [left + 2, top + height / 2],
          [right - 2, top + height / 2],
          [left + width / 2, top + height / 2],
        ] as const;
        const isInSight = corners.some(([x, y]) => {
          const hit = document.elementFromPoint(x, y);
          return hit !== null && (hit === parent || parent.contains(hit) || hit.contains(parent));
        });
        if (isInSight && width > 0) found.push({ text: textContent, left, right, top, bottom });
      }
    }
    return found;
  });

/** Every screen of the road can be read: no text lies on another or leaves the screen, and none is Norwegian. */
async function expectReadable(page: Page, language: keyof typeof WORDS): Promise<void> {
  const width = page.viewportSize()?.width ?? 0;
  await expect(async () => {
    const texts = await readScreen(page);
    expect(texts.length).toBeGreaterThan(2);
    const faults = texts.flatMap((one, index) => {
      const word = NORWEGIAN.exec(one.text)?.[0];
      const isForeign = word !== undefined && !(language === 'sv-SE' && SWEDISH_TOO.test(word));
      const isCut = one.left < -1 || one.right > width + 1;
      // Letters have some air above and below them.
      const other = texts
        .slice(index + 1)
        .find(
          (two) =>
            Math.min(one.right, two.right) - Math.max(one.left, two.left) > 2 &&
            Math.min(one.bottom, two.bottom) - Math.max(one.top, two.top) > 0.3 * (one.bottom - one.top),
        );
      return [
        isForeign && `Norwegian: ${one.text}`,
        isCut && `Leaves the screen: ${one.text}`,
        other && `On each other: ${one.text} / ${other.text}`,
      ].filter(Boolean);
    });
    expect(faults).toEqual([]);
  }).toPass({ timeout: 20_000 });
}

for (const language of ['en-GB', 'sv-SE'] as const) {
  test.describe(language, () => {
    test.use({ locale: language });

    test('from the search to the ticket before the inspector, with large letters', async ({ page, backend }) => {
      const words = WORDS[language];
      const button = (name: string) => page.getByRole('button', { name, exact: true }).filter({ visible: true });
      const radio = (name: string) => page.getByRole('radio', { name: new RegExp(`^${name}\\b`) });
      const look = () => expectReadable(page, language);
      getSales(backend.world).fixedPrices = true;
      await page.addInitScript(() => window === window.top && localStorage.setItem('tavo.fontScale', '2'));

      await page.goto('/');
      await look();
      await page.getByLabel(words.from).click();
      await page.getByLabel(words.from).fill('Oslo S');
      await page.getByRole('button', { name: 'Oslo S. ' }).click();
      await page.getByLabel(words.to).fill('Bergen stasjon');
      await look();
      await page.getByRole('button', { name: 'Bergen stasjon. ' }).click();
      await look();
      await button(words.confirm).click();
      const journey = page.getByRole('button', { name: /12:03.*18:50/ });
      await expect(journey).toBeVisible();
      await look();
      await journey.click();
      await expect(button(words.goOn)).toBeEnabled();
      await look();
      await button(words.goOn).click();
      await look();
      await signIn(page, () => button(words.logIn).click());
      await radio(words.fare).click();
      await look();
      await button(words.goOn).click();
      await radio(words.seat).click();
      await look();
      await button(words.goOn).click();
      await expect(page.getByRole('heading', { name: words.addons })).toBeVisible();
      await look();
      await button(words.goOn).click();
      await expect(button(words.pay)).toBeEnabled();
      await look();
      await button(words.pay).click();
      await expect(button(words.payWithCard)).toBeEnabled();
      await look();
      await button(words.payWithCard).click();
      await page.frameLocator('iframe').getByRole('button', { name: words.approve, exact: true }).click();
      await button(words.showTicket).click();
      await expect(button(words.showCode)).toBeVisible();
      await look();
      await button(words.showCode).click();
      await look();
    });

    test('the older way of buying, with large letters', async ({ page, backend }) => {
      const words = WORDS[language];
      const button = (name: string) => page.getByRole('button', { name, exact: true }).filter({ visible: true }).last();
      const radio = (name: string) => page.getByRole('radio', { name: new RegExp(`${name}\\b`) }).last();
      const look = () => expectReadable(page, language);
      Object.assign(getSales(backend.world), { fixedPrices: true, isOlderFlow: true });
      await page.addInitScript(() => window === window.top && localStorage.setItem('tavo.fontScale', '2'));

      await page.goto('/');
      await page.getByLabel(words.from).click();
      for (const [field, place] of [
        [words.from, 'Oslo S'],
        [words.to, 'Haugesund'],
      ] as const) {
        await page.getByLabel(field).fill(place);
        await page.getByRole('button', { name: `${place}. ` }).click();
      }
      await button(words.confirm).click();
      await page
        .getByRole('button', { name: /\d\d:\d\d.*\d\d:\d\d/ })
        .first()
        .click();
      await button(words.goOn).click();
      await signIn(page, () => button(words.logIn).click());
      await expect(radio(words.flexible)).toBeVisible();
      await look();
      await radio(words.flexible).click();
      await look();
      await radio(words.flexible).click();
      const goOn = () => button(words.next).and(page.locator(':not([aria-disabled=true])')).click();
      await goOn();
      await radio(words.comfort).click();
      await look();
      await goOn();
      await look();
      await goOn();
      await expect(page.getByRole('heading', { name: /2 (av|of) 2$/ })).toBeVisible();
      await look();
      await goOn();
      await expect(button(words.pay)).toBeEnabled();
      await look();
      await button(words.details).click();
      await look();
      await page.keyboard.press('Escape');
      await button(words.pay).click();
      await expect(page.getByRole('heading', { name: words.contact })).toBeVisible();
      await look();
    });
  });
}
