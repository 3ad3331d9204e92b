/** Tells browser and screen reader the page's language. */
export function setPageLanguage(language: string): void {
  document.documentElement.lang = language;
}

/** Empty: texts are read in the page's language. */
export const getSpeechLanguageProps = () => ({});
