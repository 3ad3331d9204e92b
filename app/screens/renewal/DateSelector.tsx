import type { Moment } from 'moment-timezone';
import { useState } from 'react';
import { createAnalyticsEvents } from '../../core/analytics/createAnalyticsEvents';
import { Box } from '../../design-system/Box';
import { Heading } from '../../design-system/Heading';
import { Radio, RadioGroup } from '../../design-system/RadioGroup';
import { Text } from '../../design-system/Text';
import { DateSelection } from '../period-purchase/start-time/DateSelection';
import { parseTicketEnd } from './parseTicketEnd';
import { renewTicketTexts as text } from './renewTicketTexts';

const events = createAnalyticsEvents('SELECT_ANOTHER_START_TIME_SELECTED');

interface DateSelectorProps {
  currentTime: Moment;
  /** Resolves with whether the ticket begins then. */
  onChangeCurrentTime: (start: Moment) => Promise<boolean>;
  validToDateOfPreviousSeasonTicket?: string | undefined;
}

/** Treats two starts as the same if they are in the same minute or both have passed, which means "now". */
const isSameStart = (one: Moment, other: Moment) => one.isSame(other, 'minute') || !(one.isAfter() || other.isAfter());

/** Lets a renewed ticket start right after the old one, or at another time. */
export function DateSelector({
  currentTime,
  onChangeCurrentTime,
  validToDateOfPreviousSeasonTicket,
}: DateSelectorProps) {
  const [isPresetChosen, setIsPresetChosen] = useState(true);
  const end = parseTicketEnd(validToDateOfPreviousSeasonTicket);
  const choose = async (value: string) => {
    const isPreset = value === 'preset';
    if (isPreset === isPresetChosen) return;
    setIsPresetChosen(isPreset);
    if (!isPreset) events.SELECT_ANOTHER_START_TIME_SELECTED();
    else if (end && !isSameStart(currentTime, end)) setIsPresetChosen(await onChangeCurrentTime(end));
  };
  return (
    <Box gap={2}>
      {end ? (
        <>
          <Heading variant="sm" fontWeight="bold">
            {text('choose_start_time')}
          </Heading>
          <RadioGroup
            name={text('choose_start_time')}
            flexDirection="column"
            value={isPresetChosen ? 'preset' : 'other'}
            onChange={choose}
          >
            <Radio value="preset">
              <Text variant="sm">{text(end.isBefore() ? 'now' : 'startWhenExpires')}</Text>
            </Radio>
            <Radio value="other">
              <Text variant="sm">{text('selectAnotherTime')}</Text>
            </Radio>
          </RadioGroup>
        </>
      ) : null}
      {end && isPresetChosen ? null : (
        <DateSelection
          showLabel={!end}
          selectedTime={currentTime}
          onDatetimeChanged={onChangeCurrentTime}
          originForTracking="renew-ticket"
        />
      )}
    </Box>
  );
}
