import { atom } from 'jotai';
import { createAtom } from '../../core/state/createAtom';

/** What the planner reads of a flex ticket. */
export interface FlexTicket {
  id: string;
  passengerDescription: string;
  totalNumberOfRides: number;
  saleSystemOrderId: string;
  saleSystem?: string | undefined;
  saleSystemOperatorReference?: string | undefined;
  productId?: string | undefined;
}

/** The ticket that is valid between the places of the search. There are no flex tickets to travel on yet. */
export const currentFlexTicketSelector = atom<FlexTicket | undefined>(undefined);

/** Whether the journey is to be paid with that ticket. */
export const useFlexTicketAtom = createAtom<boolean>({ key: 'use-flex-ticket-atom', default: true });
