import { useCallback, useState } from 'react';

/**
 * Whether a payment drawer is open, and whether it is mounted. It stays mounted until its closing animation ends, so
 * each opening starts afresh.
 */
export function usePaymentDrawerDisclosure() {
  const [isOpenPaymentDrawer, setIsOpen] = useState(false);
  const [shouldMountPaymentDrawer, setShouldMount] = useState(false);
  return {
    isOpenPaymentDrawer,
    shouldMountPaymentDrawer,
    onOpenPaymentDrawer: useCallback(() => {
      setShouldMount(true);
      setIsOpen(true);
    }, []),
    onClosePaymentDrawer: useCallback(() => setIsOpen(false), []),
    /** For the drawer's `onModalHide`. */
    onHidePaymentDrawer: useCallback(() => setShouldMount(false), []),
  };
}
