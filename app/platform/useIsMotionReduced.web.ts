import { useSyncExternalStore } from 'react';

const wish = window.matchMedia('(prefers-reduced-motion: reduce)');

// What the browser moves by itself runs once and rests.
const rest = document.createElement('style');
rest.textContent = `@media ${wish.media} { * { animation-iteration-count: 1 !important } }`;
document.head.append(rest);

const follow = (tell: () => void) => {
  wish.addEventListener('change', tell);
  return () => wish.removeEventListener('change', tell);
};

/** Whether the traveller wants nothing to move without end. */
export const useIsMotionReduced = (): boolean => useSyncExternalStore(follow, () => wish.matches);
