/** Tells later whether the keyboard's focus has gone to something else since now. */
export function watchFocus(): () => boolean {
  const before = document.activeElement;
  return () => document.activeElement !== before && document.activeElement !== document.body;
}
