import { useEffect } from 'react';
import { announce } from '../platform/screenReader';

/** Milliseconds without changes before the result is read aloud. Longer than a pause between two typed letters. */
const PAUSE = 700;

/** Makes the screen reader say the result of a search or load, once it has stopped changing. */
export function useSpokenResult(words: string | undefined): void {
  useEffect(() => {
    if (!words) return;
    const timer = setTimeout(() => announce(words), PAUSE);
    return () => clearTimeout(timer);
  }, [words]);
}
