import { useState } from 'react';

/** The traveller's own copy of a value; it begins anew whenever the value changes, and when it is told to. */
export function useInternalState<Value>(value: Value) {
  const [state, setState] = useState({ source: value, copy: value });
  if (state.source !== value) setState({ source: value, copy: value });
  return [
    state.source === value ? state.copy : value,
    (copy: Value) => setState({ source: value, copy }),
    () => setState({ source: value, copy: value }),
  ] as const;
}
