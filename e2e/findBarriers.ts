import type { Page } from '@playwright/test';

/** What leaves a blind traveller without an idea of where they are. */
export const findLostFocus = (page: Page): Promise<string[]> =>
  page.evaluate(() => {
    const focused = document.activeElement;
    const isOnScreen =
      focused !== document.body && focused?.checkVisibility() && !focused.closest('[aria-hidden=true]');
    return [
      document.title === 'Tavo' && 'The page has no name of its own',
      // Until something is pressed, reading begins at the top.
      navigator.userActivation.hasBeenActive && !isOnScreen && 'The focus is on nothing that is shown',
    ].filter((fault) => typeof fault === 'string');
  });

/** Words that go on in the next line without a hyphen. */
export const findBrokenWords = (page: Page): Promise<string[]> =>
  page.evaluate(() => {
    const found: string[] = [];
    const range = document.createRange();
    const isOnOneLine = () => new Set([...range.getClientRects()].map(({ top }) => Math.round(top))).size < 2;
    const texts = document.createTreeWalker(document.querySelector('#root') as Element, NodeFilter.SHOW_TEXT);
    while (texts.nextNode()) {
      const { currentNode: node } = texts;
      range.selectNodeContents(node);
      // A title that is only spoken has no room at all.
      const isSpoken = (node.parentElement?.getBoundingClientRect().width ?? 0) <= 1;
      if (isOnOneLine() || isSpoken || node.parentElement?.closest('[aria-hidden=true]')) continue;
      // Lines may end behind a dash or a slash, at a soft hyphen and at a blank of no width.
      for (const { 0: word, index } of (node.textContent ?? '').matchAll(/[^\s\u00ad\u200b/‐–—-]+/g)) {
        range.setStart(node, index + 1); // the first letter has the hyphen before it
        range.setEnd(node, index + word.length);
        if (!isOnOneLine()) found.push(`Broken without a hyphen: ${word}`);
      }
    }
    return found;
  });

/** Two frames: the first one may still show what was there before. */
export const letDraw = (page: Page): Promise<void> =>
  page.evaluate(async () => {
    for (const _ of [1, 2]) await new Promise(requestAnimationFrame);
  });

/** In dp, of what is read or pressed. */
const GREATEST_WIDTH = 640;

/** Buttons, fields and cards that go from edge to edge on a phone held sideways. The phone is turned back then. */
export async function findTooWide(page: Page): Promise<string[]> {
  const upright = page.viewportSize();
  await page.setViewportSize({ width: 844, height: 390 });
  await letDraw(page);
  const found = await page.evaluate((greatest) => {
    const pressed = 'input, textarea, button, [role=button], [role=radio], [role=checkbox], [role=switch], [role=link]';
    return [...document.querySelectorAll(pressed)]
      .filter((one) => one.checkVisibility() && !one.closest('[aria-hidden=true]'))
      .filter((one) => one.getBoundingClientRect().width > greatest)
      .map((one) => `Wider than ${greatest}: ${one.getAttribute('aria-label') ?? one.textContent}`);
  }, GREATEST_WIDTH);
  if (upright) await page.setViewportSize(upright);
  return found;
}
