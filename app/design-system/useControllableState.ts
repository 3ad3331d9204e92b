import { useState } from 'react';

interface ControllableState<Value> {
  /** Given: the owner holds the value, and a change is only reported to it. */
  value?: Value | undefined;
  onChange?: ((value: Value) => void) | undefined;
  defaultValue: Value;
}

/** A value that its owner may hold; otherwise the component holds it itself. */
export function useControllableState<Value extends boolean | number | string>({
  value,
  onChange,
  defaultValue,
}: ControllableState<Value>) {
  const [ownValue, setOwnValue] = useState(defaultValue);
  const currentValue = value ?? ownValue;

  const setValue = (next: Value | ((current: Value) => Value)) => {
    const newValue = typeof next === 'function' ? next(currentValue) : next;
    if (value === undefined) setOwnValue(newValue);
    onChange?.(newValue);
  };
  return [currentValue, setValue] as const;
}
