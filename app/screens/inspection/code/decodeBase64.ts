/**
 * Decodes to one character per byte. Decoding as UTF-8 would change bytes above 127, and with them the code. Returns an
 * empty string for invalid input.
 */
export function decodeBase64(text: string): string {
  try {
    return atob(text);
  } catch {
    return '';
  }
}
