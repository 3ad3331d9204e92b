import { useEffect, useMemo } from 'react';
import { usePersonnelTicketRights } from '../../../travel/passengers/personnel-rights/personnelTicketRights';
import { useLoadPersonnelTicketRights } from '../../../travel/passengers/personnel-rights/personnelTicketRightsFetched';
import {
  getPassengersFromRights,
  type SeasonTicketPassenger,
} from '../../../travel/period-products/SeasonTicketPassenger';

/** The signed-in traveller, on each contract that gives a staff ticket. */
export function usePersonnelTicketPassengers(): SeasonTicketPassenger[] {
  const rights = usePersonnelTicketRights();
  // The answer at the sign-in may have been lost, which looks like having none.
  useEffect(useLoadPersonnelTicketRights(), []);
  return useMemo(() => (rights.state === 'hasValue' ? getPassengersFromRights(rights.contents) : []), [rights]);
}
