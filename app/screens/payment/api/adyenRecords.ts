import { type DecodedValue, type Decoder, JsonDecoder } from '../../../core/decoding/JsonDecoder';
import { lenientArray } from '../../../core/decoding/recovery';

const { array, combine, enumeration, object, optional, string } = JsonDecoder;

const anyObject = object({}, 'any object') as Decoder<Record<string, unknown>>;

const PaymentMethodGroupDecoder = object(
  { name: string, paymentMethodData: string, type: string },
  'PaymentMethodGroupDecoder',
);

const AdyenPaymentMethodDecoder = object(
  {
    type: string,
    name: string,
    details: optional(anyObject),
    configuration: optional(anyObject),
    brand: optional(string),
    brands: optional(array(string, 'brands')),
    fundingSource: optional(string),
    group: optional(PaymentMethodGroupDecoder),
  },
  'AdyenPaymentMethodDecoder',
);

const AdyenStoredPaymentMethodDecoder = combine(
  AdyenPaymentMethodDecoder,
  object(
    { supportedShopperInteractions: array(string, 'supportedShopperInteractions'), id: string },
    'AdyenStoredPaymentMethodDecoder',
  ),
);

export const PaymentMethodsAdyenResponseDecoder = object(
  {
    paymentMethods: lenientArray(AdyenPaymentMethodDecoder, 'paymentMethods'),
    storedPaymentMethods: lenientArray(AdyenStoredPaymentMethodDecoder, 'storedPaymentMethods'),
    publicKey: string,
    clientKey: string,
  },
  'PaymentMethodsAdyenResponseDecoder',
);

export type PaymentMethodGroup = DecodedValue<typeof PaymentMethodGroupDecoder>;
export type AdyenPaymentMethod = DecodedValue<typeof AdyenPaymentMethodDecoder>;
export type AdyenStoredPaymentMethod = DecodedValue<typeof AdyenStoredPaymentMethodDecoder>;
export type PaymentMethodsAdyenResponse = DecodedValue<typeof PaymentMethodsAdyenResponseDecoder>;

const AdyenPaymentActionDecoder = object(
  {
    type: string,
    paymentMethodType: string,
    subtype: optional(string),
    paymentData: optional(string),
    method: optional(string),
    url: optional(string),
    alternativeReference: optional(string),
    downloadUrl: optional(string),
    entity: optional(string),
    expiresAt: optional(string),
    instructionsUrl: optional(string),
    issuer: optional(string),
    maskedTelephoneNumber: optional(string),
    merchantName: optional(string),
    merchantReference: optional(string),
    reference: optional(string),
    shopperEmail: optional(string),
    shopperName: optional(string),
    qrCodeData: optional(string),
    token: optional(string),
    authorisationToken: optional(string),
    sdkData: optional(anyObject),
  },
  'AdyenPaymentActionDecoder',
);

/** What the payment SDK has to do next. */
export type AdyenPaymentAction = DecodedValue<typeof AdyenPaymentActionDecoder>;

/** The result codes that the payment SDK knows. */
export const ResultCode = {
  AUTHENTICATION_FINISHED: 'AuthenticationFinished',
  AUTHENTICATION_NOT_REQUIRED: 'AuthenticationNotRequired',
  AUTHORISED: 'Authorised',
  CANCELLED: 'Cancelled',
  CHALLENGE_SHOPPER: 'ChallengeShopper',
  ERROR: 'Error',
  IDENTIFY_SHOPPER: 'IdentifyShopper',
  PENDING: 'Pending',
  PRESENT_TO_SHOPPER: 'PresentToShopper',
  RECEIVED: 'Received',
  REDIRECT_SHOPPER: 'RedirectShopper',
  REFUSED: 'Refused',
} as const;

export const RefusalReasonCode = {
  AUTHORISED: '0',
  REFUSED: '2',
  REFERRAL: '3',
  ACQUIRER_ERROR: '4',
  BLOCKED_CARD: '5',
  EXPIRED_CARD: '6',
  INVALID_AMOUNT: '7',
  INVALID_CARD_NUMBER: '8',
  ISSUER_UNAVAILABLE: '9',
  NOT_SUPPORTED: '10',
  THREE_D_NOT_AUTHENTICATED: '11',
  NOT_ENOUGH_BALANCE: '12',
  ACQUIRER_FRAUD: '14',
  CANCELLED: '15',
  SHOPPER_CANCELLED: '16',
  INVALID_PIN: '17',
  PIN_TRIES_EXCEEDED: '18',
  PIN_VALIDATION_NOT_POSSIBLE: '19',
  FRAUD: '20',
  NOT_SUBMITTED: '21',
  FRAUD_CANCELLED: '22',
  TRANSACTION_NOT_PERMITTED: '23',
  CVC_DECLINED: '24',
  RESTRICTED_CARD: '25',
  REVOCATION_OF_AUTH: '26',
  DECLINED_NON_GENERIC: '27',
  WITHDRAWAL_AMOUNT_EXCEEDED: '28',
  WITHDRAWAL_COUNT_EXCEEDED: '29',
  ISSUER_SUSPECTED_FRAUD: '31',
  AVS_DECLINED: '32',
  CARD_REQUIRES_ONLINE_PIN: '33',
  NO_CHECKING_ACCOUNT_AVAILABLE: '34',
  NO_SAVINGS_ACCOUNT_AVAILABLE: '35',
  MOBILE_PIN_REQUIRED: '36',
  CONTACTLESS_FALLBACK: '37',
  AUTHENTICATION_REQUIRED: '38',
  RREQ_NOT_RECEIVED_FROM_DS: '39',
  CURRENT_AID_IS_IN_PENALTY_BOX: '40',
  CVM_REQUIRED_RESTART_PAYMENT: '41',
  THREE_DS_AUTHENTICATION_ERROR: '42',
  TRANSACTION_BLOCKED_BY_ADYEN: '46',
} as const;

export const ExtendedPaymentResponseDecoder = object(
  {
    resultCode: enumeration(ResultCode, 'ResultCode'),
    action: optional(AdyenPaymentActionDecoder),
    refusalReasonCode: optional(enumeration(RefusalReasonCode, 'RefusalReasonCode')),
  },
  'ExtendedPaymentResponseDecoder',
);

/** The outcome of one step of a payment by card or Swish. */
export type ExtendedPaymentResponse = DecodedValue<typeof ExtendedPaymentResponseDecoder>;
