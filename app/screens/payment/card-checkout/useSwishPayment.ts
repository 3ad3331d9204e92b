import { useCallback, useEffect, useEffectEvent, useState } from 'react';
import { isAndroid } from '../../../core/device/device';
import { followSwishPayment } from './followSwishPayment';

/**
 * Follows a payment in the Swish app. Only needed on Android, where the SDK's sheet still covers the app, so that
 * neither of them may notice when the traveller returns.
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
