import type { Page } from '@playwright/test';

/** How much slower a traveller's phone may be than the machine that measures. */
const SLOWER = 4;

/**
 * Milliseconds that a slow processor works from the press of a button until something can be seen; both are CSS
 * selectors. It counts the page's own work, so a busy machine changes little.
 */
export async function measurePress(page: Page, button: string, seen: string): Promise<number> {
  await page.locator(button).first().waitFor();
  await page.waitForTimeout(1000); // until what stands around it has come to rest
  const session = await page.context().newCDPSession(page);
  await session.send('Performance.enable', { timeDomain: 'threadTicks' });
  const getWork = async () => {
    const { metrics } = await session.send('Performance.getMetrics');
    return 1000 * (metrics.find(({ name }) => name === 'TaskDuration')?.value ?? Number.NaN);
  };
  const before = await getWork();
  await page.locator(button).first().dispatchEvent('click');
  await page.locator(seen).first().waitFor({ state: 'attached' });
  const work = (await getWork()) - before;
  await session.detach();
  return SLOWER * work;
}
