import { LogSource } from '../../../core/logging/LogSource';
import { remoteLogger } from '../../../core/logging/remoteLogger';
import { isSuccess } from '../../../core/remoteData/FetchRequestState';
import { useScreenData } from '../../../core/remoteData/useScreenData';
import { getAvailableTransfers, transferStepfarePeriod } from '../../../travel/period-discounts/stepfareApi';
import { useStepfarePeriods } from '../../../travel/period-discounts/useStepfarePeriods';

/** Moves a period from another phone to this one, which can be done only a few times. */
export function useTransferStepfarePeriod(periodId: number) {
  const { stepfarePeriods, updatePeriod } = useStepfarePeriods('ACTIVE');
  const [answer] = useScreenData(
    async () => ({ periodId, left: (await getAvailableTransfers(periodId)).availableTransfersLeft }),
    [periodId],
  );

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
    availableTransferesLeft: isSuccess(answer) && answer.body.periodId === periodId ? answer.body.left : undefined,
  };
}
