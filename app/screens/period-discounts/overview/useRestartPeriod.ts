import { useState } from 'react';
import { useAlertState } from '../../../components/dialogs/useAlertState';
import { useOneAtATime } from '../../../core/lifecycle/useOneAtATime';
import { LogSource } from '../../../core/logging/LogSource';
import { remoteLogger } from '../../../core/logging/remoteLogger';
import { changeOwnData } from '../../../core/session/changeOwnData';
import { useUserProfile } from '../../../core/session/loginState';
import { endStepfarePeriod, getStepfareDetails } from '../../../travel/period-discounts/stepfareApi';
import type { StepfarePeriod } from '../../../travel/period-discounts/stepfarePeriod';
import { useReloadStepfarePeriods } from '../../../travel/period-discounts/useStepfarePeriods';
import { stepfareTexts } from '../stepfareTexts';

/** Ends a period, so that the next purchase can start a new one. */
export function useRestartPeriod(periodId: number) {
  const [profile] = useUserProfile();
  const { showAlert } = useAlertState();
  const reloadStepfarePeriods = useReloadStepfarePeriods();
  const { isBusy, run } = useOneAtATime();
  /** The period as returned by the backend after it has ended. */
  const [endedPeriod, setEndedPeriod] = useState<StepfarePeriod>();

  const restart = async (): Promise<void> => {
    const outcome = await changeOwnData({
      send: async () => {
        if (!profile?.userId) throw new Error('User is not logged in');
        return endStepfarePeriod(periodId);
      },
      load: () => getStepfareDetails(periodId),
      isDone: ({ expired }) => expired,
    });
    if (outcome.type === 'left') return;
    if (outcome.type === 'done') {
      const period = outcome.result ?? outcome.now;
      if (period?.expired) setEndedPeriod(period);
      void reloadStepfarePeriods();
    } else {
      const { error } = outcome;
      showAlert({ title: stepfareTexts('error'), defaultText: stepfareTexts('reset_error'), error });
      remoteLogger.error(LogSource.LADDERFARE, 'Reset ladderfare period error', { error });
    }
  };
  return { restart: () => run(restart), loading: isBusy, endedPeriod };
}
