export const validateEmail = (text: string) => /^[A-Za-z0-9._%+-]+@[A-Za-z0-9.-]+\.[A-Za-z]{2,}$/.test(text);
export const validatePassword = (text: string) => text.trim() !== '';
export const validateText = (text: string) => text !== '';
/** Only checks the length; the backend checks the rest. */
export const validateMobileNumber = (text: string) => text.length === 8;

// Empty is valid, since the postal code is optional.
export const validateNorwegianZIPCode = (text: string) => /^(\d{4})?$/.test(text);
export const validateSwedishZipCode = (text: string) => /^(\d{5})?$/.test(text);

export const phoneNumberIsValid = (phoneNumber?: { countryCode?: string; nationalNumber?: string }) =>
  Boolean(phoneNumber?.countryCode) && /^\d{5,}$/.test(phoneNumber?.nationalNumber ?? '');
