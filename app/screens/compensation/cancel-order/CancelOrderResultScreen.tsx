import { useNavigation } from '../../../core/navigation/useNavigation';
import { useRouteParams } from '../../../core/navigation/useRouteParams';
import { CancellationResult } from '../cancel-trip/CancellationResult';

/** Cancels the order. Once that is done, no way leads back to the offer to do it. */
export function CancelOrderResultScreen() {
  const navigation = useNavigation();
  const { orderId = '' } = useRouteParams<{ orderId: string }>();
  return (
    <CancellationResult
      orderId={orderId}
      itineraryId={undefined}
      onCancelled={() => navigation.setOptions({ headerLeft: () => null })}
    />
  );
}
