import { createAnalyticsEvents } from '../../../core/analytics/createAnalyticsEvents';
import { TravelPlannerStackRoute } from '../../../core/navigation/routes/TravelPlannerStackRoute';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { AlertCard } from '../../../design-system/AlertCard';
import type { TravelPlannerDeviationMessage, TravelPlannerMessage } from '../../../travel/itineraries/plannerMessages';
import { searchResultTexts } from './searchResultTexts';

const analyticsEvents = createAnalyticsEvents('TP_TRAFFIC_MESSAGE_BOX_CLICKED');

export interface TrafficMessagesProps {
  travelAdvices: TravelPlannerMessage[];
  plannedDeviationMessages: TravelPlannerDeviationMessage[];
  unexpectedDeviationMessages: TravelPlannerMessage[];
}

export function getEllipsisText(
  [advice]: TravelPlannerMessage[],
  [planned]: TravelPlannerDeviationMessage[],
  [unexpected]: TravelPlannerMessage[],
): string {
  if (advice) return advice.title;
  if (unexpected) return unexpected.description;
  return planned ? `${planned.title}. ${planned.description}` : '';
}

/** Summarises the messages of a search in one line. */
export function TrafficMessages(messages: TrafficMessagesProps) {
  const { travelAdvices, plannedDeviationMessages, unexpectedDeviationMessages } = messages;
  const navigation = useNavigation();
  const isImportant = travelAdvices.length + unexpectedDeviationMessages.length > 0;
  const count = travelAdvices.length + plannedDeviationMessages.length + unexpectedDeviationMessages.length;
  const screenTitle = searchResultTexts(isImportant ? 'important_information' : 'information');
  return (
    <AlertCard
      variant={isImportant ? 'warning' : 'info'}
      title={screenTitle}
      rightLabel={`${count} ${searchResultTexts('messages')(count)}`}
      marginTop={2}
      accessibilityLabel={`${searchResultTexts('see')} ${screenTitle}`}
      onPress={() => {
        navigation.navigate(TravelPlannerStackRoute.TRAFFIC_MESSAGES, { ...messages, screenTitle });
        analyticsEvents.TP_TRAFFIC_MESSAGE_BOX_CLICKED();
      }}
    >
      {getEllipsisText(travelAdvices, plannedDeviationMessages, unexpectedDeviationMessages)}
    </AlertCard>
  );
}
