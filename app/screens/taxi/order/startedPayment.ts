import type { Moment } from 'moment-timezone';
import type { TaxiRoute } from '../../../travel/taxi/TaxiAddress';
import type { TaxiOffer } from '../../../travel/taxi/taxiOffer';

/** What was to be paid when a payment was begun. */
export interface StartedPayment {
  offer: TaxiOffer;
  route: TaxiRoute;
  pickUpTime: Moment | undefined;
  messageToCar: string | undefined;
  /** Missing while the answer to the start of the payment is. */
  vippsUrl?: string | undefined;
}
