/** What travellers are told of the photos of a claim. The backend has the last word. */
export const claimRules = { mostPhotos: 20, megabytesOfPhoto: 10 };
