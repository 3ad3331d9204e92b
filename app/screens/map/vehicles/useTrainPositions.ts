import { useIsFocused } from '@react-navigation/native';
import useSWR from 'swr';
import { GlobalSWRKeys } from '../../../core/remoteData/GlobalSWRKeys';
import type { TrainLeg } from '../../../travel/legs/Leg';
import { fetchTrainPositions, toTrainRun } from './trainPositions';

const PERIOD = 5000;

/** Polls the trains' positions while the screen is in front. After a failure the old positions stay, with their age. */
export function useTrainPositions(legs: TrainLeg[], isWanted: boolean) {
  const isInFront = useIsFocused();
  const runs = legs.map(toTrainRun);
  const { data, error } = useSWR(
    isWanted && runs.length > 0 ? [GlobalSWRKeys.TrainGPS, runs] : null,
    () => fetchTrainPositions(runs),
    {
      suspense: false,
      revalidateOnMount: true,
      refreshInterval: isInFront ? PERIOD : 0,
      isPaused: () => !isInFront,
      shouldRetryOnError: false,
    },
  );
  return { trainGpsResponse: isWanted ? data : undefined, hasFailed: isWanted && error !== undefined };
}
