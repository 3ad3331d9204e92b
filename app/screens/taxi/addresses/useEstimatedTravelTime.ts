import { useEffect, useState } from 'react';
import type { TaxiAddress } from '../../../travel/taxi/TaxiAddress';
import { fetchEstimatedTravelTime } from '../../../travel/taxi/taxiApi';

/** The driving time between two addresses in seconds. Undefined until known. */
export function useEstimatedTravelTime(from?: TaxiAddress, to?: TaxiAddress): number | undefined {
  const [seconds, setSeconds] = useState<number>();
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
  }, [from, to]);
  return seconds;
}
