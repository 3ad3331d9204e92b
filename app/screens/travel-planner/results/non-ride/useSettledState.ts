import { useEffect, useState } from 'react';

const SETTLES_AFTER = 300;

/** Follows a value once that has kept still for a moment, so that what it draws doesn't flicker. */
export function useSettledState<Value>(value: Value): Value {
  const [settled, setSettled] = useState(value);
  useEffect(() => {
    const timer = setTimeout(() => setSettled(value), SETTLES_AFTER);
    return () => clearTimeout(timer);
  }, [value]);
  return settled;
}
