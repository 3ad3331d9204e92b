import type { StyleProp, ViewStyle } from 'react-native';
import { MenuNavigationButton } from '../../../../components/buttons/MenuNavigationButton';
import { createAnalyticsEvents } from '../../../../core/analytics/createAnalyticsEvents';
import { CalendarManager } from '../../../../core/device/hostBridge';
import { doNothingAndReturnUndefined } from '../../../../core/storage/doNothingAndReturnUndefined';
import { CalendarOutline24Icon } from '../../../../design-system/icons';
import type { ItineraryV2 } from '../../../../travel/itineraries/itineraryV2';
import { calendarTexts } from './calendarTexts';
import { constructTravelDescriptionForCalendar } from './constructTravelDescriptionForCalendar';

const analyticsEvents = createAnalyticsEvents('TP_ITINERARY_DETAILS_ADD_TO_CALENDAR');

interface AddItineraryToCalendarButtonProps {
  startTime: string;
  endTime: string;
  itinerary: Pick<ItineraryV2, 'legs'> & Record<'from' | 'to', { displayName: string }>;
  /** Reports the press to analytics; by default as one on a journey that isn't bought yet. */
  track?: () => void;
  style?: StyleProp<ViewStyle>;
}

export function AddItineraryToCalendarButton({
  startTime,
  endTime,
  itinerary,
  track = analyticsEvents.TP_ITINERARY_DETAILS_ADD_TO_CALENDAR,
  style,
}: AddItineraryToCalendarButtonProps) {
  const addToCalendar = () => {
    track();
    const [from, to] = [itinerary.from.displayName, itinerary.to.displayName];
    const description = constructTravelDescriptionForCalendar(itinerary);
    CalendarManager.addCalendarEvent(calendarTexts('title')(from, to), from, startTime, endTime, description).catch(
      doNothingAndReturnUndefined,
    );
  };
  return (
    <MenuNavigationButton
      text={calendarTexts('add_to_calendar_button')}
      icon={<CalendarOutline24Icon />}
      textVariant="sm"
      fontWeight="normal"
      onPress={addToCalendar}
      style={style}
    />
  );
}
