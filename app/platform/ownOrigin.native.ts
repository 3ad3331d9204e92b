/** Where a development build on a phone or emulator finds the local backend. */
export const ownOrigin = process.env.EXPO_PUBLIC_LOCAL_BACKEND ?? 'http://localhost:4000';
