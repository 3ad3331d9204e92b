import type { BookingDetails } from '../../../travel/orders/orderRecords';

export interface StepfareActivationProps {
  bookingDetails: BookingDetails;
  /** Whether the purchase starts a period. */
  startNewStepfare: boolean;
  setStartNewStepfare: (isOn: boolean) => void;
}
