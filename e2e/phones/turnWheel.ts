import type { Phone } from './phone.ts';
import type { View } from './screen.ts';

/** Whether it is the phone's own wheel for dates and times. */
export const isWheel = ({ name }: View) => name === 'RNDatePicker';

/** Turns a wheel by the given minutes, within its range. */
export function turnWheel({ app }: Phone, wheel: View, minutes: number): void {
  const { date, minimumDate, maximumDate, id } = wheel.props as Record<string, string | undefined>;
  const toTime = (text = '') => Date.parse(text);
  const wanted = toTime(date) + 60_000 * minutes;
  const timestamp = Math.min(Math.max(wanted, toTime(minimumDate) || wanted), toTime(maximumDate) || wanted);
  if (id === undefined) {
    app.screen.send(wheel, 'topChange', { timestamp });
    return;
  }
  // Android's wheels report to all listeners, with their id.
  const tell = (event: string, told: object) => app.notify('RCTDeviceEventEmitter', 'emit', event, { id, ...told });
  tell('spinnerStateChange', { spinnerState: 'spinning' });
  tell('dateChange', { date: new Date(timestamp).toISOString(), dateString: '' });
  tell('spinnerStateChange', { spinnerState: 'idle' });
}
