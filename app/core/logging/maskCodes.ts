/** Whoever knows a gift-card or pickup code can use it, so addresses are logged without them. */
export function maskCodes(url: string): string {
  return url.replace(/(\/gift-card\/|\/pickupcode\/(?!claim\b)|\bhjem\/)[^/?#]+/g, '$1***');
}
