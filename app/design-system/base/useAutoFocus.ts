import { createContext, type Ref, useContext, useEffect, useImperativeHandle, useRef } from 'react';
import type { TextInputInstance } from 'react-native';

/** Whether the surrounding dialog is still opening. Android shows no keyboard for a field focused before that. */
export const IsDialogComing = createContext(false);

/** Props for a field that focuses itself: at once or, in a dialog, once that has opened. */
export function useAutoFocus(isWanted: boolean, ref: Ref<TextInputInstance> | undefined) {
  const field = useRef<TextInputInstance>(null);
  useImperativeHandle(ref, () => field.current as TextInputInstance, []);
  const isTooEarly = useContext(IsDialogComing) && isWanted;
  const wasTooEarly = useRef(isTooEarly);
  useEffect(() => {
    if (wasTooEarly.current && !isTooEarly) field.current?.focus();
    wasTooEarly.current = isTooEarly;
  }, [isTooEarly]);
  return { ref: field, autoFocus: isWanted && !isTooEarly };
}
