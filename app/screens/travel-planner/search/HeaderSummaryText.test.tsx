import { act, screen } from '@testing-library/react-native';
import moment from 'moment-timezone';
import { setLanguage } from '../../../core/texts/currentLanguage';
import { renderWithApp } from '../../../testing/renderWithApp';
import { type JourneyState, JourneyType } from '../../../travel/search/journeyState';
import { HeaderSummaryText } from './HeaderSummaryText';

beforeEach(() => {
  setLanguage('no');
  moment.tz.setDefault('Europe/Oslo');
});
afterEach(() => jest.useRealTimers());

async function summarise(journeyState: JourneyState): Promise<void> {
  const place = { type: 'not-selected-place', value: '' } as const;
  await renderWithApp(<HeaderSummaryText fromSelection={place} toSelection={place} journeyState={journeyState} />);
}

test('starts a round trip from now on today’s date, also after midnight', async () => {
  jest.useFakeTimers({ now: new Date('2026-12-22T23:59:30+01:00') });
  await summarise({
    type: JourneyType.RoundTrip,
    departureSearchTime: { type: 'departNow' },
    returnSearchTime: { type: 'departAfter', datetime: moment('2026-12-27T12:00') },
  });
  expect(screen.getByText(/^22\. /)).toBeOnTheScreen();
  await act(() => jest.advanceTimersByTime(60_000));
  expect(screen.getByText(/^23\. /)).toBeOnTheScreen();
});

test.each([
  ['departNow', /^Reis nå, /],
  ['departAfter', /^23\. des\., 08:00, /],
  ['arriveBefore', /^Ankomst: 23\. des\., 08:00, /],
] as const)('says what the time of a single trip means: %s', async (type, text) => {
  const departureSearchTime = { type, datetime: moment('2026-12-23T08:00') };
  await summarise({ type: JourneyType.SingleTrip, departureSearchTime });
  expect(screen.getByText(text)).toBeOnTheScreen();
});
