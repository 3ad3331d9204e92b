import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { createAnalyticsEvents } from '../../../core/analytics/createAnalyticsEvents';
import { canShowInspectionButtonForTrip } from '../../../travel/trips/canShowInspectionButton';
import { isTripSeasonTicket } from '../../../travel/trips/itemKinds';
import { tripTicketsOnCurrentDevice } from '../../../travel/trips/ticketsOnThisPhone';
import type { Trip } from '../../../travel/trips/trip';
import { isTripExpired } from '../../../travel/trips/tripTimes';
import { InspectionButton } from '../../inspection/entry/InspectionButton';
import { useRedrawWhenTicketsOpen } from '../../inspection/entry/useRedrawWhenTicketsOpen';

const events = createAnalyticsEvents(
  'OPENED_INSPECTION_FROM_SEASON_DETAILS',
  'MY_TRIPS_SEASON_INSPECTION_FROM_DETAILS',
  'OPENED_INSPECTION_FROM_ZONE_DETAILS',
  'MY_TRIPS_ZONE_INSPECTION_FROM_DETAILS',
);

interface InspectionProps {
  trip: Trip;
  onPressInspection: () => void;
  scrollIsOnTop: boolean;
}

/**
 * A phone whose clock is fast takes a ticket that holds for an ended one. As long as it is among the active ones it can be
 * shown; its own screen tells that it is over.
 */
const mayStillHold = (trip: Trip): boolean => isTripExpired(trip) && tripTicketsOnCurrentDevice(trip);

/** One press from the details of a ticket that the traveller holds to its code, while it may be shown. */
export function Inspection({ trip, onPressInspection, scrollIsOnTop }: InspectionProps) {
  const { bottom } = useSafeAreaInsets();
  useRedrawWhenTicketsOpen();
  if (!canShowInspectionButtonForTrip(trip) && !mayStillHold(trip)) return null;
  const open = () => {
    onPressInspection();
    if (isTripSeasonTicket(trip)) {
      events.OPENED_INSPECTION_FROM_SEASON_DETAILS();
      events.MY_TRIPS_SEASON_INSPECTION_FROM_DETAILS();
    } else {
      events.OPENED_INSPECTION_FROM_ZONE_DETAILS();
      events.MY_TRIPS_ZONE_INSPECTION_FROM_DETAILS();
    }
  };
  return (
    <InspectionButton onPress={open} scrollIsOnTop={scrollIsOnTop} style={{ bottom: bottom + 12 }} ground="cloudy" />
  );
}
