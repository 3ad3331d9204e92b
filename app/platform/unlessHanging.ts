/** Milliseconds after which an answer is no longer expected. */
const PATIENCE = 5000;

/** Passes on an answer of the phone's storage, its keychain or the host. Rejects if it takes too long. */
export function unlessHanging<Value>(answer: Promise<Value>, failure: string, patience = PATIENCE): Promise<Value> {
  return new Promise((resolve, reject) => {
    const timer = setTimeout(() => reject(new Error(failure)), patience);
    answer.then(resolve, reject).finally(() => clearTimeout(timer));
  });
}
