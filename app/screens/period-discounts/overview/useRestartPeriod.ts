import { useRef, useState } from 'react';
import { useAlertState } from '../../../components/dialogs/useAlertState';
import { LogSource } from '../../../core/logging/LogSource';
import { remoteLogger } from '../../../core/logging/remoteLogger';
import { useUserProfile } from '../../../core/session/loginState';
import { doNothingAndReturnUndefined } from '../../../core/storage/doNothingAndReturnUndefined';
import { endStepfarePeriod, getStepfareDetails } from '../../../travel/period-discounts/stepfareApi';
import type { StepfarePeriod } from '../../../travel/period-discounts/stepfarePeriod';
import { useReloadStepfarePeriods } from '../../../travel/period-discounts/useStepfarePeriods';
import { stepfareTexts } from '../stepfareTexts';

/** A period ends only once: after a lost answer it tells itself whether it has. */
const end = (periodId: number) =>
  endStepfarePeriod(periodId).catch(async (error) => {
    const period = await getStepfareDetails(periodId).catch(doNothingAndReturnUndefined);
    if (!period?.expired) throw error;
    return period;
  });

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
    try {
      if (!profile?.userId) throw new Error('User is not logged in');
      const answer = await end(periodId);
      if (answer.expired) setEndedPeriod(answer);
      void reloadStepfarePeriods();
    } catch (error) {
      showAlert({ title: stepfareTexts('error'), defaultText: stepfareTexts('reset_error'), error });
      remoteLogger.error(LogSource.LADDERFARE, 'Reset ladderfare period error', { error });
    } finally {
      isRunning.current = false;
      setLoading(false);
    }
  };
  return { restart, loading, endedPeriod };
}
