import type { BookingDetails } from '../../../travel/orders/orderRecords';
import { payActionTexts } from './payActionTexts';

type Priced = Pick<BookingDetails, 'order'> | undefined;

export const isFree = (bookingDetails: Priced): boolean => bookingDetails?.order.totalPrice.value === 0;

export const getPayButtonText = (bookingDetails: Priced): string =>
  payActionTexts(isFree(bookingDetails) ? 'order' : 'go_to_payment');
