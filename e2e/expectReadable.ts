import { expect, type Page } from '@playwright/test';

/** Common words of other languages. Names of stations and lines contain none of them. */
const FOREIGN = {
  'nb-NO': /\b(biljett\w*|inte|köp\w*|och|resa\w*|and|journey\w*|the|tickets?|travel\w*|your?)\b/i,
  'sv-SE':
    /\b(billett\w*|fra|hjem|ikke|kjøp\w*|og|reise\w*|til|tog|voksen|sete|vogn|and|journey\w*|the|travel\w*|your?)\b/i,
  'en-GB':
    /\b(av|billett\w*|er|et|fra|hjem|ikke|kjøp\w*|og|på|reise\w*|til|tog|voksen|sete|vogn|biljett\w*|inte|köp\w*|och|resa\w*)\b/i,
};
export type Locale = keyof typeof FOREIGN;

export const findForeignWord = (text: string, locale: Locale): string | undefined => FOREIGN[locale].exec(text)?.[0];

/** All readable texts with their positions. Texts covered by a dialog, header or button are left out. */
export const readScreen = (page: Page) =>
  page.evaluate(() => {
    const found: { text: string; left: number; right: number; top: number; bottom: number }[] = [];
    const walker = document.createTreeWalker(document.body, NodeFilter.SHOW_TEXT);
    while (walker.nextNode()) {
      const { parentElement: parent, textContent } = walker.currentNode;
      if (!parent || !textContent?.trim() || parent.closest('script, style, noscript')) continue;
      const range = document.createRange();
      range.selectNodeContents(walker.currentNode);
      for (const { left, right, top, bottom, width, height } of range.getClientRects()) {
        const corners = [
          [left + 2, top + height / 2],
          [right - 2, top + height / 2],
          [left + width / 2, top + height / 2],
        ] as const;
        const isInSight = corners.some(([x, y]) => {
          const hit = document.elementFromPoint(x, y);
          return hit !== null && (hit === parent || parent.contains(hit) || hit.contains(parent));
        });
        if (isInSight && width > 0) found.push({ text: textContent, left, right, top, bottom });
      }
    }
    return found;
  });

/** Finds texts that overlap, leave the screen or are in another language. */
export async function findUnreadable(page: Page, locale: Locale): Promise<string[]> {
  const width = page.viewportSize()?.width ?? 0;
  const texts = await readScreen(page);
  return texts.flatMap((one, index) => {
    const isCut = one.left < -1 || one.right > width + 1;
    // Text boxes are slightly higher than their letters.
    const other = texts
      .slice(index + 1)
      .find(
        (two) =>
          Math.min(one.right, two.right) - Math.max(one.left, two.left) > 2 &&
          Math.min(one.bottom, two.bottom) - Math.max(one.top, two.top) > 0.3 * (one.bottom - one.top),
      );
    const faults = [
      findForeignWord(one.text, locale) && `In another language: ${one.text}`,
      isCut && `Leaves the screen: ${one.text}`,
      other && `On each other: ${one.text} / ${other.text}`,
    ];
    return faults.filter((fault) => typeof fault === 'string');
  });
}

export const expectReadable = (page: Page, locale: Locale): Promise<void> =>
  expect(async () => {
    expect((await readScreen(page)).length).toBeGreaterThan(2);
    expect(await findUnreadable(page, locale)).toEqual([]);
  }).toPass({ timeout: 20_000 });
