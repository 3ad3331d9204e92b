/** Milliseconds before the second try. */
const PAUSE = 500;

/** For requests that must succeed on a train, where the network may be gone for seconds: 4 retries take 7.5 seconds. */
export const RETRIES_ON_A_TRAIN = 4;

/** Retries a request that may safely be repeated. The pause doubles after each try. */
export async function withRetries<Answer>(
  ask: () => Promise<Answer>,
  isTemporary: (error: unknown) => boolean,
  retries = 1,
  pause = PAUSE,
): Promise<Answer> {
  try {
    return await ask();
  } catch (error) {
    if (retries <= 0 || !isTemporary(error)) throw error;
  }
  await new Promise<void>((resolve) => {
    setTimeout(resolve, pause);
  });
  return withRetries(ask, isTemporary, retries - 1, pause * 2);
}
