import { type DecodedValue, JsonDecoder } from '../../../core/decoding/JsonDecoder';
import { lenientArray } from '../../../core/decoding/recovery';
import { CurrencyAmountWithoutTaxDecoder } from '../../../core/formatting/Currency';

const { array, boolean, enumeration, number, object, optional, string } = JsonDecoder;

const PaymentMethodEnturDecoder = object(
  {
    name: string,
    paymentType: string,
    paymentTypes: array(string, 'paymentTypes'),
    fee: optional(CurrencyAmountWithoutTaxDecoder),
  },
  'PaymentMethodEnturDecoder',
);

/** A way to pay that the sales platform offers to everyone. */
export type PaymentMethodEntur = DecodedValue<typeof PaymentMethodEnturDecoder>;

const StoredPaymentMethodEnturDecoder = object(
  {
    id: number,
    name: string,
    primary: boolean,
    paymentType: string,
    lastFour: string,
    expiryMonth: string,
    expiryYear: string,
  },
  'StoredPaymentMethodEnturDecoder',
);

/** A saved card of the traveller. */
export type StoredPaymentMethodEntur = DecodedValue<typeof StoredPaymentMethodEnturDecoder>;

export type AnyPaymentMethod = StoredPaymentMethodEntur | PaymentMethodEntur;

export const PaymentMethodsEnturResponseDecoder = object(
  {
    paymentMethods: lenientArray(PaymentMethodEnturDecoder, 'paymentMethods'),
    storedPaymentMethods: lenientArray(StoredPaymentMethodEnturDecoder, 'storedPaymentMethods'),
  },
  'PaymentMethodsEnturResponseDecoder',
);

export type PaymentMethodsEnturResponse = DecodedValue<typeof PaymentMethodsEnturResponseDecoder>;

export const isStoredPaymentMethod = (method?: AnyPaymentMethod | null): method is StoredPaymentMethodEntur =>
  Boolean(method && 'id' in method && method.id);
export const isNewCard = (method: AnyPaymentMethod) => method.paymentType === 'CARD' && !isStoredPaymentMethod(method);
export const isVipps = ({ paymentType }: AnyPaymentMethod) => paymentType === 'VIPPS';
export const isGiftCard = ({ paymentType }: AnyPaymentMethod) => paymentType === 'GIFTCARD';

export const GiftCardDecoder = object(
  { remainingAmountInOere: number, status: string, validUntil: string, valueCode: string },
  'GiftCardDecoder',
);

export type GiftCard = DecodedValue<typeof GiftCardDecoder>;

export const PaymentAction = {
  /** Hand the payment to another app. */
  APP_SWITCH: 'APP_SWITCH',
  /** Show a payment page. */
  REDIRECT: 'REDIRECT',
  /** The traveller has nothing more to do. */
  CAPTURE: 'PROCEED_TO_CAPTURE',
} as const;

export type PaymentAction = (typeof PaymentAction)[keyof typeof PaymentAction];

export interface InitiatePaymentEnturWithAction {
  action: typeof PaymentAction.APP_SWITCH | typeof PaymentAction.REDIRECT;
  url: string;
}

export type InitiatePaymentEnturResponse = InitiatePaymentEnturWithAction | { action: typeof PaymentAction.CAPTURE };

const WithUrlDecoder = object({ url: string }, 'InitiatePaymentEnturWithActionDecoder');

export const InitiatePaymentEnturResponseDecoder = object(
  { action: enumeration(PaymentAction, 'PaymentAction') },
  'InitiatePaymentEnturResponseDecoder',
).chain<InitiatePaymentEnturResponse>(({ action }) =>
  action === PaymentAction.CAPTURE
    ? JsonDecoder.constant({ action })
    : WithUrlDecoder.map(({ url }) => ({ action, url })),
);

export const isInitiatePaymentEnturWithAction = (
  answer: InitiatePaymentEnturResponse,
): answer is InitiatePaymentEnturWithAction => answer.action !== PaymentAction.CAPTURE;

const TripIdentifierDecoder = object(
  { orderId: string, earliestValidFrom: string, latestValidTo: string },
  'TripIdentifierDecoder',
);

export type TripIdentifier = DecodedValue<typeof TripIdentifierDecoder>;

export const GetSimilarTripsResponseDecoder = array(TripIdentifierDecoder, 'GetSimilarTripsResponseDecoder');

/** Trips that the traveller holds already and that resemble the one to be paid. */
export type GetSimilarTripsResponse = DecodedValue<typeof GetSimilarTripsResponseDecoder>;

/** A stored card, with only the fields that the account screens read. */
export interface PaymentAgreement {
  paymentAgreementId: string;
  /** The card's brand. */
  paymentType: string;
  maskCardNumber: string;
  expiryMonth: string;
  expiryYear: string;
  /** "CARD" for cards. */
  paymentCategory: string;
}

export interface PaymentCardRegistration {
  /** The URL of the card terminal's web page. */
  terminalUri: string;
  recurringPaymentId: string;
}
