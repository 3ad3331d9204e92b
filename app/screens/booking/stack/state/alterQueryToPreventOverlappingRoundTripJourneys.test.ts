import moment from 'moment-timezone';
import type { JourneyState } from '../../../../travel/search/journeyState';
import { alterQueryToPreventOverlappingRoundTripJourneys } from './alterQueryToPreventOverlappingRoundTripJourneys';

const at = (time: string) => moment(`2026-12-22T${time}:00`);
const roundTrip: JourneyState = {
  type: 'RoundTrip',
  departureSearchTime: { type: 'departNow' },
  returnSearchTime: { type: 'arriveBefore', datetime: at('10:00') },
};

test.each([
  ['09:59', 'arriveBefore', '10:00'],
  ['10:00', 'departAfter', '10:01'],
  ['11:30', 'departAfter', '11:31'],
])('after an arrival at %s the way back is searched with %s %s', (arrival, type, time) => {
  const query = { journeyState: roundTrip };
  const { journeyState } = alterQueryToPreventOverlappingRoundTripJourneys({ arrival: at(arrival).format() }, query);
  const returnTime = 'returnSearchTime' in journeyState ? journeyState.returnSearchTime : undefined;
  expect(returnTime).toMatchObject({ type });
  expect(returnTime && 'datetime' in returnTime && returnTime.datetime.format('HH:mm')).toBe(time);
});
