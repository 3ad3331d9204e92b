import { useEffect, useState } from 'react';
import { LogSource } from '../../../core/logging/LogSource';
import { remoteLogger } from '../../../core/logging/remoteLogger';
import { doNothingAndReturnUndefined } from '../../../core/storage/doNothingAndReturnUndefined';
import { getAvailableTransfers, transferStepfarePeriod } from '../../../travel/period-discounts/stepfareApi';
import { useStepfarePeriods } from '../../../travel/period-discounts/useStepfarePeriods';

/** Moves a period from another phone to this one, which can be done only a few times. */
export function useTransferStepfarePeriod(periodId: number) {
  const { stepfarePeriods, updatePeriod } = useStepfarePeriods('ACTIVE');
  const [known, setKnown] = useState<{ periodId: number; left: number }>();
  useEffect(() => {
    let isWanted = true;
    getAvailableTransfers(periodId)
      .then(({ availableTransfersLeft: left }) => isWanted && setKnown({ periodId, left }))
      .catch(doNothingAndReturnUndefined);
    return () => {
      isWanted = false;
    };
  }, [periodId]);

  const transferStepfarePeriodToThisDevice = async (): Promise<void> => {
    const warn = (message: string) => remoteLogger.warn(LogSource.LADDERFARE, message);
    const count = stepfarePeriods.length;
    if (count === 0) {
      warn(`Could not find any stepfare periods, so was unable to transfer period with id ${periodId}`);
    } else if (!stepfarePeriods.some(({ id }) => id === periodId)) {
      warn(`Could not find period with id ${periodId} among ${count} number of periods, so was unable to transfer it`);
    } else {
      await updatePeriod(await transferStepfarePeriod(periodId));
    }
  };
  return {
    transferStepfarePeriodToThisDevice,
    availableTransferesLeft: known?.periodId === periodId ? known.left : undefined,
  };
}
