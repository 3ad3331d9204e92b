/** Checks only the format of an IBAN, not its check digits. */
export const isValidIBANNumberBasicCheck = (text: string): boolean => /^[A-Za-z]{2}\d{2}[A-Za-z\d]{1,30}$/.test(text);
