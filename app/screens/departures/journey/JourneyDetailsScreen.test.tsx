import { act, screen } from '@testing-library/react-native';
import moment from 'moment-timezone';
import { setLanguage } from '../../../core/texts/currentLanguage';
import { fakeNetwork, jsonResponse } from '../../../testing/fakeNetwork';
import { renderInStack } from '../../../testing/renderInStack';
import { JourneyDetailsScreen } from './JourneyDetailsScreen';

const at = (time: string) => `2026-12-22T${time}:00+01:00`;

const toStop = (id: string, time: string, cancellation = false) => ({
  id,
  displayName: id,
  departureScheduled: at(time),
  arrivalScheduled: at(time),
  cancellation,
});

/** The parameters that a press on the board passes to the screen. */
const toParams = (serviceJourneyId: string, time: string) => ({
  journey: {
    scheduledTime: at(time),
    realTime: at(time),
    timezone: 'Europe/Oslo',
    line: { name: serviceJourneyId, colour: '#000000', textColour: '#ffffff', serviceDestination: 'Ski' },
    transportMode: 'BUS',
    situations: [],
    serviceJourneyId,
    date: '2026-12-22',
  },
  platform: 'Spor 4',
  quaySituations: [],
  departuresOrArrivals: 'DEPARTURES',
  searchDate: '2026-12-22',
  nsrStopPlaceCode: 'Oslo S',
  place: { name: 'Oslo S' },
});

const runs: Record<string, object[]> = {
  L2: [toStop('Oslo S', '14:00'), toStop('Kolbotn', '14:12')],
  L1: [toStop('Oslo S', '15:00', true), toStop('Bryn', '15:08')],
};

beforeEach(() => {
  jest.useFakeTimers({ now: new Date(at('11:00')) });
  moment.tz.setDefault('Europe/Oslo');
  setLanguage('no');
  fakeNetwork(({ body }) => {
    const { serviceJourneyId } = body as { serviceJourneyId: string };
    return jsonResponse({ id: serviceJourneyId, stops: runs[serviceJourneyId] });
  });
});
afterEach(() => jest.useRealTimers());

test('opening another train shows its stops, and says if the train has been cancelled', async () => {
  const JourneyDetails = JourneyDetailsScreen;
  const { navigation } = await renderInStack({ JourneyDetails }, toParams('L2', '14:00'));
  await act(() => jest.advanceTimersByTimeAsync(0));
  screen.getByText('Kolbotn');
  expect(screen.queryByText(/innstilt/)).toBeNull();
  await act(async () => navigation.navigate('JourneyDetails', toParams('L1', '15:00')));
  await act(() => jest.advanceTimersByTimeAsync(0));
  screen.getByText('Bryn');
  expect(screen.queryByText('Kolbotn')).toBeNull();
  screen.getByText(/innstilt/);
});
