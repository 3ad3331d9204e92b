import { useAtomValue, useStore } from 'jotai';
import { useCallback, useMemo } from 'react';
import { isEmptyArray, isSingleton } from '../../../core/decoding/lists';
import { randomUuid } from '../../../platform/randomUuid';
import type { FlexTicket } from '../../flex-tickets/FlexTicket';
import type { AddonType } from '../AddonType';
import type { Party } from '../Party';
import type { Passenger } from '../Passenger';
import { UnSaveablePassengerCategoryType } from '../PassengerCategory';
import { defaultAdultPassenger, isValidPassenger, maxNumberOfPassengers } from '../passengerRules';
import { passengersTravelPlannerAtom } from './passengersTravelPlannerAtom';
import { getUpdatedPassengersFromPreviousPassengers } from './refreshPreviousPassengers';
import { flexTicketChoiceAtom } from './useFlexTicketAtom';
import { useUsableFlexTicket } from './useUsableFlexTicket';

export interface TravelPlannerPassengers extends Party {
  passengerCompositionId: string;
}

/** The passengers for searches and prices. A usable flex ticket replaces them. */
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

/** Each function makes one change with one new composition id. */
export function useUpdateTravelPlannerPassengers() {
  const store = useStore();
  return useMemo(() => {
    const change = (part: { passengers?: Passenger[]; addons?: AddonType[] }) =>
      // A value, not an updater function, so that a stored selection that loads later can't replace it.
      store.set(passengersTravelPlannerAtom, {
        ...store.get(passengersTravelPlannerAtom),
        ...part,
        compositionId: randomUuid(),
      });
    const without = (id: string) =>
      store.get(passengersTravelPlannerAtom).passengers.filter((passenger) => passenger.id !== id);
    const setPassengers = (passengers: Passenger[]) => {
      // Unchanged passengers need no new prices.
      if (passengers !== store.get(passengersTravelPlannerAtom).passengers) change({ passengers });
      // Choosing several travellers overrules an earlier choice to go alone on a flex ticket.
      if (!isSingleton(passengers)) store.set(flexTicketChoiceAtom, (isWanted) => isWanted && undefined);
    };
    /** Does nothing when the maximum number of passengers is reached. */
    const add = (others: Passenger[], passenger: Passenger) => {
      if (others.length < maxNumberOfPassengers) setPassengers([...others, passenger]);
    };
    return {
      setPassengers,
      setAddons: (addons: AddonType[]) => change({ addons }),
      /** Nobody is added twice. */
      addPassenger: (passenger: Passenger) => add(without(passenger.id), passenger),
      /** If nobody is left, an adult is added: a search is always for somebody. */
      deletePassenger({ id }: Passenger) {
        const others = without(id);
        if (others.length === store.get(passengersTravelPlannerAtom).passengers.length) return; // wasn't on the journey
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
      // Set at once, so that nobody buys for the previous passengers while the update is being loaded.
      const known = previous.filter(isValidPassenger);
      if (!isEmptyArray(known)) setPassengers(known);
      const { compositionId } = store.get(passengersTravelPlannerAtom);
      const passengers = await getUpdatedPassengersFromPreviousPassengers(previous);
      // Skipped if other passengers were chosen or the user signed out meanwhile.
      if (store.get(passengersTravelPlannerAtom).compositionId === compositionId) setPassengers(passengers);
    },
    [store, setPassengers],
  );
  return { replacePassengersInState };
}
