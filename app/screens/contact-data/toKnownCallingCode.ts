import { findCallingCode } from '../user-account/profile/country-picker/countries';

const NORWAY = '47';

/** Without a plus sign. One that no country has counts as Norwegian; parts of a country can have a longer one. */
export const toKnownCallingCode = (callingCode: string | undefined): string | undefined =>
  callingCode && (findCallingCode(callingCode) ? callingCode : NORWAY);
