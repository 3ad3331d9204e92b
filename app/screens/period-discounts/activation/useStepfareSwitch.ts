import { useEffect, useRef } from 'react';
import { useAlertState } from '../../../components/dialogs/useAlertState';
import { LogSource } from '../../../core/logging/LogSource';
import { remoteLogger } from '../../../core/logging/remoteLogger';
import { useFeatureFlag } from '../../../core/toggles/featureToggles';
import { activateLadderfareForOrder } from '../../../travel/orders/orderApi';
import { activateStepfare } from '../../../travel/period-discounts/stepfareApi';
import { stepfareTexts } from '../stepfareTexts';
import type { StepfareActivationProps } from './StepfareActivationProps';
import { followStepfareSwitch, saveBeforePayment } from './stepfareStart';

/** The switch moves at once, and back when the backend doesn't take it. */
export function useStepfareSwitch({ bookingDetails, startNewStepfare, setStartNewStepfare }: StepfareActivationProps) {
  const isStepfareService = useFeatureFlag('bruk-aktivering-fra-stepfare');
  const { showAlert } = useAlertState();
  const isBusy = useRef(false);

  useEffect(() => {
    if (startNewStepfare) remoteLogger.info(LogSource.LADDERFARE, 'start-new-ladderfare-toggle-on');
  }, [startNewStepfare]);

  const save = async (isOn: boolean): Promise<boolean> => {
    const { id, order } = bookingDetails;
    if (!isStepfareService) return activateLadderfareForOrder(id, isOn);
    return activateStepfare(id, order.orderId, isOn).then(
      () => true,
      () => false,
    );
  };
  return async (): Promise<void> => {
    if (isBusy.current) return;
    isBusy.current = true;
    setStartNewStepfare(!startNewStepfare);
    const saving = save(!startNewStepfare);
    followStepfareSwitch(saving);
    if (!(await saving)) {
      showAlert({ defaultText: stepfareTexts('ladderfare_activation_error_message') });
      setStartNewStepfare(startNewStepfare);
      saveBeforePayment(bookingDetails.id, () => save(startNewStepfare));
    }
    isBusy.current = false;
  };
}
