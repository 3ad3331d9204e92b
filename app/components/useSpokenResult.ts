import { useEffect } from 'react';
import { announce } from '../platform/screenReader';

/** As long as a traveller pauses between two letters, in milliseconds. */
const PAUSE = 700;

/** Says what a search or a load has brought, once it stays the same for a moment. */
export function useSpokenResult(words: string | undefined): void {
  useEffect(() => {
    if (!words) return;
    const timer = setTimeout(() => announce(words), PAUSE);
    return () => clearTimeout(timer);
  }, [words]);
}
