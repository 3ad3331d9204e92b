import type { Page } from '@playwright/test';

/** How many times slower a traveller's phone is assumed to be. */
const SLOWER = 4;

interface Mark {
  name: string;
  /** Microseconds of processor time that the page has used until then. */
  tts: number;
}

/**
 * Returns how many milliseconds a slow processor works from the press of `button` until `seen` is drawn. Both are CSS
 * selectors. Only the page's own work counts, so a busy machine changes little.
 */
export async function measurePress(page: Page, button: string, seen: string): Promise<number> {
  await page.locator(button).first().waitFor();
  await page.waitForTimeout(1000); // until animations around the button have ended
  const browser = page.context().browser();
  await browser?.startTracing(page, { categories: ['blink.user_timing'] });
  await page.evaluate(
    (selectors) =>
      new Promise<void>((resolve) => {
        const observer = new MutationObserver(() => {
          if (!document.querySelector(selectors.seen)) return;
          observer.disconnect();
          requestAnimationFrame(() => {
            // This message comes when the frame has been laid out and painted.
            const { port1, port2 } = new MessageChannel();
            port1.onmessage = () => {
              performance.mark('bench: seen');
              resolve();
            };
            port2.postMessage('');
          });
        });
        observer.observe(document, { subtree: true, childList: true, attributes: true });
        performance.mark('bench: pressed');
        document.querySelector<HTMLElement>(selectors.button)?.click();
      }),
    { button, seen },
  );
  const trace = await browser?.stopTracing();
  const { traceEvents }: { traceEvents: Mark[] } = JSON.parse(String(trace));
  const getWork = (mark: string) => traceEvents.find(({ name }) => name === mark)?.tts ?? Number.NaN;
  return (SLOWER * (getWork('bench: seen') - getWork('bench: pressed'))) / 1000;
}
