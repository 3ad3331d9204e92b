import { useEffect, useRef } from 'react';
import { FlexRideReceiptScreen } from '../../flex-tickets/ride-receipt/FlexRideReceiptScreen';
import { useResetSearch } from '../order-payment/useResetSearch';

/** The receipt reads the flex ticket from the search, so only reset the search afterwards. */
export function FlexRideReceipt() {
  const resetSearch = useRef(useResetSearch());
  useEffect(() => () => resetSearch.current(), []);
  return <FlexRideReceiptScreen />;
}
