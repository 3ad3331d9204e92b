import { Box } from '../../../design-system/Box';
import { ChoiceChip } from '../../../design-system/ChoiceChip';
import { StaticAlert } from '../../../design-system/StaticAlert';
import { pushSubscriptionTexts as text } from '../pushSubscriptionTexts';
import {
  formatWeekdays,
  getWeekdayText,
  isZeroDaysSelected,
  WEEKDAY_NAMES,
  type Weekday,
  type Weekdays,
} from '../subscription/weekdays';

interface WeekdayChipsProps {
  weekdays: Weekdays;
  onWeekdaysChanged: (weekdays: Weekdays) => void;
}

export function WeekdayChips({ weekdays, onWeekdaysChanged }: WeekdayChipsProps) {
  const handleDayPressed = (day: Weekday) => onWeekdaysChanged({ ...weekdays, [day]: !weekdays[day] });
  const summary = formatWeekdays({ weekdays, printIndividualDays: true }) || text('none');
  return (
    <Box gap={2}>
      <Box
        role="group"
        accessibilityLabel={`${text('days')} ${text('chosen')} ${summary}`}
        flexDirection="row"
        flexWrap="wrap"
        gap={1}
      >
        {WEEKDAY_NAMES.map((day) => (
          <ChoiceChip
            key={day}
            variant="floating"
            size="sm"
            paddingHorizontal={1}
            isChecked={weekdays[day]}
            onChange={() => handleDayPressed(day)}
          >
            {getWeekdayText(day)}
          </ChoiceChip>
        ))}
      </Box>
      {isZeroDaysSelected(weekdays) ? <StaticAlert variant="error">{text('no_days_error')}</StaticAlert> : null}
    </Box>
  );
}
