/** Milliseconds within which a phone normally reads its own storage. */
const TIME_TO_READ = 2000;

/**
 * Resolves to the promise's value, or undefined after the given milliseconds. Rejections in time are passed on. The
 * promise itself keeps running; to abort a request, use its `patience` instead.
 */
export async function waitAtMost<Value>(
  promise: Promise<Value>,
  milliseconds = TIME_TO_READ,
): Promise<Value | undefined> {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const lateness = new Promise<undefined>((resolve) => {
    timer = setTimeout(() => resolve(undefined), milliseconds);
  });
  try {
    return await Promise.race([promise, lateness]);
  } finally {
    clearTimeout(timer);
  }
}

/** Like `waitAtMost`, but rejects when the time is up, for promises that may resolve to undefined. */
export async function withTimeout<Value>(
  promise: Promise<Value>,
  milliseconds: number,
  message: string,
): Promise<Value> {
  const answer = await waitAtMost(
    promise.then((value) => ({ value })),
    milliseconds,
  );
  if (!answer) throw new Error(message);
  return answer.value;
}
