/** Milliseconds. What takes longer is taken to hang: whoever waits for it must go on. */
const PATIENCE = 5000;

/** What a part of the phone answers: its storage, its keychain or the host. Rejects when it doesn't. */
export function unlessHanging<Value>(answer: Promise<Value>, failure: string, patience = PATIENCE): Promise<Value> {
  return new Promise((resolve, reject) => {
    const timer = setTimeout(() => reject(new Error(failure)), patience);
    answer.then(resolve, reject).finally(() => clearTimeout(timer));
  });
}
