/** Milliseconds before the second try. */
const PAUSE = 500;

/** For what must go through on a train, where the network may be gone for some seconds: these tries take seven and a half. */
export const RETRIES_ON_A_TRAIN = 4;

/** For what does no harm when it is asked twice. After a failure that may pass, the next try comes after twice the wait. */
export async function askAgain<Answer>(
  ask: () => Promise<Answer>,
  mayPass: (error: unknown) => boolean,
  retries = 1,
  pause = PAUSE,
): Promise<Answer> {
  try {
    return await ask();
  } catch (error) {
    if (retries <= 0 || !mayPass(error)) throw error;
  }
  await new Promise<void>((resolve) => {
    setTimeout(resolve, pause);
  });
  return askAgain(ask, mayPass, retries - 1, pause * 2);
}
