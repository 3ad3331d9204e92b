import { type Decoder, JsonDecoder } from '../../core/decoding/JsonDecoder';
import type { DiscountInfo } from '../offers/Discount';

/** What the order functions read of a zone or period ticket. */
export interface Product {
  durationDetails?: { duration?: string } | null;
  priceOptions?: { details?: { discountInfos?: DiscountInfo[] | null }[] | null }[] | null;
}

/** The parts of an order that only the zone-ticket and discount features look into come through unchecked. */
export const ProductDecoder: Decoder<Product> = JsonDecoder.object({}, 'ProductDecoder');
export const StepfarePeriodDecoder: Decoder<object> = JsonDecoder.object({}, 'StepfarePeriodDecoder');

/** The duration that makes a period ticket a zone ticket. */
const HOUR = 'HOUR';

export const productIsZoneTicket = ({ durationDetails }: Product): boolean => durationDetails?.duration === HOUR;
