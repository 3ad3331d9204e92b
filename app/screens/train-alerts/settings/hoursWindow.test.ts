import { formatClockTime, parseClockTime } from '../subscription/clockTime';
import { onEndTimeChanged, onStartTimeChanged } from './hoursWindow';

const change = (window: string, picker: 'start' | 'end', to: string | number) => {
  const [startTime, endTime] = window.split('–').map(parseClockTime);
  if (!startTime || !endTime) throw new Error(window);
  const former = picker === 'start' ? startTime : endTime;
  const time = typeof to === 'string' ? parseClockTime(to) : former.clone().add(to, 'minutes');
  const hours = (picker === 'start' ? onStartTimeChanged : onEndTimeChanged)(time, { startTime, endTime });
  return `${formatClockTime(hours.startTime)}–${formatClockTime(hours.endTime)}`;
};

test.each([
  ['08:00–09:00', 'start', '08:30', '08:30–09:00'],
  ['08:00–09:00', 'start', '09:00', '09:00–09:30'],
  ['22:00–23:00', 'start', '23:30', '23:30–23:59'],
  ['22:00–23:00', 'start', '23:45', '23:45–23:59'],
  ['01:00–02:00', 'end', '01:00', '00:30–01:00'],
  ['01:00–02:00', 'end', '00:30', '00:00–00:30'],
  ['01:00–02:00', 'end', '00:15', '00:00–00:15'],
  ['01:00–02:00', 'end', '00:00', '01:00–23:59'],
  // The arrows, which step over midnight
  ['22:00–23:30', 'end', 30, '22:00–23:59'],
  ['22:00–23:59', 'end', 30, '22:00–23:59'],
  ['00:00–00:15', 'end', -30, '00:00–00:15'],
  ['23:45–23:59', 'start', 30, '23:45–23:59'],
  ['00:15–02:00', 'start', -30, '00:00–02:00'],
] as const)('changes %s with the %s at %s to %s', (window, picker, to, result) => {
  expect(change(window, picker, to)).toBe(result);
});
