import { useIsAppRegionSweden } from '../../../core/texts/appRegionState';
import { cancelTripTexts } from './cancelTripTexts';

/** Where the region's travellers read about refunds and find help with them. */
export const useCustomerServiceUrl = (): string =>
  cancelTripTexts(
    useIsAppRegionSweden() ? 'ticket_refund_conditions_url_sweden' : 'ticket_refund_conditions_url_norway',
  );
