import { useCallback, useEffect, useEffectEvent, useState } from 'react';
import { isAndroid } from '../../../core/device/device';
import { followSwishPayment } from './followSwishPayment';

/**
 * Follows a payment that is with the Swish app. Only on Android, where the payment SDK may not hear of the traveller's
 * return, nor the app: the SDK's sheet still lies over it.
 */
export function useSwishPayment(orderId: string, onPaid: () => void) {
  const [showSwish, setShowSwish] = useState(false);
  const [swishError, setSwishError] = useState(false);
  const tellPaid = useEffectEvent(onPaid);

  useEffect(() => {
    if (!showSwish || !isAndroid()) return;
    return followSwishPayment({
      orderId,
      onPaid: () => tellPaid(),
      onEnded() {
        setSwishError(true);
        setShowSwish(false);
      },
    });
  }, [showSwish, orderId]);

  return {
    showSwish,
    swishError,
    openSwish: useCallback(() => {
      setSwishError(false);
      setShowSwish(true);
    }, []),
    closeSwish: useCallback(() => setShowSwish(false), []),
  };
}
