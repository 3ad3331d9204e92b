/** A phone's screen reader goes by the language of the app's texts. */
export function setPageLanguage(_language: string): void {}
