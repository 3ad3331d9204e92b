export const validateEmail = (text: string) => /^[A-Za-z0-9._%+-]+@[A-Za-z0-9.-]+\.[A-Za-z]{2,}$/.test(text);
export const validatePassword = (text: string) => text.trim() !== '';
export const validateText = (text: string) => text !== '';
/** Whatever the characters: the backend knows better. */
export const validateMobileNumber = (text: string) => text.length === 8;

// Forms may leave the postal code out.
export const validateNorwegianZIPCode = (text: string) => /^(\d{4})?$/.test(text);
export const validateSwedishZipCode = (text: string) => /^(\d{5})?$/.test(text);

export const phoneNumberIsValid = (phoneNumber?: { countryCode?: string; nationalNumber?: string }) =>
  Boolean(phoneNumber?.countryCode) && /^\d{5,}$/.test(phoneNumber?.nationalNumber ?? '');
