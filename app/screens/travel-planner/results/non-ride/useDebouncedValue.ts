import { useEffect, useState } from 'react';

const SETTLES_AFTER = 300;

/** Returns the value once it has stopped changing for a moment, which avoids flicker. */
export function useDebouncedValue<Value>(value: Value): Value {
  const [settled, setSettled] = useState(value);
  useEffect(() => {
    const timer = setTimeout(() => setSettled(value), SETTLES_AFTER);
    return () => clearTimeout(timer);
  }, [value]);
  return settled;
}
