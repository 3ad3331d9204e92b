import { AddonType } from './AddonType';
import type { Passenger } from './Passenger';

/** The travellers and what they bring. A purchase keeps the party it was priced for, even if the search changes. */
export interface Party {
  passengers: Passenger[];
  addons: AddonType[];
}

export const noParty: Party = { passengers: [], addons: [] };

/** On the operator's own buses a bicycle is sold separately and listed on its own line. */
export const withoutBicycles = <Of extends Party>(party: Of): Of => ({
  ...party,
  addons: party.addons.filter((type) => type !== AddonType.BICYCLE),
});
