let passedOnTo: Element | null = null;

/** The focus is where it is because what had it went: nobody chose to be there. */
export const notePassedOnFocus = () => {
  passedOnTo = document.activeElement;
};

/** Tells later whether the traveller has gone on to something else since now, and not to what has left the screen. */
export function watchFocus(): () => boolean {
  const before = document.activeElement;
  return () => {
    const { activeElement: now, body } = document;
    return ![before, body, passedOnTo].includes(now) && !now?.closest('[aria-hidden=true], [inert]');
  };
}
