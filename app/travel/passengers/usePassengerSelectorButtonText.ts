import { getPartyText } from './getPartyText';
import { withoutBicycles } from './Party';
import { useTravelPlannerPassengers } from './planner-passengers/useTravelPlannerPassengers';

/** A short description of the travellers. With `isShort` it leaves out their add-ons. */
export function usePassengerSelectorButtonText(isShort: boolean, hasTavoBusOnOffer = false): string {
  const { passengers, addons } = useTravelPlannerPassengers();
  const party = { passengers, addons: isShort ? [] : addons };
  return getPartyText(hasTavoBusOnOffer ? withoutBicycles(party) : party);
}
