import { type RefObject, useInsertionEffect, useRef } from 'react';

/**
 * The value of the latest render, for callbacks that run long after the render that created them. In an effect, use
 * React's `useEffectEvent` instead.
 */
export function useLatestValue<Value>(value: Value): Readonly<RefObject<Value>> {
  const latest = useRef(value);
  // Runs before all other effects, so that those already find the new value.
  useInsertionEffect(() => {
    latest.current = value;
  });
  return latest;
}
