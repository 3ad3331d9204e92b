import { expect, test } from './openApp.ts';
import { button, choosePlaces } from './purchase.ts';

// A window of 1280 × 1024 at 400 %.
test.use({ viewport: { width: 320, height: 256 }, reducedMotion: 'reduce' } as object);

test('stacks the place fields at 400 % zoom, and has no endless animations', async ({ page }) => {
  await page.goto('/');
  await page.getByLabel('Reise fra').click();
  const [from, to] = [
    await page.getByLabel('Reise fra').boundingBox(),
    await page.getByLabel('Reise til').boundingBox(),
  ];
  expect(to?.y).toBeGreaterThanOrEqual((from?.y ?? 0) + (from?.height ?? 0));
  await choosePlaces(page, 'Oslo S', 'Bergen stasjon');
  await button(page, 'Bekreft filtervalg').click();
  await expect(page.getByRole('heading', { level: 1, name: 'Velg avgang' })).toBeVisible();
  const endless = () =>
    document.getAnimations().filter((one) => one.effect?.getComputedTiming().iterations === Number.POSITIVE_INFINITY)
      .length;
  expect(await page.evaluate(endless)).toBe(0);
});
