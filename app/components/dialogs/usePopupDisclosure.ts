import { useCallback, useState } from 'react';

/** A popup that stays mounted while it fades away. */
export function usePopupDisclosure() {
  const [isOpenPopup, setIsOpenPopup] = useState(false);
  const [shouldMountPopup, setShouldMountPopup] = useState(false);
  const onOpenPopup = useCallback(() => {
    setIsOpenPopup(true);
    setShouldMountPopup(true);
  }, []);
  const onClosePopup = useCallback(() => setIsOpenPopup(false), []);
  const onHidePopup = useCallback(() => setShouldMountPopup(false), []);
  return { isOpenPopup, shouldMountPopup, onOpenPopup, onClosePopup, onHidePopup };
}
