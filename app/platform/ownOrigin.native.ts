/** Address of the local backend for development builds on phones and emulators. */
export const ownOrigin = process.env.EXPO_PUBLIC_LOCAL_BACKEND ?? 'http://localhost:4000';
