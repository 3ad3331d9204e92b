export const NORWEGIAN_COUNTRY_CODE = '47';

/** Formats Norwegian numbers in pairs of digits; other numbers stay unchanged. */
export const formatPhoneNumber = (number: string): string =>
  /^\d{8}$/.test(number) ? (number.match(/../g) ?? []).join(' ') : number;

/** Whether it is a Norwegian mobile number, with or without country code. */
export const validatePhoneNumber = (number: string): boolean => /^(0047|\+47|47)?[49]\d{7}$/.test(number);
