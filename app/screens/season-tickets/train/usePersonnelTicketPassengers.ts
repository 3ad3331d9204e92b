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
  // If the request at the sign-in failed, it looks as if there were no rights.
  useEffect(useLoadPersonnelTicketRights(), []);
  return useMemo(() => (rights.state === 'hasValue' ? getPassengersFromRights(rights.contents) : []), [rights]);
}
