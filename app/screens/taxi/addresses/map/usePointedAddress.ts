import { useEffect, useRef, useState } from 'react';
import { Keyboard } from 'react-native';
import { useTries } from '../../../../core/remoteData/failedReads';
import type { Coordinate, MapRegion } from '../../../../platform/map/mapTypes';
import type { TaxiAddress } from '../../../../travel/taxi/TaxiAddress';
import { useTaxiContext } from '../../order/TaxiContextProvider';
import { useAddressLookup } from '../useAddressLookup';

/** Milliseconds without movement before the address is looked up. */
const REST = 50;

/** The address under the pin. Undefined while the map moves or the address is being looked up. */
export function usePointedAddress() {
  const { setIsDragging, setIsLoading } = useTaxiContext();
  const { sought, hasFailed, lookUp } = useAddressLookup();
  const [address, setAddress] = useState<TaxiAddress>();
  const [pointer, setPointer] = useState<Coordinate>();
  const [isMoving, setIsMoving] = useState(false);
  // While the map moves there is nothing to retry: it looks up the address when it stops.
  const tries = useTries(hasFailed && !isMoving);
  const isTouched = useRef(false);

  // Runs each time the map stops, and again when the network returns.
  useEffect(() => {
    if (!pointer) return;
    const settle = (found?: TaxiAddress) => {
      setAddress(found);
      setIsMoving(false);
      setIsDragging(false);
      setIsLoading(false);
    };
    const timer = setTimeout(() => {
      setIsLoading(true);
      lookUp(pointer, settle, settle);
    }, REST);
    return () => clearTimeout(timer);
  }, [pointer, lookUp, setIsDragging, setIsLoading, tries]);

  useEffect(
    () => () => {
      setIsDragging(false);
      setIsLoading(false);
    },
    [setIsDragging, setIsLoading],
  );

  return {
    address: isMoving || sought ? undefined : address,
    lastAddress: address,
    hasFailed,
    pointer,
    onTouchStart: () => {
      isTouched.current = true;
      Keyboard.dismiss();
    },
    // A tap triggers no region change, so it changes nothing.
    onRegionChange: () => {
      if (isMoving) return;
      setIsMoving(true);
      if (isTouched.current) setIsDragging(true);
    },
    onRegionChangeComplete: ({ latitude, longitude }: MapRegion) => {
      isTouched.current = false;
      setPointer({ latitude, longitude });
    },
  };
}
