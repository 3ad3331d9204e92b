import { type RefObject, useLayoutEffect, useRef } from 'react';

/** The value of the latest render, for code that runs after a wait. */
export function useLatestValue<Value>(value: Value): Readonly<RefObject<Value>> {
  const latest = useRef(value);
  useLayoutEffect(() => {
    latest.current = value; // not while rendering: React may discard or repeat a render
  });
  return latest;
}
