/**
 * Whoever knows a gift-card or pickup code can use it, so addresses are logged without them. An order's id is the pickup
 * code of its tickets: its beginning is enough to find it by.
 */
export function maskCodes(url: string): string {
  return url
    .replace(/(\/gift-card\/|\/pickupcode\/(?!claim\b)|\bhjem\/)[^/?#]+/g, '$1***')
    .replace(/\/([a-z\d]{3})-[a-z\d]{3}-[a-z\d]{3}(?![^/?#])/gi, '/$1-***');
}
