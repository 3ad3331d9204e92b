import { useActiveTrips } from '../../../travel/trips/trips-state/activeTrips';
import { getValidTickets } from './getValidTickets';

export const useHasInspectionButton = (): boolean => getValidTickets(useActiveTrips()).length > 0;
