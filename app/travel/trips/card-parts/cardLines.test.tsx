import { act } from '@testing-library/react-native';
import moment from 'moment-timezone';
import { setLanguage } from '../../../core/texts/currentLanguage';
import { boughtTrip } from '../../../testing/boughtTrip';
import { renderWithApp } from '../../../testing/renderWithApp';
import { canShowInspectionButtonForTrip } from '../inspectionRules';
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
])('shows a train that leaves at %s instead of 14:00 (cancelled: %s)', async (time, isCancelled, expected) => {
  const departureScheduled = '2026-03-05T14:00:00+01:00';
  const departureTime = `2026-03-05T${time}+01:00`;
  const trip = boughtTrip({ itinerary: { departureTime, legs: [{ departureScheduled }] } }) as unknown as Trip;
  const { getByText, queryByLabelText } = await renderWithApp(
    <ValidityTextComponent trip={trip} isCancelled={isCancelled} />,
  );
  for (const text of expected) getByText(text, { includeHiddenElements: true });
  if (expected.length > 1) expect(queryByLabelText('Avgang 5. mars, kl.\u00A014:01')).toBeOnTheScreen();
});

test.each([
  ['2026-03-05T14:00:00+01:00', 'Avgang i dag, kl. 14:00'],
  ['2026-03-06T00:05:00+01:00', 'Avgang i morgen, kl. 00:05'],
  ['2026-03-07T14:00:00+01:00', 'Avgang 7. mars 2026, kl. 14:00'],
])('hasNearDays names today and tomorrow: %s', async (departure, expected) => {
  const legs = [{ departureScheduled: departure }];
  const trip = boughtTrip({
    earliestValidFrom: departure,
    latestValidTo: moment(departure).add(1, 'hour').format(),
    itinerary: { departureTime: departure, legs },
  });
  const { getByText } = await renderWithApp(<ValidityTextComponent trip={trip as unknown as Trip} hasNearDays />);
  getByText(expected);
});

test.each([
  [['FULLY_CANCELLED'], / Innstilt$/],
  [['NOT_CANCELLED', 'FULLY_CANCELLED'], / Delvis innstilt$/],
  [['NOT_CANCELLED'], /kl\. 14:00$/],
])('shows before departure that the rides are %j', async (statuses, expected) => {
  const departureScheduled = '2026-03-05T14:00:00+01:00';
  const legs = statuses.map((cancellationStatus) => ({ mode: 'TRAIN', departureScheduled, cancellationStatus }));
  const trip = boughtTrip({ itinerary: { departureTime: departureScheduled, legs } }) as unknown as Trip;
  const { root, rerender } = await renderWithApp(<ValidityTextComponent trip={trip} hasNearDays />);
  expect(root).toHaveTextContent(expected);
  await rerender(<ValidityTextComponent trip={trip} isCancelled />);
  expect(root).toHaveTextContent('Avbestilt');
});

test.each([
  ['FULLY_CANCELLED', 'Avgang 5. mars 2026, kl. 10:00 Innstilt'],
  ['NOT_CANCELLED', 'Fullført 5. mars 2026, kl. 11:00'],
])('the status of a past journey whose train was %s', async (cancellationStatus, expected) => {
  const at = (hour: number) => `2026-03-05T${hour}:00:00+01:00`;
  const itinerary = {
    departureTime: at(10),
    legs: [{ mode: 'TRAIN', departureScheduled: at(10), cancellationStatus }],
  };
  const trip = boughtTrip({ earliestValidFrom: at(10), latestValidTo: at(11), itinerary }) as unknown as Trip;
  const { root } = await renderWithApp(<ValidityTextComponent trip={trip} />);
  expect(root).toHaveTextContent(expected);
});

test('a ticket for a train an hour late stays valid until the train’s real arrival', async () => {
  const at = (time: string) => `2026-03-05T${time}:00+01:00`;
  const itinerary = {
    departureTime: at('11:15'),
    arrivalTime: at('12:15'),
    legs: [{ departureScheduled: at('10:15'), arrivalScheduled: at('11:15') }],
  };
  const trip = boughtTrip({ earliestValidFrom: at('10:15'), latestValidTo: at('11:15'), itinerary }) as unknown as Trip;
  const { getByText } = await renderWithApp(<ValidityTextComponent trip={trip} hasNearDays />);
  getByText(/^Avgang i dag, kl\. /);
  getByText('11:15');
  expect(canShowInspectionButtonForTrip(trip)).toBe(true);
  await act(() => jest.advanceTimersByTime(16 * 60_000));
  getByText('Fullført 5. mars 2026, kl. 12:15');
});
