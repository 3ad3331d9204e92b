import type { BrowserContext } from '@playwright/test';

/**
 * Reports texts in a View that aren't in a Text, such as the 0 of `{count && <Badge />}`. Browsers show them, but on
 * phones they break the whole screen.
 */
export const reportLooseTexts = (phone: BrowserContext) =>
  phone.addInitScript(() => {
    const check = (text: Node) => {
      const { parentElement: box } = text;
      // Every Text has a `dir` attribute, and nested ones are spans.
      if (!box || box.dir || box.localName === 'span' || !text.textContent) return;
      // Web pages shown by the app are free to use plain text.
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
