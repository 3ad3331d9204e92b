import type { ObserveTextLines } from './types';

/** A new line begins where a letter is further left than the one before. */
function readLines(element: Element): string[] {
  const lines = [''];
  const letter = document.createRange();
  const texts = document.createTreeWalker(element, NodeFilter.SHOW_TEXT);
  let end = 0;
  while (texts.nextNode()) {
    const words = texts.currentNode.textContent ?? '';
    for (let at = 0; at < words.length; at += 1) {
      letter.setStart(texts.currentNode, at);
      letter.setEnd(texts.currentNode, at + 1);
      const { left, right, width } = letter.getBoundingClientRect();
      if (width && left < end - 1) lines.push('');
      if (width) end = right;
      lines.push(`${lines.pop()}${words[at]}`);
    }
  }
  return lines;
}

/** Browsers don't report lines, so they are measured whenever the text's size changes. */
export const observeTextLines: ObserveTextLines = (tell) => ({
  onLayout: ({ nativeEvent }) => tell(readLines((nativeEvent as unknown as { target: Element }).target)),
});
