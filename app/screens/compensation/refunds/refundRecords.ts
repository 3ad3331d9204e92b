import { type DecodedValue, JsonDecoder } from '../../../core/decoding/JsonDecoder';
import { CurrencyDecoder } from '../../../core/formatting/Currency';

/** What the app may offer for an order. */
export const RefundAction = {
  SHOW_REFUND_OPTIONS: 'SHOW_REFUND_OPTIONS',
  CONTACT_CUSTOMER_SERVICE: 'CONTACT_CUSTOMER_SERVICE',
  HIDE_CANCELLATION: 'HIDE_CANCELLATION',
} as const;

export const NonRefundableItemDecoder = JsonDecoder.object(
  { amount: JsonDecoder.number, description: JsonDecoder.string },
  'NonRefundableItemDecoder',
);

const NonRefundableItemsDecoder = JsonDecoder.array(NonRefundableItemDecoder, 'NonRefundableItemDecoder');

/** Strict, because showing no amount is better than showing a wrong one. */
export const RefundOptionsDecoder = JsonDecoder.object(
  {
    orderAmount: JsonDecoder.number,
    refundAmount: JsonDecoder.number,
    explanation: JsonDecoder.string,
    action: JsonDecoder.enumeration(RefundAction, 'RefundAction'),
    nonRefundableItems: NonRefundableItemsDecoder,
    nonRefundableFeeItems: NonRefundableItemsDecoder,
    showPartialRefundInformation: JsonDecoder.boolean,
    currency: CurrencyDecoder,
  },
  'RefundOptionsDecoder',
);

export const RefundResultDecoder = JsonDecoder.object({ explanation: JsonDecoder.string }, 'RefundResultDecoder');

export type NonRefundableItem = DecodedValue<typeof NonRefundableItemDecoder>;
/** Amounts are in øre, öre or cents. They don't have to add up. */
export type RefundOptions = DecodedValue<typeof RefundOptionsDecoder>;
export type RefundResult = DecodedValue<typeof RefundResultDecoder>;
