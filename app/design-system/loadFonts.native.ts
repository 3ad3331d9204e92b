/** Nothing to load: the host contains the fonts listed in app.json. */
export function loadFonts(): void {}
