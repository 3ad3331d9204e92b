import { useBottomInset } from '../../../components/layout/useBottomInset';
import { createAnalyticsEvents } from '../../../core/analytics/createAnalyticsEvents';
import { canShowInspectionButtonForTrip } from '../../../travel/trips/inspectionRules';
import { isTripSeasonTicket } from '../../../travel/trips/itemKinds';
import type { Trip } from '../../../travel/trips/trip';
import { InspectionButton } from '../../inspection/entry/InspectionButton';
import { useRedrawAtInspectionTimes } from '../../inspection/entry/useRedrawAtInspectionTimes';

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

/** The button that shows a season or zone ticket's code, while the ticket can be inspected. */
export function Inspection({ trip, onPressInspection, scrollIsOnTop }: InspectionProps) {
  const bottom = useBottomInset();
  useRedrawAtInspectionTimes();
  if (!canShowInspectionButtonForTrip(trip)) return null;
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
