import { useEffect, useState } from 'react';
import { useTries } from '../../../core/remoteData/failedReads';
import type { TaxiAddress } from '../../../travel/taxi/TaxiAddress';
import { fetchEstimatedTravelTime } from '../../../travel/taxi/taxiApi';

/** The driving time between two addresses in seconds. Undefined until known. */
export function useEstimatedTravelTime(from?: TaxiAddress, to?: TaxiAddress): number | undefined {
  const [seconds, setSeconds] = useState<number>();
  const tries = useTries(seconds === undefined);
  useEffect(() => {
    setSeconds(undefined);
    if (!from || !to) return;
    let isWanted = true;
    fetchEstimatedTravelTime([from.latitude, from.longitude], [to.latitude, to.longitude]).then(
      (duration) => isWanted && setSeconds(duration),
    );
    return () => {
      isWanted = false;
    };
  }, [from, to, tries]);
  return seconds;
}
