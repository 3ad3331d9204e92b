import type { Page } from '@playwright/test';

/** Lets the next matching request be carried out, but loses its answer. */
export async function loseAnswer(page: Page, method: string, path: string | RegExp): Promise<void> {
  let isLost = false;
  await page.route(path, async (route) => {
    if (isLost || route.request().method() !== method) return route.fallback();
    isLost = true;
    await route.fetch();
    await route.abort();
  });
}
