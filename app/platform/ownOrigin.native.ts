/** Where a development build on a phone or emulator finds the local backend. */
export const ownOrigin = 'http://localhost:4000';
