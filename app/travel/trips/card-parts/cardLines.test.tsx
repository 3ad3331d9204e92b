import moment from 'moment-timezone';
import { setLanguage } from '../../../core/texts/currentLanguage';
import { boughtTrip } from '../../../testing/boughtTrip';
import { renderWithApp } from '../../../testing/renderWithApp';
import type { Trip } from '../trip';
import { ValidityTextComponent } from './cardLines';

beforeAll(() => {
  moment.tz.setDefault('Europe/Oslo');
  setLanguage('no');
  jest.useFakeTimers({ now: new Date('2026-03-05T12:00:00+01:00') });
});
afterAll(() => jest.useRealTimers());

test.each([
  ['14:00:59', false, ['Avgang 5. mars 2026, kl. 14:00']],
  ['14:01:00', false, [/^Avgang 5\. mars, kl\. /, '14:00', '14:01']],
  ['14:01:00', true, [/^Avgang 5\. mars, kl\. /, '14:00', '14:01']],
  ['14:00:00', true, ['Avbestilt']],
])('a train that leaves at %s instead of 14:00 (cancelled: %s)', async (time, isCancelled, expected) => {
  const departureScheduled = '2026-03-05T14:00:00+01:00';
  const departureTime = `2026-03-05T${time}+01:00`;
  const trip = boughtTrip({ itinerary: { departureTime, legs: [{ departureScheduled }] } }) as unknown as Trip;
  const { getByText } = await renderWithApp(<ValidityTextComponent trip={trip} isCancelled={isCancelled} />);
  for (const text of expected) getByText(text);
});
