import moment from 'moment-timezone';
import { colors } from '../../../components/colors';
import { durationIsMoreThan24Hours, stringFormatDiff } from '../../../core/formatting/durations';
import { useRerenderEvery } from '../../../core/lifecycle/useRerenderEvery';
import { Text } from '../../../design-system/Text';
import { getTimeRemainingInDuration } from '../countdowns';
import { CountdownV2, type CountdownV2Props } from './CountdownV2';
import { ticketCardTexts } from './ticketCardTexts';

interface TimeRemainingProps extends Pick<CountdownV2Props, 'color' | 'onTicketStateChange' | 'size'> {
  validFrom: string;
  validTo: string;
}

/** The time until a ticket starts or ends: in days, and as a countdown on the last day. */
export function TimeRemaining({
  validFrom,
  validTo,
  onTicketStateChange,
  size = 'small',
  color = colors.actionGreen,
}: TimeRemainingProps) {
  useRerenderEvery(60_000);
  const [now, start, end] = [moment(), moment(validFrom), moment(validTo)];
  const relevantTime = (start.isAfter(now) ? start : end).toISOString();
  const remaining = getTimeRemainingInDuration(relevantTime);
  if (durationIsMoreThan24Hours(remaining)) {
    return (
      <Text variant={size === 'large' ? 'lg' : 'md'} fontWeight="bold" style={{ color }}>
        {`${stringFormatDiff(remaining)} ${ticketCardTexts('left')}`}
      </Text>
    );
  }
  return (
    <CountdownV2
      isActive={now.isBetween(start, end, undefined, '()')}
      relevantTime={relevantTime}
      onTicketStateChange={onTicketStateChange}
      size={size}
      color={color}
    />
  );
}
