/**
 * Lets everything go on that waits only for its turn: storage, the faked network, drawing. It counts turns, not time: a
 * busy machine needs as many of them.
 */
export async function settle(): Promise<void> {
  for (let turn = 0; turn < 20; turn += 1) await new Promise((resolve) => setTimeout(resolve, 0));
}
