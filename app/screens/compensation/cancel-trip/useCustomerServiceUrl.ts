import { useIsAppRegionSweden } from '../../../core/texts/appRegionState';
import { myTripsTexts } from '../../../travel/trips/myTripsTexts';

/** Where the region's travellers read about refunds and find help with them. */
export const useCustomerServiceUrl = (): string =>
  myTripsTexts(useIsAppRegionSweden() ? 'ticket_refund_conditions_url_sweden' : 'ticket_refund_conditions_url_norway');
