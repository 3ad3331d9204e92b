import { useRerenderEvery } from '../../../core/lifecycle/useRerenderEvery';
import { useFeatureFlag } from '../../../core/toggles/featureToggles';
import type { TicketListItem } from '../../../travel/trips/ticketListItem';
import { getActiveOneLeggedBergensbanenTrips } from './getActiveOneLeggedBergensbanenTrips';
import { LinkToBergensbanenMenu } from './LinkToBergensbanenMenu';

const MINUTE = 60_000;

/** Links to the café's menu while the traveller is on a train that has a café. */
export function BergensbanenOnBoard({ activeTicketsAndTrips }: { activeTicketsAndTrips: TicketListItem[] }) {
  useRerenderEvery(MINUTE);
  const isOn = useFeatureFlag('show-on-board-menu-link');
  const isOnBoard = getActiveOneLeggedBergensbanenTrips(activeTicketsAndTrips).length > 0;
  return isOn && isOnBoard ? <LinkToBergensbanenMenu /> : null;
}
