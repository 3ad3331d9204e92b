import { AddonType } from './AddonType';
import type { Passenger } from './Passenger';

/** Who and what travels. A purchase keeps those for whom it was priced, whatever becomes of the search. */
export interface Party {
  passengers: Passenger[];
  addons: AddonType[];
}

export const noParty: Party = { passengers: [], addons: [] };

/** On the operator's own buses a bicycle is something to buy, and stands on a line of its own. */
export const withoutBicycles = <Of extends Party>(party: Of): Of => ({
  ...party,
  addons: party.addons.filter((type) => type !== AddonType.BICYCLE),
});
