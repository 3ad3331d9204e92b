import { useState } from 'react';

/** An editable copy of a value. It resets when the value changes, or through the third function. */
export function useInternalState<Value>(value: Value) {
  const [state, setState] = useState({ source: value, copy: value });
  if (state.source !== value) setState({ source: value, copy: value });
  return [
    state.source === value ? state.copy : value,
    (copy: Value) => setState({ source: value, copy }),
    () => setState({ source: value, copy: value }),
  ] as const;
}
