/**
 * Builds an address: urlPath`${base}/users/${userId}/trips`. All values except the base are percent-encoded, so that
 * none can change where the address leads.
 */
export function urlPath(texts: TemplateStringsArray, base: string, ...values: (string | number | boolean)[]): string {
  const [start = '', afterBase = '', ...rest] = texts;
  return rest.reduce(
    (url, text, index) => url + encodePathValue(String(values[index])) + text,
    start + base + afterBase,
  );
}

function encodePathValue(value: string): string {
  // "." and ".." mean "this folder" and "the folder above" even when percent-encoded.
  if (value === '.' || value === '..') throw new Error('This value can not be a part of an address');
  return encodeURIComponent(value);
}
