import { getRandomValues } from 'expo-crypto';

// The phones' script engine has no secure random numbers of its own.
Object.assign(globalThis, { crypto: { getRandomValues } });
