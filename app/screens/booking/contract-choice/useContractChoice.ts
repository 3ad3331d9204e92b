import { useState } from 'react';
import type { Passenger } from '../../../travel/passengers/Passenger';
import { isPersonnelTicketCategory } from '../../../travel/passengers/passengerRules';
import {
  useTravelPlannerPassengers,
  useUpdateTravelPlannerPassengers,
} from '../../../travel/passengers/planner-passengers/useTravelPlannerPassengers';
import { comparePersonnelTicketHoldersIds, getPersonnelTicketHoldersWithContractChoice } from './contractHolders';

const withContract = (passenger: Passenger, selectedContractUuid: string): Passenger => ({
  ...passenger,
  categories: passenger.categories.map((category) =>
    isPersonnelTicketCategory(category) ? { ...category, selectedContractUuid } : category,
  ),
});

/** Every holder has to choose here, although they all have a preset contract: travel on the wrong one is taxed. */
export function useContractChoice() {
  const { passengers } = useTravelPlannerPassengers();
  const { replacePassenger } = useUpdateTravelPlannerPassengers();
  const [chosen, setChosen] = useState<Record<string, string>>({});
  const holders = getPersonnelTicketHoldersWithContractChoice(passengers).sort((one, other) =>
    comparePersonnelTicketHoldersIds(one.id, other.id),
  );
  return {
    holders,
    getChosenContract: ({ id }: Passenger): string | undefined => chosen[id],
    isComplete: holders.every(({ id }) => chosen[id] !== undefined),
    choose(holder: Passenger, uuid: string) {
      if (chosen[holder.id] === uuid) return;
      setChosen((others) => ({ ...others, [holder.id]: uuid }));
      replacePassenger(holder.id, withContract(holder, uuid));
    },
  };
}

export type ContractChoice = ReturnType<typeof useContractChoice>;
