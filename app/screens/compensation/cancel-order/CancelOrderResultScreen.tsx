import { useNavigation } from '../../../core/navigation/useNavigation';
import { useRouteParams } from '../../../core/navigation/useRouteParams';
import { CancellationResult } from '../cancel-trip/CancellationResult';

/** Cancels the order. Afterwards, going back doesn't lead to the offer to cancel it. */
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
