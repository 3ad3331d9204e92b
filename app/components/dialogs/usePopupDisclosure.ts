import { useCallback, useState } from 'react';

/** The state of a popup that stays mounted while it fades out. */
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
