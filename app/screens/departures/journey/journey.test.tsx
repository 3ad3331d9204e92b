import { act } from '@testing-library/react-native';
import moment from 'moment-timezone';
import { setLanguage } from '../../../core/texts/currentLanguage';
import { fakeNetwork, jsonResponse, networkFailure } from '../../../testing/fakeNetwork';
import { answerPlanner, findItinerary } from '../../../testing/plannerService';
import { renderWithApp } from '../../../testing/renderWithApp';
import type { ItineraryV2 } from '../../../travel/itineraries/itineraryV2';
import type { ServiceJourneyStop } from '../../../travel/legs/ServiceJourney';
import { DeparturesOrArrivals } from './departuresOrArrivals';
import { JourneyDetailsComponent } from './JourneyDetailsComponent';
import { JourneyModal } from './JourneyModal';
import { getAccessibilityLabel } from './journeyLabels';
import type { StopPlaceJourney } from './stopPlaceJourney';

const { DEPARTURES, ARRIVALS } = DeparturesOrArrivals;

beforeEach(() => {
  jest.useFakeTimers({ doNotFake: ['Date'] });
  moment.tz.setDefault('Europe/Oslo');
  setLanguage('no');
});

const stops = ['A', 'B', 'C', 'D'].map((id, index): ServiceJourneyStop => {
  const time = `2026-12-22T10:0${index}:00+01:00`;
  const expected = `2026-12-22T10:0${index + 1}:30+01:00`;
  return {
    id,
    displayName: `Stopp ${id}`,
    departureScheduled: time,
    departureExpected: expected,
    arrivalScheduled: time,
    arrivalExpected: expected,
    cancellation: false,
  };
});

test.each([
  ['departures from B', DEPARTURES, 'B', undefined, 'BCD', 'BD'],
  ['arrivals at C', ARRIVALS, 'C', undefined, 'ABC', 'AC'],
  ['a ride from B to C', DEPARTURES, 'B', 'C', 'BC', 'BC'],
  ['departures from the last stop', DEPARTURES, 'D', undefined, '', ''],
  ['a stop that it passes', DEPARTURES, 'X', undefined, '', ''],
  ['the wrong way round', DEPARTURES, 'C', 'B', '', ''],
])('shows the right stops for %s', async (_name, side, start, end, expected, bold) => {
  const { queryAllByText } = await renderWithApp(
    <JourneyDetailsComponent
      stops={stops}
      nsrStartPlaceCode={start}
      nsrEndPlaceCode={end}
      lineColor="red"
      timezone="Europe/Oslo"
      transportMode="TRAIN"
      departuresOrArrivals={side}
    />,
  );
  const shown = queryAllByText(/^Stopp/);
  const letter = ({ children }: (typeof shown)[number]) => String(children[0]).slice(-1);
  const isBold = ({ props }: (typeof shown)[number]) => /bold/i.test(JSON.stringify(props.style));
  expect(shown.map(letter).join('')).toBe(expected);
  expect(shown.filter(isBold).map(letter).join('')).toBe(bold);
  // All stops are a minute and a half late, but only the first row shows the delay.
  const times = [...expected].map((id, index) => `10:0${'ABCD'.indexOf(id) + Number(index === 0)}`);
  expect(queryAllByText(/^\d\d:\d\d$/).map(({ children }) => children[0])).toEqual(times);
});

test('shows the right call if a circular line stops twice at the same place', async () => {
  const [a, b, c, d] = stops as [ServiceJourneyStop, ServiceJourneyStop, ServiceJourneyStop, ServiceJourneyStop];
  const again = (stop: ServiceJourneyStop, minute: number) => {
    const time = `2026-12-22T10:${minute}:00+01:00`;
    return {
      ...stop,
      departureScheduled: time,
      departureExpected: time,
      arrivalScheduled: time,
      arrivalExpected: time,
    };
  };
  const { getAllByText } = await renderWithApp(
    <JourneyDetailsComponent
      stops={[a, b, c, again(a, 30), again(b, 31), again(c, 32), d]}
      nsrStartPlaceCode="A"
      scheduledTime="2026-12-22T09:30:00Z"
      nsrEndPlaceCode="C"
      lineColor="red"
      timezone="Europe/Oslo"
      transportMode="METRO"
      departuresOrArrivals={DEPARTURES}
    />,
  );
  expect(getAllByText(/^\d\d:\d\d$/).map(({ children }) => children[0])).toEqual(['10:30', '10:31', '10:32']);
});

const drawer = (itinerary: ItineraryV2) => <JourneyModal itinerary={itinerary} isVisible setIsVisible={jest.fn()} />;

test('the drawer lists the traveller’s part of each ride, and the walk between them', async () => {
  const itinerary = await findItinerary();
  const network = fakeNetwork(answerPlanner);
  const { getByText, queryByText } = await renderWithApp(drawer(itinerary));
  await act(async () => network.settle());
  for (const name of ['Blindern', 'Majorstuen', 'Jernbanetorget', 'Oslo S', 'Lillestrøm', 'Hamar']) getByText(name);
  getByText(/Gå fra Jernbanetorget i 4 min \(\d+ m\)/);
  getByText(/min på å bytte/);
  // The train comes from Drammen and goes on to Lillehammer.
  expect(queryByText('Drammen stasjon') ?? queryByText('Lillehammer')).toBeNull();
  expect(network.requests).toHaveLength(2);
});

test.each([
  ['a reason', () => jsonResponse({ code: 'NO_DEPARTURES_FOUND', message: 'Ingen tog i dag' }, 404), 'Ingen tog i dag'],
  ['a fault', () => jsonResponse({ code: 'X', message: 'NPE' }, 500), 'Det skjedde noe feil ved henting av avganger.'],
  ['no network', networkFailure, 'Det skjedde noe feil ved henting av avganger.'],
])('shows an error for each ride that can’t be loaded: %s', async (_name, answer, expected) => {
  const itinerary = await findItinerary();
  const network = fakeNetwork(answer);
  const { getAllByText } = await renderWithApp(drawer(itinerary));
  await act(async () => network.settle());
  expect(getAllByText(expected)).toHaveLength(2);
});

test('a screen reader reads a late departure with its new time', () => {
  const journey = {
    scheduledTime: '2026-12-22T10:00:00+01:00',
    realTime: '2026-12-22T10:07:00+01:00',
    timezone: 'Europe/Oslo',
    line: { name: 'R13', serviceDestination: 'Drammen' },
    transportMode: 'TRAIN',
    transportSubmode: 'NONE',
  } as unknown as StopPlaceJourney;
  expect(getAccessibilityLabel(journey, DEPARTURES, 'Spor 4', true)).toBe(
    'Tog Med R13 mot Drammen.\nSpor 4.\nAvgang 10:07.\nVis detaljer.',
  );
});
