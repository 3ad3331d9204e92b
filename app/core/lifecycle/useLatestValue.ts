import { type RefObject, useLayoutEffect, useRef } from 'react';

/**
 * Holds a value of the last render, for callbacks that live longer than the render that made them. Effects use React's
 * `useEffectEvent` instead.
 */
export function useLatestValue<Value>(value: Value): Readonly<RefObject<Value>> {
  const latest = useRef(value);
  useLayoutEffect(() => {
    latest.current = value;
  });
  return latest;
}
