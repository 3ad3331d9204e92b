import type { BookingDetails, OrderUserInfo } from '../../../../travel/orders/orderRecords';
import { OrderPayment } from '../../order-payment/OrderPayment';
import { useFinishPurchase } from './useFinishPurchase';

interface MultiModalPaymentProps {
  bookingDetails: BookingDetails;
  buyer?: OrderUserInfo;
  isVisible: boolean;
  onClose: () => void;
}

/** The order decides which checkout takes its payment. */
export function MultiModalPayment({ bookingDetails, buyer, isVisible, onClose }: MultiModalPaymentProps) {
  const finishPurchase = useFinishPurchase(bookingDetails.id);
  return (
    <OrderPayment
      order={bookingDetails}
      kind={bookingDetails.useNewCheckout ? 'adyen' : 'entur'}
      buyer={buyer ?? bookingDetails.user}
      isVisible={isVisible}
      onClose={onClose}
      onSuccess={() => void finishPurchase(bookingDetails, onClose)}
    />
  );
}
