import { useState } from 'react';

interface ControllableState<Value> {
  /** If given, the owner holds the value and changes are only reported. */
  value?: Value | undefined;
  onChange?: ((value: Value) => void) | undefined;
  defaultValue: Value;
}

/** State that is held by the owner or, without `value`, by the component itself. */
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
