/** A page is never told whether a screen reader is on. */
export function followScreenReader(_report: (isEnabled: boolean) => void): () => void {
  return () => {};
}

/** Long enough for any screen reader to have read the text; then nobody finds it on the page. */
const TEXT_STAYS = 1500;
/** Screen readers notice a text only when it arrives in a region that was there before. */
const TEXT_DELAY = 100;
let region: HTMLElement | undefined;
let pending: ReturnType<typeof setTimeout> | undefined;

export function announce(text: string): void {
  region ??= createHiddenRegion();
  region.textContent = ''; // the same text twice is said twice
  clearTimeout(pending);
  pending = setTimeout(() => {
    region?.replaceChildren(text);
    pending = setTimeout(() => region?.replaceChildren(), TEXT_STAYS);
  }, TEXT_DELAY);
}

/** A polite region waits for its turn by itself. */
export const announceInTurn = announce;

function createHiddenRegion(): HTMLElement {
  const element = document.createElement('div');
  element.setAttribute('role', 'status');
  element.style.cssText = 'position:fixed;width:1px;height:1px;overflow:hidden;clip-path:inset(50%);white-space:nowrap';
  document.body.append(element);
  return element;
}
