import type { Moment } from 'moment-timezone';
import { createContext, type ReactNode, useCallback, useContext, useMemo, useState } from 'react';
import { dataOwnerAtom } from '../../../core/session/userIdAtom';
import { useWhenTravellerLeaves } from '../../../core/session/useWhenTravellerLeaves';
import type { TaxiAddress } from '../../../travel/taxi/TaxiAddress';
import { usePollAbandonedPayment } from '../payment/usePollAbandonedPayment';

interface TaxiOrder {
  pickUpAddress: TaxiAddress | undefined;
  dropOffAddress: TaxiAddress | undefined;
  pickUpTime: Moment | undefined;
  /** Whether the time came from outside, for example from a journey search. */
  pickupTimeSetExternaly: boolean;
  displayAddress: string;
  textInputActive: boolean;
  /** Whether the address under the map's pin is being looked up. */
  isLoading: boolean;
  /** Whether the traveller is moving the map under the pin. */
  isDragging: boolean;
  showDatePicker: boolean;
  messageToCar: string | undefined;
}

const EMPTY: TaxiOrder = {
  pickUpAddress: undefined,
  dropOffAddress: undefined,
  pickUpTime: undefined,
  pickupTimeSetExternaly: false,
  displayAddress: '',
  textInputActive: false,
  isLoading: false,
  isDragging: false,
  showDatePicker: false,
  messageToCar: undefined,
};

function createSetters(set: (change: Partial<TaxiOrder>) => void) {
  const setter =
    <Name extends keyof TaxiOrder>(name: Name) =>
    (value: TaxiOrder[Name]) =>
      set({ [name]: value });
  return {
    setPickUpAddress: setter('pickUpAddress'),
    setDropOffAddress: setter('dropOffAddress'),
    setPickUpTime: setter('pickUpTime'),
    setPickupTimeSetExternaly: setter('pickupTimeSetExternaly'),
    setDisplayAddress: setter('displayAddress'),
    setTextInputActive: setter('textInputActive'),
    setIsLoading: setter('isLoading'),
    setIsDragging: setter('isDragging'),
    setShowDatePicker: setter('showDatePicker'),
    setMessageToCar: setter('messageToCar'),
  };
}

type TaxiContextValue = TaxiOrder & ReturnType<typeof createSetters> & { resetState: () => void };

const TaxiContext = createContext<TaxiContextValue | undefined>(undefined);

/** Holds the order in preparation for all taxi screens. */
export function TaxiContextProvider({ children }: { children: ReactNode }) {
  const [order, setOrder] = useState(EMPTY);
  const setters = useMemo(() => createSetters((change) => setOrder((last) => ({ ...last, ...change }))), []);
  const resetState = useCallback(() => setOrder(({ showDatePicker }) => ({ ...EMPTY, showDatePicker })), []);

  // Clears the order when another traveller signs in. Signing in to order, or again, keeps it.
  useWhenTravellerLeaves(() => setOrder(EMPTY), dataOwnerAtom);

  usePollAbandonedPayment();

  const value = useMemo(() => ({ ...order, ...setters, resetState }), [order, setters, resetState]);
  return <TaxiContext value={value}>{children}</TaxiContext>;
}

export function useTaxiContext(): TaxiContextValue {
  const context = useContext(TaxiContext);
  if (!context) throw new Error('useTaxiContext must be used within a TaxiContextProvider');
  return context;
}
