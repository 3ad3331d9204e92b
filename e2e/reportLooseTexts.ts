import type { BrowserContext } from '@playwright/test';

/**
 * Reports as an error each text that lies in a View and in no Text, such as the 0 of `{count && <Badge />}`: a browser shows
 * it, a phone shows an error in place of the whole screen.
 */
export const reportLooseTexts = (phone: BrowserContext) =>
  phone.addInitScript(() => {
    const check = (text: Node) => {
      const { parentElement: box } = text;
      // Every Text has a direction, and those within it are spans.
      if (!box || box.dir || box.localName === 'span' || !text.textContent) return;
      // Pages that the app shows in a frame may lay their texts out as they like.
      const isInApp = document.getElementById('root') !== null;
      if (isInApp && getComputedStyle(box).display.endsWith('flex'))
        console.error(`Text outside a Text: "${text.textContent}"`);
    };
    new MutationObserver((changes) => {
      for (const node of changes.flatMap(({ addedNodes }) => [...addedNodes])) {
        const texts = document.createTreeWalker(node, NodeFilter.SHOW_TEXT);
        if (node.nodeType === Node.TEXT_NODE) check(node);
        while (texts.nextNode()) check(texts.currentNode);
      }
    }).observe(document, { childList: true, subtree: true });
  });
