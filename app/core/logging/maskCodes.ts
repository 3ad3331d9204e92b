/** Removes gift-card and pickup codes, which anybody could use, and the traveller's position and destination. */
export function maskCodes(url: string): string {
  return url
    .replace(/(\/gift-card\/|\/pickupcode\/(?!claim\b)|\bhjem\/)[^/?#]+/g, '$1***')
    .replace(/([?&](?:query|position|latitude|longitude|from|to)=)[^&#]*/g, '$1***');
}

/** An order's id is also its tickets' pickup code, so only its beginning is logged, enough to find it by. */
export const maskOrderIds = (text: string): string => text.replace(/\b([A-Z\d]{3})-[A-Z\d]{3}-[A-Z\d]{3}\b/g, '$1-***');
