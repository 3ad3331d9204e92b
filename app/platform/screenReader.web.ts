/** A page is never told whether a screen reader is on. */
export function followScreenReader(_report: (isEnabled: boolean) => void): () => void {
  return () => {};
}

/** Long enough for any screen reader to have read the text. */
const TEXT_STAYS = 1500;
/** Screen readers notice a text only when it arrives in a region that was there before. */
const TEXT_DELAY = 100;
let region: HTMLElement | undefined;
let pending: ReturnType<typeof setTimeout> | undefined;
let waiting: string[] = [];

export function announce(text: string): void {
  waiting = [];
  announceInTurn(text);
}

/** A polite region waits for its turn by itself. What comes at the same time is said together. */
export function announceInTurn(text: string): void {
  region ??= createHiddenRegion();
  region.textContent = ''; // the same text twice is said twice
  waiting.push(text);
  clearTimeout(pending);
  pending = setTimeout(() => {
    region?.replaceChildren(waiting.join('. '));
    waiting = [];
    pending = setTimeout(() => region?.replaceChildren(), TEXT_STAYS);
  }, TEXT_DELAY);
}

/** Its texts are heard, but nobody who searches the page finds them. */
function createHiddenRegion(): HTMLElement {
  const host = document.createElement('div');
  const element = document.createElement('div');
  element.setAttribute('role', 'status');
  element.style.cssText = 'position:fixed;width:1px;height:1px;overflow:hidden;clip-path:inset(50%);white-space:nowrap';
  host.attachShadow({ mode: 'closed' }).append(element);
  document.body.append(host);
  return element;
}
