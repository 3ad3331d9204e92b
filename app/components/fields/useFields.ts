import { useRef } from 'react';
import type { TextInputInstance } from 'react-native';

/** Focuses the field that has to be corrected, which may be far above the pressed button. */
export function useFields<Name extends string>() {
  const fields = useRef<{ [field in Name]?: TextInputInstance | null }>({});
  return {
    getRef: (name: Name) => (field: TextInputInstance | null) => {
      fields.current[name] = field;
    },
    focus: (name: Name) => fields.current[name]?.focus(),
  };
}
