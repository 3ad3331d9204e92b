import { useRef, useState } from 'react';
import { useAlertState } from '../../../components/dialogs/useAlertState';
import { LogSource } from '../../../core/logging/LogSource';
import { remoteLogger } from '../../../core/logging/remoteLogger';
import { changeOwnData } from '../../../core/session/changeOwnData';
import { useUserProfile } from '../../../core/session/loginState';
import { doNothingAndReturnUndefined } from '../../../core/storage/doNothingAndReturnUndefined';
import { endStepfarePeriod, getStepfareDetails } from '../../../travel/period-discounts/stepfareApi';
import type { StepfarePeriod } from '../../../travel/period-discounts/stepfarePeriod';
import { useReloadStepfarePeriods } from '../../../travel/period-discounts/useStepfarePeriods';
import { stepfareTexts } from '../stepfareTexts';

/** Ends a period, so that the next purchase can start a new one. */
export function useRestartPeriod(periodId: number) {
  const [profile] = useUserProfile();
  const { showAlert } = useAlertState();
  const reloadStepfarePeriods = useReloadStepfarePeriods();
  const [loading, setLoading] = useState(false);
  /** As the backend tells it once it has ended. */
  const [endedPeriod, setEndedPeriod] = useState<StepfarePeriod>();
  const isRunning = useRef(false);

  const restart = async (): Promise<void> => {
    if (isRunning.current) return;
    isRunning.current = true;
    setLoading(true);
    await changeOwnData({
      send: async () => {
        if (!profile?.userId) throw new Error('User is not logged in');
        return endStepfarePeriod(periodId);
      },
      load: () => getStepfareDetails(periodId),
      isDone: ({ expired }) => expired,
      done: (answer, now) => {
        const period = answer ?? now;
        if (period?.expired) setEndedPeriod(period);
        void reloadStepfarePeriods();
      },
      failed: (error) => {
        showAlert({ title: stepfareTexts('error'), defaultText: stepfareTexts('reset_error'), error });
        remoteLogger.error(LogSource.LADDERFARE, 'Reset ladderfare period error', { error });
      },
      left: doNothingAndReturnUndefined,
    });
    isRunning.current = false;
    setLoading(false);
  };
  return { restart, loading, endedPeriod };
}
