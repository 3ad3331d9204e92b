import { useAtomValue, useStore } from 'jotai';
import { useCallback, useMemo } from 'react';
import { isEmptyArray, isSingleton } from '../../../core/decoding/lists';
import { randomUuid } from '../../../platform/randomUuid';
import { useFlexTicketAtom as isFlexTicketChosenAtom } from '../../flex-tickets/currentFlexTicket';
import type { FlexTicket } from '../../flex-tickets/FlexTicket';
import type { AddonType } from '../AddonType';
import type { Party } from '../Party';
import type { Passenger } from '../Passenger';
import { UnSaveablePassengerCategoryType } from '../PassengerCategory';
import { defaultAdultPassenger, isValidPassenger, maxNumberOfPassengers } from '../passengerRules';
import { passengersTravelPlannerAtom } from './passengersTravelPlannerAtom';
import { getUpdatedPassengersFromPreviousPassengers } from './refreshPreviousPassengers';
import { useUsableFlexTicket } from './useUsableFlexTicket';

export interface TravelPlannerPassengers extends Party {
  passengerCompositionId: string;
}

/** The selection that searches and offers use; a usable flex ticket takes its place. */
export function useTravelPlannerPassengers(): TravelPlannerPassengers {
  const { passengers, addons, compositionId } = useAtomValue(passengersTravelPlannerAtom);
  const flexTicket = useUsableFlexTicket();
  return useMemo(
    () => (flexTicket ? getFlexTicketView(flexTicket) : { passengers, addons, passengerCompositionId: compositionId }),
    [flexTicket, passengers, addons, compositionId],
  );
}

const getFlexTicketView = (ticket: FlexTicket): TravelPlannerPassengers => ({
  passengers: [
    {
      id: 'multi_ride_0',
      displayName: ticket.passengerDescription,
      categories: [
        {
          type: UnSaveablePassengerCategoryType.MultiRideTicket,
          salesSystemOrderId: ticket.saleSystemOrderId,
          ticketId: ticket.id,
          saleSystem: ticket.saleSystem ?? '',
          operatorId: ticket.saleSystemOperatorReference,
          productId: ticket.productId,
        },
      ],
    },
  ],
  addons: [],
  passengerCompositionId: 'FLEX_TICKET_COMPOSITION_ID',
});

/** Each operation is one change with one new composition id. */
export function useUpdateTravelPlannerPassengers() {
  const store = useStore();
  return useMemo(() => {
    const isAlone = () => isSingleton(store.get(passengersTravelPlannerAtom).passengers);
    const change = (part: { passengers?: Passenger[]; addons?: AddonType[] }) => {
      const wasAlone = isAlone();
      // A finished value, not a function: it stands even when the stored selection arrives later.
      store.set(passengersTravelPlannerAtom, {
        ...store.get(passengersTravelPlannerAtom),
        ...part,
        compositionId: randomUuid(),
      });
      if (isAlone() && !wasAlone) store.set(isFlexTicketChosenAtom, true);
    };
    const without = (id: string) =>
      store.get(passengersTravelPlannerAtom).passengers.filter((passenger) => passenger.id !== id);
    /** Whoever finds no room any more stays at home. */
    const add = (others: Passenger[], passenger: Passenger) => {
      if (others.length < maxNumberOfPassengers) change({ passengers: [...others, passenger] });
    };
    return {
      /** A flex ticket takes the place of all who travel, but only one of them along: it pays for nobody who isn't alone. */
      setPassengers(passengers: Passenger[]) {
        change({ passengers });
        if (!isAlone()) store.set(isFlexTicketChosenAtom, false);
      },
      setAddons: (addons: AddonType[]) => change({ addons }),
      /** Nobody travels, or pays, twice. */
      addPassenger: (passenger: Passenger) => add(without(passenger.id), passenger),
      /** A search is always for somebody. */
      deletePassenger({ id }: Passenger) {
        const others = without(id);
        change({ passengers: isEmptyArray(others) ? [defaultAdultPassenger] : others });
      },
      /** The new passenger moves to the end. */
      replacePassenger: (oldId: string, passenger: Passenger) => add(without(oldId), passenger),
    };
  }, [store]);
}

export function useReplacePassengersState() {
  const store = useStore();
  const { setPassengers } = useUpdateTravelPlannerPassengers();
  const replacePassengersInState = useCallback(
    async (previous: Passenger[]) => {
      // At once: while it is asked who may still travel, nobody is to buy for those of the last search.
      const known = previous.filter(isValidPassenger);
      if (!isEmptyArray(known)) setPassengers(known);
      const { compositionId } = store.get(passengersTravelPlannerAtom);
      const passengers = await getUpdatedPassengersFromPreviousPassengers(previous);
      // What was chosen since counts more. Nor are they anything for the next traveller.
      if (store.get(passengersTravelPlannerAtom).compositionId === compositionId) setPassengers(passengers);
    },
    [store, setPassengers],
  );
  return { replacePassengersInState };
}
