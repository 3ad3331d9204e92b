import { useEffect, useState } from 'react';

/** Resolves with something when it worked. */
type Send = () => Promise<unknown>;

const QUIET = 1000;

function createPendingChange() {
  let waiting: { send: Send; timer: ReturnType<typeof setTimeout> } | undefined;
  let running: Promise<boolean> | undefined;

  const drop = () => {
    clearTimeout(waiting?.timer);
    waiting = undefined;
  };
  /** Sends what still waits. Resolves with false when that, or what is on its way, fails. */
  const settle = async (): Promise<boolean> => {
    const send = waiting?.send;
    drop();
    if (!send) return running ?? true;
    const sent = send().then(Boolean, () => false);
    running = sent;
    const isSaved = await sent;
    if (running === sent) running = undefined;
    return isSaved;
  };
  /** Takes the place of the change that waits. */
  const change = (send: Send) => {
    drop();
    waiting = { send, timer: setTimeout(settle, QUIET) };
  };
  return {
    change,
    /** The traveller still presses. */
    wait: () => waiting && change(waiting.send),
    /** The traveller has taken it back. */
    drop,
    settle,
  };
}

export type PendingChange = ReturnType<typeof createPendingChange>;

/** A change that waits until the traveller has stopped pressing, and no longer than the step is on the screen. */
export function usePendingChange(): PendingChange {
  const [pendingChange] = useState(createPendingChange);
  useEffect(() => () => void pendingChange.settle(), [pendingChange]);
  return pendingChange;
}
