import { useCallback, useEffect, useRef, useState } from 'react';
import type { TaxiAddress } from '../../../travel/taxi/TaxiAddress';
import { fetchAddressFromLatLng } from '../../../travel/taxi/taxiApi';

interface Position {
  latitude: number;
  longitude: number;
}

/** Finds the door at a position. Only the newest question is answered, and none once whoever asked has gone. */
export function useAddressLookup() {
  const [isLoading, setIsLoading] = useState(false);
  const newest = useRef(0);
  useEffect(
    () => () => {
      newest.current = -1;
    },
    [],
  );
  const lookUp = useCallback(
    async ({ latitude, longitude }: Position, onFound: (address: TaxiAddress) => void, onFailed?: () => void) => {
      newest.current += 1;
      const own = newest.current;
      setIsLoading(true);
      const address = await fetchAddressFromLatLng(String(latitude), String(longitude)).catch(() => undefined);
      if (newest.current !== own) return;
      setIsLoading(false);
      if (address) onFound(address);
      else onFailed?.();
    },
    [],
  );
  return { isLoading, lookUp };
}
