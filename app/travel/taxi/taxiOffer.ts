import { type DecodedValue, JsonDecoder } from '../../core/decoding/JsonDecoder';
import { maybe } from '../../core/decoding/maybe';

const { string, number } = JsonDecoder;

const TaxiCompanyDetailsDecoder = JsonDecoder.object(
  { name: string, phoneNumber: JsonDecoder.failover('', string), email: maybe(string) },
  'TaxiCompanyDetailsDecoder',
);

export const TaxiOfferDecoder = JsonDecoder.object(
  {
    id: string,
    companyDetails: TaxiCompanyDetailsDecoder,
    /** The highest price, in whole kroner. */
    amount: number,
    timeOfExpiration: string,
    message: maybe(string),
    percentageBelowMaxPrice: maybe(number),
    averageRating: maybe(number),
    totalRatings: maybe(number),
  },
  'TaxiOfferDecoder',
);

/** One company's offer for a ride. */
export type TaxiOffer = DecodedValue<typeof TaxiOfferDecoder>;
export type TaxiCompanyDetails = DecodedValue<typeof TaxiCompanyDetailsDecoder>;
