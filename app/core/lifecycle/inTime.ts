/** Milliseconds in which a phone has told what it had written down, if it can. */
const TIME_TO_READ = 2000;

/**
 * What a promise gives, or nothing once the milliseconds are over. A failure that comes in time stays one. It is for what goes on when
 * nobody waits for it any more; a request whose late answer would help nobody has a `patience` of its own.
 */
export async function inTime<Value>(promise: Promise<Value>, milliseconds = TIME_TO_READ): Promise<Value | undefined> {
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

/** The same for what may give nothing in time: here being late is a failure. */
export async function inTimeOrFail<Value>(
  promise: Promise<Value>,
  milliseconds: number,
  message: string,
): Promise<Value> {
  const answer = await inTime(
    promise.then((value) => ({ value })),
    milliseconds,
  );
  if (!answer) throw new Error(message);
  return answer.value;
}
