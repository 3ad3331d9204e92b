import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';

interface Modal {
  isOpen: boolean;
  onOpen: () => void;
  onClose: () => void;
}

/** Closes the modal while another screen is open on top, and reopens it afterwards. */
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
  useEffect(() => makeRoom(), [isFocused]);
}
