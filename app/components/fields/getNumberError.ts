import { invalidEntryTexts } from './invalidEntryTexts';

const NORWAY = '47';

/** What is wrong with a phone number that won't do. Only of Norwegian ones is known how long they are. */
export const getNumberError = (callingCode: string | undefined): string =>
  invalidEntryTexts(callingCode === NORWAY ? 'norwegian_number' : 'foreign_number');
