/** Whether the text has the form of an IBAN. Its check digits are the bank's business. */
export const isValidIBANNumberBasicCheck = (text: string): boolean => /^[A-Za-z]{2}\d{2}[A-Za-z\d]{1,30}$/.test(text);
