import { useIsFocused } from '@react-navigation/native';
import useSWR from 'swr';
import { GlobalSWRKeys } from '../../../core/remoteData/GlobalSWRKeys';
import type { TrainLeg } from '../../../travel/legs/Leg';
import { fetchTrainPositions, toTrainRun } from './trainPositions';

const PERIOD = 5000;

/**
 * Where the trains are, asked again and again while the screen is in front. After a failure the last positions stay: each tells
 * its age.
 */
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
