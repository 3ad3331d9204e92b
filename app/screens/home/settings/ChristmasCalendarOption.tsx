import type { SettingsState } from '../../../core/home-settings/SettingsState';
import { useFeatureFlag } from '../../../core/toggles/featureToggles';
import { CalendarOutline24Icon } from '../../../design-system/icons';
import { shortcutTexts } from '../shortcuts/shortcutTexts';
import { HomeScreenOption } from './HomeScreenOption';

interface ChristmasCalendarOptionProps {
  choice: SettingsState;
  onChange: (choice: SettingsState) => void;
}

/** There only while there is a calendar. */
export function ChristmasCalendarOption({ choice, onChange }: ChristmasCalendarOptionProps) {
  const hasCalendar = useFeatureFlag('show-christmas-calendar-button');
  const isVisible = choice.isChristmasCalendarEntranceVisible;
  return hasCalendar ? (
    <HomeScreenOption
      header={shortcutTexts('christmas_calendar_settings')}
      icon={<CalendarOutline24Icon />}
      checked={isVisible}
      onPress={() => onChange({ ...choice, isChristmasCalendarEntranceVisible: !isVisible })}
    />
  ) : null;
}
