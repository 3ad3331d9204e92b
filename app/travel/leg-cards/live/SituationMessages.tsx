import type { StyleProp, ViewStyle } from 'react-native';
import { createAnalyticsEvents } from '../../../core/analytics/createAnalyticsEvents';
import { MainAppRoute } from '../../../core/navigation/routes/MainAppRoute';
import { TravelPlannerStackRoute } from '../../../core/navigation/routes/TravelPlannerStackRoute';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { AlertCard } from '../../../design-system/AlertCard';
import { Box } from '../../../design-system/Box';
import type { Line } from '../../legs/Line';
import { findHighestSeverity, type SituationMessage } from '../../legs/SituationMessage';
import { SituationMessageSeverity } from '../../legs/SituationMessageSeverity';
import { situationMessageTexts } from './situationMessageTexts';

const analyticsEvents = createAnalyticsEvents('TP_AGGREGATED_LEG_MESSAGE_CLICKED');

interface AggregatedSituationMessagesProps {
  messages: SituationMessage[];
  line?: Pick<Line, 'name' | 'serviceDestination'> | undefined;
}

interface SituationMessagesProps extends AggregatedSituationMessagesProps {
  style?: StyleProp<ViewStyle>;
}

export const SituationMessages = ({ style, ...props }: SituationMessagesProps) =>
  props.messages.length > 0 ? (
    <Box marginTop={2} style={style}>
      <AggregatedSituationMessages {...props} />
    </Box>
  ) : null;

/** One card for all messages, which opens the list of them. */
export function AggregatedSituationMessages({ messages, line }: AggregatedSituationMessagesProps) {
  const navigation = useNavigation();
  const isWarning = findHighestSeverity(messages) === SituationMessageSeverity.WARN;
  const label = situationMessageTexts(isWarning ? 'important_information' : 'information');
  const title = line ? [line.name, line.serviceDestination].filter(Boolean).join(' ') : label;
  const openList = () => {
    analyticsEvents.TP_AGGREGATED_LEG_MESSAGE_CLICKED();
    navigation.navigate(MainAppRoute.TRAVEL_PLANNER_STACK, {
      screen: TravelPlannerStackRoute.LEG_SITUATION_MESSAGES,
      params: { messages, title },
    });
  };
  const shownTitle = `${label} (${messages.length})`;
  return (
    <AlertCard
      variant={isWarning ? 'warning' : 'info'}
      title={shownTitle}
      accessibilityLabel={`${situationMessageTexts('see')} ${shownTitle}`}
      onPress={openList}
    />
  );
}
