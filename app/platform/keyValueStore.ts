import AsyncStorage from '@react-native-async-storage/async-storage';
import { unlessHanging } from './unlessHanging';

const answerInTime = <Value>(answer: Promise<Value>) => unlessHanging(answer, 'The storage does not answer');

/** The phone's lasting store of texts (the local storage in a browser). A read that fails says nothing of what is there. */
export const keyValueStore = {
  getItem: (key: string): Promise<string | null> => answerInTime(AsyncStorage.getItem(key)),
  setItem: (key: string, value: string): Promise<void> => answerInTime(AsyncStorage.setItem(key, value)),
  removeItem: (key: string): Promise<void> => answerInTime(AsyncStorage.removeItem(key)),
};
