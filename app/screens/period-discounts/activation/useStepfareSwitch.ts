import { useEffect, useRef } from 'react';
import { useAlertState } from '../../../components/dialogs/useAlertState';
import { useOneAtATime } from '../../../core/lifecycle/useOneAtATime';
import { LogSource } from '../../../core/logging/LogSource';
import { remoteLogger } from '../../../core/logging/remoteLogger';
import { useFeatureFlag } from '../../../core/toggles/featureToggles';
import { activateLadderfareForOrder } from '../../../travel/orders/orderApi';
import { changeOrder } from '../../../travel/orders/orderQueue';
import { getRefusalTitle } from '../../../travel/orders/RefusedChange';
import { activateStepfare } from '../../../travel/period-discounts/stepfareApi';
import { stepfareTexts } from '../stepfareTexts';
import type { StepfareActivationProps } from './StepfareActivationProps';
import { followStepfareSwitch, saveBeforePayment } from './stepfareStart';

/** The switch moves at once, and back when the backend doesn't take it. */
export function useStepfareSwitch({ bookingDetails, startNewStepfare, setStartNewStepfare }: StepfareActivationProps) {
  const isStepfareService = useFeatureFlag('bruk-aktivering-fra-stepfare');
  const { showAlert } = useAlertState();
  const { run } = useOneAtATime();
  const lastFailure = useRef<unknown>(undefined);

  useEffect(() => {
    if (startNewStepfare) remoteLogger.info(LogSource.LADDERFARE, 'start-new-ladderfare-toggle-on');
  }, [startNewStepfare]);

  const save = async (isOn: boolean): Promise<boolean> => {
    const { id, order } = bookingDetails;
    const send = async () => {
      if (!isStepfareService) return activateLadderfareForOrder(id, isOn);
      await activateStepfare(id, order.orderId, isOn);
      return true;
    };
    try {
      return (await changeOrder(id, send)) ?? false;
    } catch (error) {
      lastFailure.current = error;
      return false;
    }
  };
  const change = async (): Promise<void> => {
    lastFailure.current = undefined;
    setStartNewStepfare(!startNewStepfare);
    const saving = save(!startNewStepfare);
    followStepfareSwitch(saving);
    if (!(await saving)) {
      const title = getRefusalTitle(lastFailure.current);
      const defaultText = stepfareTexts('ladderfare_activation_error_message');
      showAlert({ title, defaultText, error: title && lastFailure.current });
      setStartNewStepfare(startNewStepfare);
      saveBeforePayment(bookingDetails.id, () => save(startNewStepfare));
    }
  };
  return () => run(change);
}
