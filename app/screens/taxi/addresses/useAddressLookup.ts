import { useCallback, useEffect, useRef, useState } from 'react';
import type { TaxiAddress } from '../../../travel/taxi/TaxiAddress';
import { fetchAddressFromLatLng } from '../../../travel/taxi/taxiApi';

interface Position {
  latitude: number;
  longitude: number;
}

/**
 * Finds the door at a position. Only the newest question is answered, and none once `forget` is called or whoever asked has
 * gone.
 */
export function useAddressLookup() {
  const [sought, setSought] = useState<Position>();
  const newest = useRef(0);
  const forget = useCallback(() => {
    newest.current += 1;
    setSought(undefined);
  }, []);
  useEffect(() => forget, [forget]);
  const lookUp = useCallback(
    async (position: Position, onFound: (address: TaxiAddress) => void, onFailed?: () => void) => {
      newest.current += 1;
      const own = newest.current;
      setSought(position);
      const { latitude, longitude } = position;
      const address = await fetchAddressFromLatLng(String(latitude), String(longitude)).catch(() => undefined);
      if (newest.current !== own) return;
      setSought(undefined);
      if (address) onFound(address);
      else onFailed?.();
    },
    [],
  );
  return { sought, lookUp, forget };
}

export type AddressLookup = ReturnType<typeof useAddressLookup>;
