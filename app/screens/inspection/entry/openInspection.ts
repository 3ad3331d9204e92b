import { MainAppRoute } from '../../../core/navigation/routes/MainAppRoute';
import type { useNavigation } from '../../../core/navigation/useNavigation';
import type { Trip } from '../../../travel/trips/trip';
import { inspectionEvents } from '../inspectionEvents';

const events: Record<string, () => void> = {
  'search-and-buy-screen': inspectionEvents.OPENED_INSPECTION_FROM_SEARCH_AND_BUY,
  'my-trips': inspectionEvents.OPENED_INSPECTION_FROM_MY_TRIPS,
  'home-screen': inspectionEvents.OPENED_INSPECTION_FROM_HOME_SCREEN,
  PDFView: inspectionEvents.OPENED_INSPECTION_FROM_PDF_VIEW,
};

export const getInspectionAnalyticsFunction = (fromLocation: string) => events[fromLocation];

export function openInspection(navigation: ReturnType<typeof useNavigation>, trip: Trip, fromLocation: string): void {
  getInspectionAnalyticsFunction(fromLocation)?.();
  navigation.navigate(MainAppRoute.TICKET_INSPECTION_SCREEN, { validations: trip.validations });
}
