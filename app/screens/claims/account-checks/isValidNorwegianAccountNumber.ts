const WEIGHTS = [5, 4, 3, 2, 7, 6, 5, 4, 3, 2];

/** Whether the text has eleven digits with a correct check digit (MOD11). */
export function isValidNorwegianAccountNumber(text: string): boolean {
  if (!/^\d{11}$/.test(text)) return false;
  const sum = WEIGHTS.reduce((total, weight, index) => total + weight * Number(text[index]), 0);
  const checkDigit = (11 - (sum % 11)) % 11; // 10 means that no digit fits
  return checkDigit === Number(text[10]);
}
