import { useRef } from 'react';
import type { TextInputInstance } from 'react-native';

/** Leads to the field that has to be corrected: it may stand far above the button that was pressed. */
export function useFields<Name extends string>() {
  const fields = useRef<{ [field in Name]?: TextInputInstance | null }>({});
  return {
    getRef: (name: Name) => (field: TextInputInstance | null) => {
      fields.current[name] = field;
    },
    focus: (name: Name) => fields.current[name]?.focus(),
  };
}
