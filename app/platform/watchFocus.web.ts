let passedOnTo: Element | null = null;

/** Call it when the focus has moved because the focused element disappeared, not because of the traveller. */
export const notePassedOnFocus = () => {
  passedOnTo = document.activeElement;
};

/** Returns a function that tells whether the traveller has since moved the focus to something still on screen. */
export function watchFocus(): () => boolean {
  const before = document.activeElement;
  return () => {
    const { activeElement: now, body } = document;
    return ![before, body, passedOnTo].includes(now) && !now?.closest('[aria-hidden=true], [inert]');
  };
}
