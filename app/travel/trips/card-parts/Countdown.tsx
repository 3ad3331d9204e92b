import moment from 'moment-timezone';
import { useEffect, useEffectEvent, useReducer } from 'react';
import type { StyleProp, TextStyle } from 'react-native';
import { Text } from '../../../design-system/Text';
import { formatTimeRemainingForCountdown, getTimeRemainingInMs } from '../countdowns';

interface CountdownProps {
  /** In the backend's date-time format. */
  to?: string | undefined;
  active?: boolean;
  style?: StyleProp<TextStyle>;
  /** Called once when the time is up, but not if it was already over at the start. */
  onTicketStateChange?: (() => void) | undefined;
}

/** Counts down to the start or end of an older ticket, in hours, minutes and seconds. */
export function Countdown({ to, active = false, style, onTicketStateChange }: CountdownProps) {
  const [, tick] = useReducer((count: number) => count + 1, 0);
  const report = useEffectEvent(() => onTicketStateChange?.());
  useEffect(() => {
    const isAhead = () => to !== undefined && moment(to).isAfter(moment());
    let isWaiting = isAhead();
    const timer = setInterval(() => {
      tick();
      if (!isWaiting || isAhead()) return;
      isWaiting = false;
      report();
    }, 1000);
    return () => clearInterval(timer);
  }, [to]);
  if (!to) return null;
  return (
    <Text
      variant="xl-display"
      color={active ? 'primaryGreen' : 'darkGrey'}
      style={[{ fontVariant: ['tabular-nums'] }, style]}
    >
      {formatTimeRemainingForCountdown(getTimeRemainingInMs(to))}
    </Text>
  );
}
