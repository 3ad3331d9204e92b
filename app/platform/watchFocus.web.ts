/** Tells later whether the keyboard's focus has gone to something else since now, and not to what has left the screen. */
export function watchFocus(): () => boolean {
  const before = document.activeElement;
  return () => {
    const { activeElement: now, body } = document;
    return now !== before && now !== body && !now?.closest('[aria-hidden=true], [inert]');
  };
}
