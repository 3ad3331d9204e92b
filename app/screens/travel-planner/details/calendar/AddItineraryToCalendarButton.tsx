import type { StyleProp, ViewStyle } from 'react-native';
import { commonButtonTexts } from '../../../../components/commonButtonTexts';
import { MenuNavigationButton } from '../../../../components/MenuNavigationButton';
import { createAnalyticsEvents } from '../../../../core/analytics/createAnalyticsEvents';
import { CalendarManager } from '../../../../core/device/hostBridge';
import { doNothingAndReturnUndefined } from '../../../../core/storage/doNothingAndReturnUndefined';
import { CalendarOutline24Icon } from '../../../../design-system/icons';
import type { ItineraryV2 } from '../../api/itineraryV2';
import { constructTravelDescriptionForCalendar } from './constructTravelDescriptionForCalendar';

const analyticsEvents = createAnalyticsEvents('TP_ITINERARY_DETAILS_ADD_TO_CALENDAR');

interface AddItineraryToCalendarButtonProps {
  title: string;
  location: string;
  startTime: string;
  endTime: string;
  itinerary: ItineraryV2;
  style?: StyleProp<ViewStyle>;
}

export function AddItineraryToCalendarButton({
  title,
  location,
  startTime,
  endTime,
  itinerary,
  style,
}: AddItineraryToCalendarButtonProps) {
  const addToCalendar = () => {
    analyticsEvents.TP_ITINERARY_DETAILS_ADD_TO_CALENDAR();
    const description = constructTravelDescriptionForCalendar(itinerary);
    CalendarManager.addCalendarEvent(title, location, startTime, endTime, description).catch(
      doNothingAndReturnUndefined,
    );
  };
  return (
    <MenuNavigationButton
      text={commonButtonTexts('add_to_calendar_button')}
      icon={<CalendarOutline24Icon />}
      textVariant="sm"
      fontWeight="normal"
      onPress={addToCalendar}
      style={style}
    />
  );
}
