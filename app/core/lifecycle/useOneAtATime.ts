import { useRef, useState } from 'react';

/** For what a press begins: a second press, which can come before the button shows that it is busy, begins nothing. */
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
