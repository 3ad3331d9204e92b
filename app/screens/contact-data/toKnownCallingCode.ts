import { findCallingCode } from '../user-account/profile/country-picker/countries';

const NORWAY = '47';

/** Without the plus sign. Unknown codes become Norwegian. Parts of a country can have a longer code. */
export const toKnownCallingCode = (callingCode: string | undefined): string | undefined =>
  callingCode && (findCallingCode(callingCode) ? callingCode : NORWAY);
