import { useMemo } from 'react';
import { usePersonnelTicketRights } from '../../../travel/passengers/personnel-rights/personnelTicketRights';
import {
  getPassengersFromRights,
  type SeasonTicketPassenger,
} from '../../../travel/period-products/SeasonTicketPassenger';

/** The signed-in traveller, on each contract that gives a staff ticket. */
export function usePersonnelTicketPassengers(): SeasonTicketPassenger[] {
  const rights = usePersonnelTicketRights();
  return useMemo(() => (rights.state === 'hasValue' ? getPassengersFromRights(rights.contents) : []), [rights]);
}
