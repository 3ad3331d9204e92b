import moment from 'moment-timezone';
import { getPassengersText } from '../../travel/orders/getPassengersText';
import type { Product } from '../../travel/orders/orderedProduct';

/** One traveller needs no number. */
function getPassengers(product: Product): string {
  const [first, ...others] = product.priceOptions?.[0]?.details ?? [];
  return (others.length > 0 ? getPassengersText(product) : first?.passengerCategory) ?? '';
}

/** With zones added on the way, its two ends aren't all that the ticket is for. */
const getZones = ({ zoneData, selectedViaZoneIds = [] }: Product): Product['zoneData'] =>
  selectedViaZoneIds.length > 0 && zoneData?.description ? { description: zoneData.description } : zoneData;

/** What the summaries of zone and season tickets tell alike. */
export const describeProduct = (product: Product) => ({
  passengerDescription: getPassengers(product),
  operatorId: product.operator,
  operatorName: product.operatorName,
  departureDate: moment(product.validFrom),
  zoneData: getZones(product),
  supplementProducts: product.supplementProducts,
});
