import { getSales } from '../backend/orders/orderStore.ts';
import { expectReadable } from './expectReadable.ts';
import { expect, signIn, test } from './openApp.ts';
import { pressInFrame } from './purchase.ts';

// The whole purchase in each language except the backend's own, with texts twice as large.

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
    pay: 'Continue to payment',
    payWithCard: 'Pay with Visa',
    approve: 'Approve',
    showTicket: 'Show ticket',
    showCode: 'Ticket inspection. Show QR code',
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
    pay: 'Till betalning',
    payWithCard: 'Betala med Visa',
    approve: 'Godkänn',
    showTicket: 'Visa biljett',
    showCode: 'Biljettkontroll. Visa QR-kod',
    flexible: 'Flexibel',
    comfort: 'Komfort',
    next: 'Gå vidare',
    details: 'Visa detaljer',
    contact: 'Kontaktinformation',
  },
};

for (const language of ['en-GB', 'sv-SE'] as const) {
  test.describe(language, () => {
    test.use({ locale: language });

    test('all texts are readable from the search to the ticket’s code', async ({ page, backend }) => {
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
      await pressInFrame(page, words.approve);
      await button(words.showTicket).click();
      await expect(button(words.showCode)).toBeVisible();
      await look();
      await button(words.showCode).click();
      await look();
    });

    test('all texts are readable in the older way of buying', async ({ page, backend }) => {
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
