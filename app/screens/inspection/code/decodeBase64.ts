/**
 * One character a byte: read as UTF-8, the bytes above 127 would make another code than the operator's. What is no
 * base64 gives nothing.
 */
export function decodeBase64(text: string): string {
  try {
    return atob(text);
  } catch {
    return '';
  }
}
