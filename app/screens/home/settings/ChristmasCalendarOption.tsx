import { useFeatureFlag } from '../../../core/toggles/featureToggles';
import { CalendarOutline24Icon } from '../../../design-system/icons';
import { shortcutTexts } from '../shortcuts/shortcutTexts';
import { type SettingsOptionsProps, SettingsSwitch } from './SettingsSwitch';

/** Shown only while there is a Christmas calendar. */
export const ChristmasCalendarOption = (props: SettingsOptionsProps) =>
  useFeatureFlag('show-christmas-calendar-button') ? (
    <SettingsSwitch
      {...props}
      field="isChristmasCalendarEntranceVisible"
      header={shortcutTexts('christmas_calendar_settings')}
      icon={<CalendarOutline24Icon />}
    />
  ) : null;
