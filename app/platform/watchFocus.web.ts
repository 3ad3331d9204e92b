import { isLedFocus } from './setAccessibilityFocus';

/** Tells later whether the traveller has gone on to something else since now, and not to what has left the screen. */
export function watchFocus(): () => boolean {
  const before = document.activeElement;
  return () => {
    const { activeElement: now, body } = document;
    return now !== before && now !== body && !isLedFocus() && !now?.closest('[aria-hidden=true], [inert]');
  };
}
