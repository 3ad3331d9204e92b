/** Milliseconds before it is asked again. */
const PAUSE = 500;
/** Milliseconds after which a failure is no mishap any more: the next try would only take as long. */
const TOO_LONG = 10_000;

/** For what much depends on, and may be asked again: a first try that only got lost doesn't count. */
export async function askTwice<Value>(ask: () => Promise<Value>, isLost: (error: unknown) => boolean): Promise<Value> {
  const begun = Date.now();
  try {
    return await ask();
  } catch (error) {
    if (!isLost(error) || Date.now() - begun > TOO_LONG) throw error;
  }
  await new Promise<void>((resolve) => {
    setTimeout(resolve, PAUSE);
  });
  return ask();
}
