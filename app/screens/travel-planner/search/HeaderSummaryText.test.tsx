import { act, screen } from '@testing-library/react-native';
import moment from 'moment-timezone';
import { appStore } from '../../../core/state/appStore';
import { setLanguage } from '../../../core/texts/currentLanguage';
import { renderWithApp } from '../../../testing/renderWithApp';
import { AddonType } from '../../../travel/passengers/AddonType';
import { defaultAdultPassenger } from '../../../travel/passengers/passengerRules';
import { passengersTravelPlannerAtom } from '../../../travel/passengers/planner-passengers/passengersTravelPlannerAtom';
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

test('doesn’t enlarge three lines, which the header would cut off', async () => {
  const passengers = [defaultAdultPassenger];
  appStore.set(passengersTravelPlannerAtom, { passengers, addons: [AddonType.BICYCLE], compositionId: '' });
  await summarise({ type: JourneyType.SingleTrip, departureSearchTime: { type: 'departNow' } });
  expect(screen.getByText('Reis nå')).toHaveProp('maxFontSizeMultiplier', 1);
});
