let lastKey = '';

const remember = (event: Event) => {
  lastKey = event instanceof KeyboardEvent ? event.key : '';
};

/** From the start on, since the first press counts, too. */
export function followKeys(): void {
  for (const type of ['keydown', 'pointerdown']) document.addEventListener(type, remember, true);
}

/** The last key, unless a mouse or a finger came after it. */
export const getLastKey = () => lastKey;
