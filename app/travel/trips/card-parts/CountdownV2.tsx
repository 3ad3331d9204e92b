import { useEffect, useEffectEvent, useState } from 'react';
import { Text } from '../../../design-system/Text';
import { formatTimeRemainingForCountdown, getTimeRemainingInMs } from '../countdowns';
import { ticketCardTexts } from './ticketCardTexts';

export interface CountdownV2Props {
  isActive: boolean;
  /** In the backend's date-time format. */
  relevantTime: string;
  /** Called once when the time is up. */
  onTicketStateChange?: (() => void) | undefined;
  size?: 'small' | 'large';
  /** A colour value, not a name from the theme. */
  color?: string | undefined;
}

export function CountdownV2({ isActive, relevantTime, onTicketStateChange, size, color }: CountdownV2Props) {
  const [remaining, setRemaining] = useState(() => getTimeRemainingInMs(relevantTime));
  /** Returns whether there is a callback. */
  const report = useEffectEvent((): boolean => {
    onTicketStateChange?.();
    return onTicketStateChange !== undefined;
  });
  useEffect(() => {
    setRemaining(getTimeRemainingInMs(relevantTime));
    const timer = setInterval(() => {
      const left = getTimeRemainingInMs(relevantTime);
      setRemaining(left);
      if (left <= 0 && report()) clearInterval(timer);
    }, 1000);
    return () => clearInterval(timer);
  }, [relevantTime]);
  const shown = formatTimeRemainingForCountdown(remaining);
  return (
    <Text
      variant={size === 'large' ? 'lg' : 'md'}
      fontWeight="bold"
      color={isActive ? 'primaryGreen' : 'darkGrey'}
      accessible
      accessibilityLabel={`${ticketCardTexts('countdown')}: ${shown}`}
      style={[{ fontVariant: ['tabular-nums'] }, color !== undefined && { color }]}
    >
      {shown}
    </Text>
  );
}
