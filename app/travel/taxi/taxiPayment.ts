import { type DecodedValue, JsonDecoder } from '../../core/decoding/JsonDecoder';
import { maybe } from '../../core/decoding/maybe';

const { string } = JsonDecoder;

export const PaymentResponseStatus = { SUCCESS: 'SUCCESS', ERROR: 'ERROR', CANCEL: 'CANCEL' } as const;

export const PaymentErrorCause = { VIPPS: 'VIPPS', COULD_NOT_ACCEPT_TRIP: 'COULD_NOT_ACCEPT_TRIP' } as const;

export interface TaxiPaymentRequest {
  offerId: string;
  messageToDriver: string | undefined;
}

interface TaxiPaymentInitiation {
  /** The address that opens the payment in the Vipps app. */
  redirectUrl: string;
}

export const TaxiPaymentInitiationDecoder = JsonDecoder.object<TaxiPaymentInitiation>(
  { redirectUrl: string },
  'TaxiPaymentInitiationDecoder',
);

/** Any status that the app doesn't know means that the payment is still in progress. */
export const TaxiPaymentStatusDecoder = JsonDecoder.object(
  {
    status: string,
    errorCause: maybe(string),
    /** The id of the booked ride. */
    tripId: maybe(string),
    bookingNumber: maybe(string),
  },
  'TaxiPaymentStatusDecoder',
);
export type TaxiPaymentStatusResponse = DecodedValue<typeof TaxiPaymentStatusDecoder>;

/** Whether nothing can be paid any more, so that a new order can begin. */
export const isPaymentOver = ({ status, errorCause }: TaxiPaymentStatusResponse): boolean =>
  status === PaymentResponseStatus.CANCEL ||
  status === NOT_STARTED ||
  (status === PaymentResponseStatus.ERROR && errorCause !== undefined && errorCause in PaymentErrorCause);

/** The status of a payment that the service doesn't know. */
export const NOT_STARTED = 'NOT_STARTED';
