export const NORWEGIAN_COUNTRY_CODE = '47';

/** Norwegian numbers in pairs; others as they came. */
export const formatPhoneNumber = (number: string): string =>
  /^\d{8}$/.test(number) ? (number.match(/../g) ?? []).join(' ') : number;

/** Whether it is a Norwegian mobile number, with or without the country's prefix. */
export const validatePhoneNumber = (number: string): boolean => /^(0047|\+47|47)?[49]\d{7}$/.test(number);
