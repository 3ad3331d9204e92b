import { useRouteParams } from '../../../core/navigation/useRouteParams';
import { CancellationResult } from './CancellationResult';
import type { TripId } from './cancelTrip';

export function CancelTripResultScreen() {
  const { orderId = '', itineraryId = '' } = useRouteParams<TripId>();
  return <CancellationResult orderId={orderId} itineraryId={itineraryId} />;
}
