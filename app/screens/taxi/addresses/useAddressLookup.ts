import { useCallback, useState } from 'react';
import { useLatestRequest } from '../../../core/lifecycle/latestRequest';
import type { TaxiAddress } from '../../../travel/taxi/TaxiAddress';
import { fetchAddressFromLatLng } from '../../../travel/taxi/taxiApi';

interface Position {
  latitude: number;
  longitude: number;
}

/** Finds the address at a position. Only the latest lookup counts; `forget` and unmounting cancel it. */
export function useAddressLookup() {
  const [sought, setSought] = useState<Position>();
  const [hasFailed, setHasFailed] = useState(false);
  const latestRequest = useLatestRequest();
  const forget = useCallback(() => {
    latestRequest.end();
    setSought(undefined);
    setHasFailed(false);
  }, [latestRequest]);
  const lookUp = useCallback(
    async (position: Position, onFound: (address: TaxiAddress) => void, onFailed?: () => void) => {
      const isNewest = latestRequest.begin();
      setSought(position);
      setHasFailed(false);
      const { latitude, longitude } = position;
      const address = await fetchAddressFromLatLng(String(latitude), String(longitude)).catch(() => undefined);
      if (!isNewest()) return;
      setSought(undefined);
      setHasFailed(!address);
      if (address) onFound(address);
      else onFailed?.();
    },
    [latestRequest],
  );
  return { sought, hasFailed, lookUp, forget };
}

export type AddressLookup = ReturnType<typeof useAddressLookup>;
