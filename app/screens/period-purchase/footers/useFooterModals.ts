import { useState } from 'react';

/** The two drawers of a purchase's footer, of which one at most is open. */
export function useFooterModals() {
  const [openModal, setOpenModal] = useState<'passengerSelector' | 'priceDetails'>();
  return {
    isPassengerSelectorOpen: openModal === 'passengerSelector',
    isPriceDetailsOpen: openModal === 'priceDetails',
    onPassengerSelectorOpen: () => setOpenModal('passengerSelector'),
    onPriceDetailsOpen: () => setOpenModal('priceDetails'),
    onClose: () => setOpenModal(undefined),
  };
}
