import { invalidEntryTexts } from './invalidEntryTexts';

const NORWAY = '47';

/** The error text for an invalid phone number. The right length is only known for Norwegian numbers. */
export const getNumberError = (callingCode: string | undefined): string =>
  invalidEntryTexts(callingCode === NORWAY ? 'norwegian_number' : 'foreign_number');
