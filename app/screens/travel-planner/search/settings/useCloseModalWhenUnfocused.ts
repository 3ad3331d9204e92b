import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';

interface Modal {
  isOpen: boolean;
  onOpen: () => void;
  onClose: () => void;
}

/** Makes room for a screen that opens on top, and is back when that screen closes. */
export function useCloseModalWhenUnfocused({ isOpen, onOpen, onClose }: Modal): void {
  const isFocused = useIsFocused();
  const shouldReopen = useRef(false);
  const makeRoom = useEffectEvent(() => {
    if (!isFocused && isOpen) {
      shouldReopen.current = true;
      onClose();
    } else if (isFocused && shouldReopen.current) {
      shouldReopen.current = false;
      onOpen();
    }
  });
  // Only a change of the focus counts.
  useEffect(() => makeRoom(), [isFocused]);
}
