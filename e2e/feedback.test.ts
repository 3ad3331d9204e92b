import { getSentFeedback } from '../backend/user/feedback.ts';
import { expect, expectAccessible, openMenu, testWithFailures as test } from './openApp.ts';
import { button } from './purchase.ts';

test('sends feedback after a failed first try, then leads to customer service', async ({ page, backend }) => {
  await page.goto('/');
  await openMenu(page);
  await button(page, 'Gi oss tilbakemelding').click();
  await expectAccessible(page);
  await button(page, 'Gi tilbakemelding om appen').click();
  await expectAccessible(page);
  await button(page, 'Dårlig').click();
  await expect(page.getByPlaceholder(/^Fortell oss/)).toBeFocused();
  await page.keyboard.type('Toget var kaldt');
  await expectAccessible(page);
  backend.fail({ path: '/feedback/feedback', method: 'POST', status: 500, times: 1 });
  await button(page, 'Send tilbakemelding').click();
  await button(page, 'OK').click();
  await button(page, 'Send tilbakemelding').click();
  await expect(page.getByText('Takk for tilbakemeldingen!')).toBeVisible();
  await expectAccessible(page);
  expect(getSentFeedback(backend.world)).toMatchObject([{ message: 'Toget var kaldt', originId: 'menu' }]);
  await button(page, 'Slik kontakter du kundeservice').click();
  await expect(page.getByRole('link', { name: /^Ring oss/ })).toBeVisible();
  await expectAccessible(page);
  // Going back doesn't return to the form that was sent.
  await page.goBack();
  await expect(page.getByText('Takk for tilbakemeldingen!')).toBeVisible();
  await page.goBack();
  await expect(button(page, 'Gi oss tilbakemelding')).toBeVisible();
});

test('an outdated app only offers the update', async ({ page, backend }) => {
  backend.reset('updateRequired');
  await page.goto('/');
  await expect(page.getByText('Tavo-appen må oppdateres')).toBeVisible();
  await expectAccessible(page);
  await page.keyboard.press('Escape');
  const store = page.waitForEvent('popup');
  await button(page, 'Oppdater').click();
  expect((await store).url()).toContain('/store/');
  await expect(page.getByText('Tavo-appen må oppdateres')).toBeVisible();
});
