import type { BrowserContext, Page } from '@playwright/test';

/** Records presses for `findLostFocus`. The browser's own flag also counts the test's calls. */
export const notePresses = (phone: BrowserContext) =>
  phone.addInitScript(() => {
    const note = () => document.documentElement.toggleAttribute('data-pressed', true);
    for (const press of ['pointerdown', 'keydown']) addEventListener(press, note, { capture: true, once: true });
  });

/** Finds cases where the focus is lost, so that blind travellers don't know where they are. */
export const findLostFocus = (page: Page): Promise<string[]> =>
  page.evaluate(() => {
    const focused = document.activeElement;
    const isOnScreen =
      focused !== document.body && focused?.checkVisibility() && !focused.closest('[aria-hidden=true]');
    return [
      document.title === 'Tavo' && 'The page has no name of its own',
      // Before the first press, reading starts at the top anyway.
      document.documentElement.hasAttribute('data-pressed') && !isOnScreen && 'The focus is on nothing that is shown',
    ].filter((fault) => typeof fault === 'string');
  });

/** Finds words that are broken without a hyphen. */
export const findBrokenWords = (page: Page): Promise<string[]> =>
  page.evaluate(() => {
    const found: string[] = [];
    const range = document.createRange();
    const isOnOneLine = () => new Set([...range.getClientRects()].map(({ top }) => Math.round(top))).size < 2;
    const texts = document.createTreeWalker(document.querySelector('#root') as Element, NodeFilter.SHOW_TEXT);
    while (texts.nextNode()) {
      const { currentNode: node } = texts;
      range.selectNodeContents(node);
      // Titles for screen readers only have no width.
      const isSpoken = (node.parentElement?.getBoundingClientRect().width ?? 0) <= 1;
      if (isOnOneLine() || isSpoken || node.parentElement?.closest('[aria-hidden=true]')) continue;
      // Lines may break after a dash or slash, at a soft hyphen and at a zero-width space.
      for (const { 0: word, index } of (node.textContent ?? '').matchAll(/[^\s\u00ad\u200b/‐–—-]+/g)) {
        range.setStart(node, index + 1); // a hyphen before the word belongs to the first letter
        range.setEnd(node, index + word.length);
        if (!isOnOneLine()) found.push(`Broken without a hyphen: ${word}`);
      }
    }
    return found;
  });

/** Elements that are pressed, chosen or filled in. */
const CONTROLS =
  'input, textarea, button, [role=button], [role=radio], [role=checkbox], [role=switch], [role=link], [role=tab]';

/**
 * Finds elements whose label differs from their visible text, so that voice control can't press them. A card's label is
 * a sentence that contains at least one of its texts.
 */
export const findMisnamed = (page: Page): Promise<string[]> =>
  page.evaluate((controls) => {
    const getLetters = (text: string | null) => (text ?? '').toLowerCase().replace(/[^\p{L}\p{N}]/gu, '');
    return [...document.querySelectorAll(controls)]
      .filter((one) => one.ariaLabel && one.checkVisibility() && !one.closest('[aria-hidden=true]'))
      .filter((one) => {
        const field = one instanceof HTMLInputElement || one instanceof HTMLTextAreaElement ? one : undefined;
        // A field's label is in or beside it, as is the typed text.
        const texts = document.createTreeWalker(field?.parentElement ?? one, NodeFilter.SHOW_TEXT);
        const seen = [getLetters(field?.placeholder ?? null)];
        while (texts.nextNode())
          if (!field || texts.currentNode.textContent?.trim() !== field.value.trim())
            seen.push(getLetters(texts.currentNode.textContent).replace(/^0/, '')); // calendars add a leading zero
        const name = getLetters(one.ariaLabel);
        return seen.some(Boolean) && !seen.some((text) => text && name.includes(text));
      })
      .map((one) => `Not called as it reads: ${one.ariaLabel}`);
  }, CONTROLS);

/** Waits two frames, as the first one may still show the old content. */
export const letDraw = (page: Page): Promise<void> =>
  page.evaluate(async () => {
    for (const _ of [1, 2]) await new Promise(requestAnimationFrame);
  });

/** Maximum width of texts and buttons, in dp. */
const GREATEST_WIDTH = 640;
const MOST_TRIES = 5;

/** Finds buttons, fields and cards that fill the whole width in landscape. Turns the phone back afterwards. */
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
  // A slow machine may render the old layout once more.
  for (let tries = 0; found.length > 0 && tries < MOST_TRIES; tries += 1) {
    await page.waitForTimeout(200);
    found = await ask();
  }
  if (upright) await page.setViewportSize(upright);
  return found;
}
