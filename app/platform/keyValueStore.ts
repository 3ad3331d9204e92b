import AsyncStorage from '@react-native-async-storage/async-storage';

/** Milliseconds. A store that takes longer is taken to hang: whoever waits for it must go on. */
const PATIENCE = 5000;

function answerInTime<Value>(answer: Promise<Value>): Promise<Value> {
  return new Promise((resolve, reject) => {
    const timer = setTimeout(() => reject(new Error('The storage does not answer')), PATIENCE);
    answer.then(resolve, reject).finally(() => clearTimeout(timer));
  });
}

/** The phone's lasting store of texts (the local storage in a browser). A read that fails says nothing of what is there. */
export const keyValueStore = {
  getItem: (key: string): Promise<string | null> => answerInTime(AsyncStorage.getItem(key)),
  setItem: (key: string, value: string): Promise<void> => answerInTime(AsyncStorage.setItem(key, value)),
  removeItem: (key: string): Promise<void> => answerInTime(AsyncStorage.removeItem(key)),
};
