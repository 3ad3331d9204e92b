import { createContext, type Ref, useContext, useEffect, useImperativeHandle, useRef } from 'react';
import type { TextInputInstance } from 'react-native';

/** Whether the dialog around is still on its way. For a field that takes the focus before, Android shows no keyboard. */
export const IsDialogComing = createContext(false);

/** Of a field that takes the focus by itself: at once or, in a dialog, when that has come. */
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
