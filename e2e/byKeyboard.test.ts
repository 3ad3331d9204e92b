import type { Page } from '@playwright/test';
import { getPayments } from '../backend/orders/payments.ts';
import { expect, test } from './openApp.ts';
import { button, findJourneys, journeys } from './purchase.ts';

/** A traveller who only uses the keyboard. */
function useKeyboard(page: Page) {
  /** Looks into frames as well, since the payment is a page of its own. */
  const getFocusedName = async () => {
    const names = page.frames().map((frame) =>
      frame.evaluate(() => {
        const focused = document.hasFocus() ? document.activeElement : null;
        // Scrolling lists can have the focus as well, and their text is that of their whole content.
        return focused?.matches('a, button, input, [role]') ? focused.ariaLabel || focused.textContent || '' : '';
      }),
    );
    return (await Promise.all(names)).at(-1) || (await names[0]) || '';
  };
  const tabTo = async (name: RegExp, key = 'Tab') => {
    const passed: string[] = [];
    while (passed.length < 40) {
      await page.keyboard.press(key);
      const focused = await getFocusedName();
      if (name.test(focused)) return;
      passed.push(focused.slice(0, 30));
    }
    throw new Error(`${key} never comes to ${name}, only to ${passed.join(' | ')}`);
  };
  /** Waits for the element, moves the focus there and presses Enter, or Space for radio buttons. */
  const press = async (role: 'button' | 'radio', name: RegExp) => {
    await expect(page.getByRole(role, { name, disabled: false }).filter({ visible: true }).first()).toBeVisible();
    await tabTo(name);
    await page.keyboard.press(role === 'radio' ? 'Space' : 'Enter');
  };
  return { tabTo, press };
}

const expectTitle = (page: Page, name: string) => expect(page.getByRole('heading', { level: 1, name })).toBeFocused();

test('a journey is found, bought, shown and cancelled with the keyboard alone', async ({ page, backend }) => {
  const { tabTo, press } = useKeyboard(page);
  const choosePlace = async (typed: string, place: RegExp) => {
    await page.keyboard.type(typed);
    await press('button', place);
  };

  await page.goto('/');
  await tabTo(/^Avganger og ankomster/); // the first stop after the place fields, which stay unchanged
  await tabTo(/^Reise fra/, 'Shift+Tab');
  await choosePlace('Oslo', /^Oslo S\./);
  await expect(page.getByLabel('Reise til')).toBeFocused();
  await choosePlace('Bergen', /^Bergen stasjon\./);
  await press('button', /^Bekreft filtervalg/);
  await expectTitle(page, 'Velg avgang');
  await press('button', /^Fra .* Reisetid/);
  await expectTitle(page, 'Reisedetaljer');
  await expect(page).toHaveTitle('Reisedetaljer – Tavo');

  await press('button', /^Fortsett/);
  const opened = page.waitForEvent('popup');
  await press('button', /^Logg inn$/);
  const provider = await opened;
  await provider.getByLabel(/e-post/i).press('Tab');
  await provider.keyboard.press('Shift+Tab');
  await provider.keyboard.type('kari@example.com');
  await provider.keyboard.press('Tab');
  await provider.keyboard.type('kari1234');
  await provider.keyboard.press('Enter');

  await expectTitle(page, 'Velg billettype');
  await press('radio', /^Fullfleks/);
  await press('button', /^Fortsett/);
  await expectTitle(page, 'Velg plass');
  await press('radio', /^Sitteplass/);
  await press('button', /^Fortsett/);
  await expectTitle(page, 'Velg tillegg');
  await press('button', /^Fortsett/);
  await expectTitle(page, 'Oppsummering');
  await press('button', /^Til betaling/);
  await press('button', /^Betal med Visa/);
  await expect(page.frameLocator('iframe').getByRole('button', { name: 'Godkjenn', exact: true })).toBeVisible();
  await tabTo(/^Godkjenn$/);
  await page.keyboard.press('Enter');

  await press('button', /^Vis billett/);
  await expect(page.getByLabel('Dagens bilde').first()).toBeVisible();
  await press('button', /Vis QR-kode/);
  await press('button', /^Lukk/);

  await press('button', /^Oslo S.*Detaljer/s);
  await expectTitle(page, 'Reisen din');
  await press('button', /^Avbestill$/);
  await expectTitle(page, 'Avbestill reisen');
  await press('button', /^Avbestill reisen/);
  await expect(page.getByRole('heading', { name: 'Reisen er avbestilt' })).toBeVisible();
  await press('button', /^Gå til mine reiser/);
  await expectTitle(page, 'Mine billetter');
  expect(getPayments(backend.world).refunds).toHaveLength(1);
});

test('returns the focus to the journey that was opened', async ({ page }) => {
  const { tabTo } = useKeyboard(page);
  await page.goto('/');
  await page.getByLabel('Reise fra').fill('Oslo');
  await page.getByRole('button', { name: /^Oslo S\./ }).click();
  await page.getByLabel('Reise til').fill('Bergen');
  await page.getByRole('button', { name: /^Bergen stasjon\./ }).click();
  await page.getByRole('button', { name: /^Bekreft filtervalg/ }).click();
  await expectTitle(page, 'Velg avgang');
  const cards = journeys(page);
  await cards.nth(2).press('Enter');
  await expectTitle(page, 'Reisedetaljer');
  await tabTo(/^Tilbake/, 'Shift+Tab');
  await page.keyboard.press('Enter');
  await expect(cards.nth(2)).toBeFocused();
  await page.keyboard.press('Tab');
  await expect(cards.nth(3)).toBeFocused();
});

test('the search form comes back when the focus reaches it', async ({ page }) => {
  await page.setViewportSize({ width: 844, height: 390 });
  const { tabTo } = useKeyboard(page);
  await page.goto('/');
  await findJourneys(page, 'Oslo S', 'Bergen stasjon');
  await journeys(page).first().hover();
  await page.mouse.wheel(0, 60);
  await expect(button(page, 'Endre')).toBeVisible(); // the form has scrolled away
  await button(page, 'Se Viktig informasjon').focus();
  await tabTo(/^Flere valg/, 'Shift+Tab');
  await expect.poll(() => page.evaluate(isFocusInSight)).toBe(true);
});

function isFocusInSight(): boolean | undefined {
  const focused = document.activeElement;
  const { x = 0, y = 0, width = 0, height = 0 } = focused?.getBoundingClientRect() ?? {};
  return focused?.contains(document.elementFromPoint(x + width / 2, y + height / 2));
}

test('a stepper keeps the focus at its lowest and highest count', async ({ page }) => {
  await page.goto('/');
  await page.getByLabel('Reise fra').fill('Oslo');
  await page.getByRole('button', { name: /^Oslo S\./ }).click();
  await page.getByLabel('Reise til').fill('Bergen');
  await page.getByRole('button', { name: /^Bergen stasjon\./ }).click();
  await page.getByRole('button', { name: '1 voksen', exact: true }).click();
  await expectTitle(page, 'Hvem skal reise?');
  await page.getByRole('button', { name: 'Fjern en Voksen' }).press('Enter');
  const add = page.getByRole('button', { name: 'Legg til en Voksen' });
  await expect(add).toBeFocused();
  for (let adults = 1; adults <= 9; adults += 1) {
    await page.keyboard.press('Enter');
    await expect(page.getByText(String(adults), { exact: true })).toBeVisible();
  }
  await expect(add).toBeDisabled();
  await expect(add).toBeFocused();
});
