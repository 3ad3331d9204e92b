import type { BrowserContext, Page } from '@playwright/test';

/** `findLostFocus` needs it. The browser's own answer counts each question of a test as a press. */
export const notePresses = (phone: BrowserContext) =>
  phone.addInitScript(() => {
    const note = () => document.documentElement.toggleAttribute('data-pressed', true);
    for (const press of ['pointerdown', 'keydown']) addEventListener(press, note, { capture: true, once: true });
  });

/** What leaves a blind traveller without an idea of where they are. */
export const findLostFocus = (page: Page): Promise<string[]> =>
  page.evaluate(() => {
    const focused = document.activeElement;
    const isOnScreen =
      focused !== document.body && focused?.checkVisibility() && !focused.closest('[aria-hidden=true]');
    return [
      document.title === 'Tavo' && 'The page has no name of its own',
      // Until something is pressed, reading begins at the top.
      document.documentElement.hasAttribute('data-pressed') && !isOnScreen && 'The focus is on nothing that is shown',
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

/** What is pressed, chosen or filled in. */
const CONTROLS =
  'input, textarea, button, [role=button], [role=radio], [role=checkbox], [role=switch], [role=link], [role=tab]';

/**
 * What isn't called as it reads: who speaks to the phone can't press it. The name of a card is a sentence of its own,
 * which holds at least one of the texts on it.
 */
export const findMisnamed = (page: Page): Promise<string[]> =>
  page.evaluate((controls) => {
    const getLetters = (text: string | null) => (text ?? '').toLowerCase().replace(/[^\p{L}\p{N}]/gu, '');
    return [...document.querySelectorAll(controls)]
      .filter((one) => one.ariaLabel && one.checkVisibility() && !one.closest('[aria-hidden=true]'))
      .filter((one) => {
        const field = one instanceof HTMLInputElement || one instanceof HTMLTextAreaElement ? one : undefined;
        // The label of a field stands in or beside it, as does what was typed.
        const texts = document.createTreeWalker(field?.parentElement ?? one, NodeFilter.SHOW_TEXT);
        const seen = [getLetters(field?.placeholder ?? null)];
        while (texts.nextNode())
          if (!field || texts.currentNode.textContent?.trim() !== field.value.trim())
            seen.push(getLetters(texts.currentNode.textContent).replace(/^0/, '')); // the days of a calendar have two digits
        const name = getLetters(one.ariaLabel);
        return seen.some(Boolean) && !seen.some((text) => text && name.includes(text));
      })
      .map((one) => `Not called as it reads: ${one.ariaLabel}`);
  }, CONTROLS);

/** Two frames: the first one may still show what was there before. */
export const letDraw = (page: Page): Promise<void> =>
  page.evaluate(async () => {
    for (const _ of [1, 2]) await new Promise(requestAnimationFrame);
  });

/** In dp, of what is read or pressed. */
const GREATEST_WIDTH = 640;
const MOST_TRIES = 5;

/** Buttons, fields and cards that go from edge to edge on a phone held sideways. The phone is turned back then. */
export async function findTooWide(page: Page): Promise<string[]> {
  const upright = page.viewportSize();
  await page.setViewportSize({ width: 844, height: 390 });
  await letDraw(page);
  const ask = () =>
    page.evaluate(
      ([controls, greatest]) =>
        [...document.querySelectorAll(controls)]
          .filter((one) => one.checkVisibility() && !one.closest('[aria-hidden=true]'))
          .filter((one) => one.getBoundingClientRect().width > greatest)
          .map((one) => `Wider than ${greatest}: ${one.ariaLabel ?? one.textContent}`),
      [CONTROLS, GREATEST_WIDTH] as const,
    );
  let found = await ask();
  // A slow machine draws the old layout once more.
  for (let tries = 0; found.length > 0 && tries < MOST_TRIES; tries += 1) {
    await page.waitForTimeout(200);
    found = await ask();
  }
  if (upright) await page.setViewportSize(upright);
  return found;
}
