import { useEffect, useState } from 'react';

/** Resolves with a truthy value on success. */
type Send = () => Promise<unknown>;

const QUIET = 1000;

function createPendingChange() {
  let waiting: { send: Send; timer: ReturnType<typeof setTimeout> } | undefined;
  let running: Promise<boolean> | undefined;

  const drop = () => {
    clearTimeout(waiting?.timer);
    waiting = undefined;
  };
  /** Sends the waiting change. Resolves with false if it fails, or one that is already being sent. */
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
  /** Replaces the change that is waiting. */
  const change = (send: Send) => {
    drop();
    waiting = { send, timer: setTimeout(settle, QUIET) };
  };
  return {
    change,
    /** Call this while the traveller still presses. */
    wait: () => waiting && change(waiting.send),
    /** Call this when the traveller undoes the change. */
    drop,
    settle,
  };
}

export type PendingChange = ReturnType<typeof createPendingChange>;

/** Debounces a change until the traveller stops pressing, or sends it at once when the step closes. */
export function usePendingChange(): PendingChange {
  const [pendingChange] = useState(createPendingChange);
  useEffect(() => () => void pendingChange.settle(), [pendingChange]);
  return pendingChange;
}
