import { type DecodedValue, JsonDecoder } from '../decoding/JsonDecoder';

export const Currency = { NOK: 'NOK', EUR: 'EUR', SEK: 'SEK' } as const;

export type Currency = (typeof Currency)[keyof typeof Currency];

export const CurrencyDecoder = JsonDecoder.enumeration(Currency, 'CurrencyDecoder');

export const CurrencyAmountWithTaxDecoder = JsonDecoder.object(
  {
    value: JsonDecoder.number,
    currency: CurrencyDecoder,
    vatAmount: JsonDecoder.number,
    taxPercentage: JsonDecoder.number,
  },
  'CurrencyAmountWithTaxDecoder',
);

/** Values are in øre, öre or cents. */
export type CurrencyAmountWithTax = DecodedValue<typeof CurrencyAmountWithTaxDecoder>;

export const CurrencyAmountWithoutTaxDecoder = JsonDecoder.object(
  { value: JsonDecoder.number, currency: CurrencyDecoder },
  'CurrencyAmountWithoutTaxDecoder',
);

export type CurrencyAmountWithoutTax = DecodedValue<typeof CurrencyAmountWithoutTaxDecoder>;
