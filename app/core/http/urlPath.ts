/**
 * Fills values into an address: urlPath`${base}/users/${userId}/trips`. The first value is the base; every other one is
 * percent-encoded, so that none can lead to another address.
 */
export function urlPath(texts: TemplateStringsArray, base: string, ...values: (string | number | boolean)[]): string {
  const [start = '', afterBase = '', ...rest] = texts;
  return rest.reduce(
    (url, text, index) => url + encodePathValue(String(values[index])) + text,
    start + base + afterBase,
  );
}

function encodePathValue(value: string): string {
  // Even percent-encoded, dots alone mean "this folder" and "the folder above".
  if (value === '.' || value === '..') throw new Error('This value can not be a part of an address');
  return encodeURIComponent(value);
}
