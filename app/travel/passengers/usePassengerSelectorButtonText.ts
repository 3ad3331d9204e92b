import { getPartyText } from './getPartyText';
import { withoutBicycles } from './Party';
import { useTravelPlannerPassengers } from './planner-passengers/useTravelPlannerPassengers';

/** The search's selection in a few words; the first flag shortens it to the passengers. */
export function usePassengerSelectorButtonText(isShort: boolean, hasTavoBusOnOffer = false): string {
  const { passengers, addons } = useTravelPlannerPassengers();
  const party = { passengers, addons: isShort ? [] : addons };
  return getPartyText(hasTavoBusOnOffer ? withoutBicycles(party) : party);
}
