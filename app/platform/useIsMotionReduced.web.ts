import { useSyncExternalStore } from 'react';

const wish = window.matchMedia('(prefers-reduced-motion: reduce)');

// Runs CSS animations only once.
const rest = document.createElement('style');
rest.textContent = `@media ${wish.media} { * { animation-iteration-count: 1 !important } }`;
document.head.append(rest);

const follow = (tell: () => void) => {
  wish.addEventListener('change', tell);
  return () => wish.removeEventListener('change', tell);
};

/** Whether the traveller has turned off endless animations. */
export const useIsMotionReduced = (): boolean => useSyncExternalStore(follow, () => wish.matches);
