import { useEffect, useRef } from 'react';

/** Runs an action after a while, as it is then; never when its screen has gone. */
export function useLater(action: () => void): (milliseconds: number) => void {
  const latest = useRef(action);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => {
    latest.current = action;
  });
  useEffect(() => () => clearTimeout(timer.current), []);
  return (milliseconds) => {
    clearTimeout(timer.current);
    timer.current = setTimeout(() => latest.current(), milliseconds);
  };
}
