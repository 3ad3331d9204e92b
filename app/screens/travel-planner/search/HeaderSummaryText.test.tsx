import { act, screen } from '@testing-library/react-native';
import moment from 'moment-timezone';
import { setLanguage } from '../../../core/texts/currentLanguage';
import { renderWithApp } from '../../../testing/renderWithApp';
import { JourneyType } from '../../../travel/search/journeyState';
import { HeaderSummaryText } from './HeaderSummaryText';

afterEach(() => jest.useRealTimers());

test('starts a round trip from now on today’s date, also after midnight', async () => {
  setLanguage('no');
  moment.tz.setDefault('Europe/Oslo');
  jest.useFakeTimers({ now: new Date('2026-12-22T23:59:30+01:00') });
  const journeyState = {
    type: JourneyType.RoundTrip,
    departureSearchTime: { type: 'departNow' },
    returnSearchTime: { type: 'departAfter', datetime: moment('2026-12-27T12:00') },
  } as const;
  const place = { type: 'not-selected-place', value: '' } as const;
  await renderWithApp(<HeaderSummaryText fromSelection={place} toSelection={place} journeyState={journeyState} />);
  expect(screen.getByText(/^22\. /)).toBeOnTheScreen();
  await act(() => jest.advanceTimersByTime(60_000));
  expect(screen.getByText(/^23\. /)).toBeOnTheScreen();
});
