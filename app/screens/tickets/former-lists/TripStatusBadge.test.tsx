/*
 * Checks the badge's text for an upcoming, a completed and a cancelled ticket.
 */
import { screen } from '@testing-library/react-native';
import moment from 'moment-timezone';
import { renderWithApp } from '../../../testing/renderWithApp';
import { TripStatusBadge } from './TripStatusBadge';

// Fixes the clock 49 hours before the departure below, which gives "Om 2 dager" whatever day the
// test runs.
beforeEach(() => jest.useFakeTimers({ now: new Date('2026-12-22T10:00:00Z') }));
afterEach(() => jest.useRealTimers());

// The last row sets both flags, to show that cancelled wins over completed.
test.each([
  [{}, 'Om 2 dager'],
  [{ isCompleted: true }, 'Fullført reise'],
  [{ isCancelled: true, isCompleted: true, isSeasonOrZoneTicket: true }, 'Avbestilt billett'],
])('the badge of a trip that is %j says %s', async (state, expected) => {
  await renderWithApp(<TripStatusBadge departureTime={moment('2026-12-24T12:00:00+01:00')} {...state} />);
  expect(screen.getByText(expected)).toBeOnTheScreen();
});
