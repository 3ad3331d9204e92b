import { useIsAppRegionSweden } from '../../../core/texts/appRegionState';
import { cancelTripTexts } from './cancelTripTexts';

/** The web page about refunds and customer service for the app's region. */
export const useCustomerServiceUrl = (): string =>
  cancelTripTexts(
    useIsAppRegionSweden() ? 'ticket_refund_conditions_url_sweden' : 'ticket_refund_conditions_url_norway',
  );
