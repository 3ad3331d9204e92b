import { useSyncExternalStore } from 'react';
import { AccessibilityInfo } from 'react-native';

let isReduced = false;
let isFollowed = false;
const listeners = new Set<() => void>();

function set(wish: boolean): void {
  isReduced = wish;
  for (const tell of listeners) tell();
}

const follow = (tell: () => void) => {
  listeners.add(tell);
  if (!isFollowed) {
    isFollowed = true;
    AccessibilityInfo.addEventListener('reduceMotionChanged', set);
    AccessibilityInfo.isReduceMotionEnabled().then(set, () => {}); // if this fails, animations stay on
  }
  return () => void listeners.delete(tell);
};

/** Whether the traveller has turned off endless animations. */
export const useIsMotionReduced = (): boolean => useSyncExternalStore(follow, () => isReduced);
