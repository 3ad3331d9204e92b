import type { FetchRequestState } from '../../../core/remoteData/FetchRequestState';
import { capitalizeFirstLetter } from '../../../core/texts/textCase';
import { Box } from '../../../design-system/Box';
import { Text } from '../../../design-system/Text';
import { TimePicker } from '../../../design-system/TimePicker';
import { pushSubscriptionTexts as text } from '../pushSubscriptionTexts';
import type { AvailableLine } from '../subscription/availableLines';
import { isZeroDaysSelected, type Weekdays } from '../subscription/weekdays';
import { AvailableLines } from './AvailableLines';
import { type HoursWindow, onEndTimeChanged, onStartTimeChanged } from './hoursWindow';
import { WeekdayChips } from './WeekdayChips';

interface SubscriptionSettingsContentProps {
  hours: HoursWindow;
  onHoursChanged: (change: (hours: HoursWindow) => HoursWindow) => void;
  weekdays: Weekdays;
  onWeekdaysChanged: (weekdays: Weekdays) => void;
  lines: FetchRequestState<AvailableLine[]>;
  lineIds: string[];
  onLineIdsChanged: (lineIds: string[]) => void;
}

export const SubscriptionSettingsContent = ({
  hours,
  onHoursChanged,
  weekdays,
  onWeekdaysChanged,
  lines,
  lineIds,
  onLineIdsChanged,
}: SubscriptionSettingsContentProps) => (
  <>
    <Heading>{text('when_do_you_want_push_notifications')}</Heading>
    <Box flexDirection="row" flexWrap="wrap" gap={2}>
      <TimePicker
        flexGrow={1}
        label={text('from')}
        value={hours.startTime}
        onChange={(time) => onHoursChanged((current) => onStartTimeChanged(time, current))}
      />
      <TimePicker
        flexGrow={1}
        label={capitalizeFirstLetter(text('to'))}
        value={hours.endTime}
        onChange={(time) => onHoursChanged((current) => onEndTimeChanged(time, current))}
      />
    </Box>
    <WeekdayChips weekdays={weekdays} onWeekdaysChanged={onWeekdaysChanged} />
    {isZeroDaysSelected(weekdays) ? null : (
      <>
        <Heading>{text('choose_train')}</Heading>
        <AvailableLines request={lines} lineIds={lineIds} onLineIdsChanged={onLineIdsChanged} />
      </>
    )}
  </>
);

const Heading = ({ children }: { children: string }) => (
  <Text variant="md" fontWeight="bold" accessibilityRole="header">
    {children}
  </Text>
);
