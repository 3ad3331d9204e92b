import { useNavigation } from '../../../core/navigation/useNavigation';
import { useRouteParams } from '../../../core/navigation/useRouteParams';
import { CancellationResult } from './CancellationResult';
import type { TripId } from './cancelTrip';

/**
 * Cancels the trip. Afterwards, going back doesn't lead to the offer to cancel it, even with a browser's back button.
 */
export function CancelTripResultScreen() {
  const navigation = useNavigation();
  const { orderId = '', itineraryId = '' } = useRouteParams<TripId>();
  const forgetTrip = () => {
    const state = navigation.getState();
    const result = state?.routes[state.index];
    if (state && result) navigation.reset({ ...state, index: 0, routes: [result] });
  };
  return <CancellationResult orderId={orderId} itineraryId={itineraryId} onCancelled={forgetTrip} />;
}
