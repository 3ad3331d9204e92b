import { expect, type Page } from '@playwright/test';

/** Actions of a traveller in the app, in a browser or on one of the phones of `phones/`. */
export interface Traveller {
  press(name: string | RegExp): Promise<void>;
  type(field: string | RegExp, text: string): Promise<void>;
  see(text: string | RegExp): Promise<void>;
}

export function inBrowser(page: Page): Traveller {
  const byRole = (role: 'button' | 'radio', name: string | RegExp) => page.getByRole(role, { name, exact: true });
  return {
    press: (name) =>
      byRole('button', name)
        .or(byRole('radio', name))
        .and(page.locator(':not([aria-busy=true])'))
        .filter({ visible: true })
        .first()
        .click(),
    type: (field, text) => page.getByLabel(field, { exact: true }).filter({ visible: true }).last().fill(text),
    see: (text) => expect(page.getByText(text, { exact: true }).filter({ visible: true }).first()).toBeVisible(),
  };
}
