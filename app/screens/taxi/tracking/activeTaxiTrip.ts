import type { TaxiRoute } from '../../../travel/taxi/TaxiAddress';

/** A booked ride that can be followed. From the offer it needs only the company. */
export interface ActiveTaxiTrip {
  tripId: string;
  offer: { companyDetails: { name: string } };
  route: TaxiRoute;
}
