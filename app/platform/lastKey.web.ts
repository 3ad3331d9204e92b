let lastKey = '';

const remember = (event: Event) => {
  lastKey = event instanceof KeyboardEvent ? event.key : '';
};

/** Called at start-up, so that the first key counts. */
export function followKeys(): void {
  for (const type of ['keydown', 'pointerdown']) document.addEventListener(type, remember, true);
}

/** The last key pressed; empty if a mouse or finger was used since. */
export const getLastKey = () => lastKey;
