import AsyncStorage from '@react-native-async-storage/async-storage';
import { unlessHanging } from './unlessHanging';

const answerInTime = <Value>(answer: Promise<Value>) => unlessHanging(answer, 'The storage does not answer');

/** Persistent storage for texts (local storage in a browser). A failed read doesn't mean that nothing is stored. */
export const keyValueStore = {
  getItem: (key: string): Promise<string | null> => answerInTime(AsyncStorage.getItem(key)),
  setItem: (key: string, value: string): Promise<void> => answerInTime(AsyncStorage.setItem(key, value)),
  removeItem: (key: string): Promise<void> => answerInTime(AsyncStorage.removeItem(key)),
};
