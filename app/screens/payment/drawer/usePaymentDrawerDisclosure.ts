import { useCallback, useState } from 'react';

/**
 * Whether a payment drawer is shown, and whether it exists at all. It outlives its closing animation; the next opening
 * begins anew.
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
