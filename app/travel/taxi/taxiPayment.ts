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
  /** Opens the payment in the Vipps app. */
  redirectUrl: string;
}

export const TaxiPaymentInitiationDecoder = JsonDecoder.object<TaxiPaymentInitiation>(
  { redirectUrl: string },
  'TaxiPaymentInitiationDecoder',
);

/** Any status without a name in the app means that the payment is still under way. */
export const TaxiPaymentStatusDecoder = JsonDecoder.object(
  {
    status: string,
    errorCause: maybe(string),
    /** Of the ride that was booked. */
    tripId: maybe(string),
    bookingNumber: maybe(string),
  },
  'TaxiPaymentStatusDecoder',
);
export type TaxiPaymentStatusResponse = DecodedValue<typeof TaxiPaymentStatusDecoder>;

/** Nobody can pay for it any more: another order may begin. */
export const isPaymentOver = ({ status, errorCause }: TaxiPaymentStatusResponse): boolean =>
  status === PaymentResponseStatus.CANCEL ||
  status === NOT_STARTED ||
  (status === PaymentResponseStatus.ERROR && errorCause !== undefined && errorCause in PaymentErrorCause);

/** What the app calls a payment that the service has never heard of. */
export const NOT_STARTED = 'NOT_STARTED';
