import moment from 'moment-timezone';
import type { Product } from '../../travel/orders/periodProducts';

/** What the summaries of zone and season tickets tell alike. */
export const describeProduct = ({
  operator,
  operatorName,
  validFrom,
  zoneData,
  supplementProducts,
  priceOptions,
}: Product) => ({
  passengerDescription: priceOptions?.[0]?.details?.[0]?.passengerCategory ?? '',
  operatorId: operator,
  operatorName,
  departureDate: moment(validFrom),
  zoneData,
  supplementProducts,
});
