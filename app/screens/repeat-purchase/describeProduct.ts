import moment from 'moment-timezone';
import { getPassengersText } from '../../travel/orders/getPassengersText';
import type { Product } from '../../travel/orders/orderedProduct';

/** A single traveller needs no number. */
function getPassengers(product: Product): string {
  const [first, ...others] = product.priceOptions?.[0]?.details ?? [];
  return (others.length > 0 ? getPassengersText(product) : first?.passengerCategory) ?? '';
}

/** With added zones, start and end don't describe the whole ticket. */
const getZones = ({ zoneData, selectedViaZoneIds = [] }: Product): Product['zoneData'] =>
  selectedViaZoneIds.length > 0 && zoneData?.description ? { description: zoneData.description } : zoneData;

/** The details that summaries of zone and season tickets have in common. */
export const describeProduct = (product: Product) => ({
  passengerDescription: getPassengers(product),
  operatorId: product.operator,
  operatorName: product.operatorName,
  departureDate: moment(product.validFrom),
  zoneData: getZones(product),
  supplementProducts: product.supplementProducts,
});
