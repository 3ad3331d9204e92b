import { MainAppRoute } from '../../../core/navigation/routes/MainAppRoute';
import type { useNavigation } from '../../../core/navigation/useNavigation';
import { isContractType } from '../../../travel/trips/itemKinds';
import type { Ticket } from '../../../travel/trips/olderTicket';
import { inspectionEvents } from '../inspectionEvents';
import type { InspectableItem } from './getValidTickets';

const events: Record<string, () => void> = {
  'search-and-buy-screen': inspectionEvents.OPENED_INSPECTION_FROM_SEARCH_AND_BUY,
  'my-trips': inspectionEvents.OPENED_INSPECTION_FROM_MY_TRIPS,
  'home-screen': inspectionEvents.OPENED_INSPECTION_FROM_HOME_SCREEN,
  PDFView: inspectionEvents.OPENED_INSPECTION_FROM_PDF_VIEW,
};

export const getInspectionAnalyticsFunction = (fromLocation: string) => events[fromLocation];

export function openInspection(
  navigation: ReturnType<typeof useNavigation>,
  item: Exclude<InspectableItem, Ticket>,
  fromLocation: string,
): void {
  getInspectionAnalyticsFunction(fromLocation)?.();
  if (isContractType(item)) navigation.navigate(MainAppRoute.ID_TICKET_INSPECTION_SCREEN, { contract: item });
  else navigation.navigate(MainAppRoute.TICKET_INSPECTION_SCREEN, item);
}
