import { useRef, useState } from 'react';

/** Ignores a second press while the first one's action is running: it can come before the button is disabled. */
export function useOneAtATime() {
  const isRunning = useRef(false);
  const [isBusy, setIsBusy] = useState(false);
  const set = (isNow: boolean) => {
    isRunning.current = isNow;
    setIsBusy(isNow);
  };
  const run = async (work: () => Promise<unknown>): Promise<void> => {
    if (isRunning.current) return;
    set(true);
    await work().finally(() => set(false));
  };
  return { isBusy, run };
}
