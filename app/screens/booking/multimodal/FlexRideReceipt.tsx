import { useEffect, useRef } from 'react';
import { FlexRideReceiptScreen } from '../../flex-tickets/ride-receipt/FlexRideReceiptScreen';
import { useResetSearch } from '../order-payment/useResetSearch';

/** The search tells which flex ticket it was, so that it is emptied only afterwards. */
export function FlexRideReceipt() {
  const resetSearch = useRef(useResetSearch());
  useEffect(() => () => resetSearch.current(), []);
  return <FlexRideReceiptScreen />;
}
