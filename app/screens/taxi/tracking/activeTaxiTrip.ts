import type { TaxiRoute } from '../../../travel/taxi/TaxiAddress';

/** A booked ride that can be followed. Of the offer nothing but the company still counts. */
export interface ActiveTaxiTrip {
  tripId: string;
  offer: { companyDetails: { name: string } };
  route: TaxiRoute;
}
