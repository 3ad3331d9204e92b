import { atom } from 'jotai';
import { isSingleton } from '../../../core/decoding/lists';
import { createAtom } from '../../../core/state/createAtom';
import { FlexTicketKeys } from '../../flex-tickets/FlexTicketKeys';
import { passengersTravelPlannerAtom } from './passengersTravelPlannerAtom';

/** What the traveller has answered when asked whether to use their flex ticket. */
export const flexTicketChoiceAtom = createAtom<boolean | undefined>({
  key: FlexTicketKeys.UseFlexTicketAtom,
  owner: 'traveller',
  default: undefined,
});

/**
 * Whether the traveller's flex ticket pays for the journey. The ticket is for one person, so a group only travels on it
 * if somebody chooses that.
 */
export const useFlexTicketAtom = atom(
  (get) => get(flexTicketChoiceAtom) ?? isSingleton(get(passengersTravelPlannerAtom).passengers),
  (_get, set, isWanted: boolean) => set(flexTicketChoiceAtom, isWanted),
);
