import AsyncStorage from '@react-native-async-storage/async-storage';

/** The phone's lasting store of texts (the local storage in a browser). */
export const keyValueStore: {
  getItem(key: string): Promise<string | null>;
  setItem(key: string, value: string): Promise<void>;
  removeItem(key: string): Promise<void>;
} = AsyncStorage;
