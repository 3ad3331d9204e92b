/** Does nothing: browsers don't reveal whether a screen reader is on. */
export function followScreenReader(_report: (isEnabled: boolean) => void): () => void {
  return () => {};
}

/** Milliseconds until the text is removed, long enough for any screen reader to read it. */
const TEXT_STAYS = 1500;
/** Milliseconds before the text is inserted: screen readers only notice changes in a region that already exists. */
const TEXT_DELAY = 100;
let region: HTMLElement | undefined;
let pending: ReturnType<typeof setTimeout> | undefined;
let waiting: string[] = [];

export function announce(text: string): void {
  waiting = [];
  announceInTurn(text);
}

/** Screen readers finish their sentence before they read a polite region. Texts that come together are joined. */
export function announceInTurn(text: string): void {
  region ??= createHiddenRegion();
  region.textContent = ''; // otherwise the same text wouldn't be read twice
  waiting.push(text);
  clearTimeout(pending);
  pending = setTimeout(() => {
    region?.replaceChildren(waiting.join('. '));
    waiting = [];
    pending = setTimeout(() => region?.replaceChildren(), TEXT_STAYS);
  }, TEXT_DELAY);
}

/** A region that is read aloud but can't be found by searching the page. */
function createHiddenRegion(): HTMLElement {
  const host = document.createElement('div');
  const element = document.createElement('div');
  element.setAttribute('role', 'status');
  element.style.cssText = 'position:fixed;width:1px;height:1px;overflow:hidden;clip-path:inset(50%);white-space:nowrap';
  host.attachShadow({ mode: 'closed' }).append(element);
  document.body.append(host);
  return element;
}
