/**
 * Lets pending promises, storage, faked requests and renders finish. Counts ticks instead of time, so that it also
 * works on a busy machine.
 */
export async function settle(): Promise<void> {
  for (let turn = 0; turn < 20; turn += 1) await new Promise((resolve) => setTimeout(resolve, 0));
}
