import { getRandomValues } from 'expo-crypto';

// The script engine of phones has no source of secure random values of its own.
Object.assign(globalThis, { crypto: { getRandomValues } });
