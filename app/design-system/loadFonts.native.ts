/** The phone's host holds the fonts: app.json names them. */
export function loadFonts(): void {}
