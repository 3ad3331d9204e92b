/** Splits long numbers into groups, as in "987 654 321". Texts with a hyphen are left as they are. */
export function splitStringByN(text: string | null | undefined, n: number): string {
  if (!text) return '';
  const pieces = text.match(new RegExp(`.{1,${n}}`, 'g'));
  return pieces && !text.includes('-') ? pieces.join(' ') : text;
}
