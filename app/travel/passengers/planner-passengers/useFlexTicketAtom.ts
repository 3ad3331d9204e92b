import { atom } from 'jotai';
import { isSingleton } from '../../../core/decoding/lists';
import { flexTicketChoiceAtom } from '../../flex-tickets/currentFlexTicket';
import { passengersTravelPlannerAtom } from './passengersTravelPlannerAtom';

/**
 * Whether the traveller's flex ticket pays for the journey. The ticket is for one person, so a group only travels on it
 * if somebody chooses that.
 */
export const useFlexTicketAtom = atom(
  (get) => get(flexTicketChoiceAtom) ?? isSingleton(get(passengersTravelPlannerAtom).passengers),
  (_get, set, isWanted: boolean) => set(flexTicketChoiceAtom, isWanted),
);
