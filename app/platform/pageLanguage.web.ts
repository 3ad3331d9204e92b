/** Tells the browser, and the screen reader with it, what language the page is in. */
export function setPageLanguage(language: string): void {
  document.documentElement.lang = language;
}

/** The page's own. */
export const getVoice = () => ({});
