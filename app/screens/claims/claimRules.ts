/** Limits that the app tells travellers. The backend enforces its own. */
export const claimRules = { mostPhotos: 20, megabytesOfPhoto: 10 };
