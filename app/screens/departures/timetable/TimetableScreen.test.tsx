/*
 * Tests the timetable from the request to the rows, mostly by opening the real screen in a
 * navigation stack with a fake network and a fake clock. `toJourney`, `toQuay` and `answer` build
 * the server's reply from the inside out, and `open` renders the screen and waits for the first
 * request. The tests then read the rows by their accessibility labels, so they check the spoken
 * text too. Grouping by day is tested directly on `createJourneySections`.
 */
import { act, fireEvent } from '@testing-library/react-native';
import moment from 'moment-timezone';
import { retryFailedReads } from '../../../core/remoteData/failedReads';
import { setLanguage } from '../../../core/texts/currentLanguage';
import { fakeNetwork, jsonResponse, networkFailure } from '../../../testing/fakeNetwork';
import { renderInStack } from '../../../testing/renderInStack';
import type { StopPlaceJourney } from '../journey/stopPlaceJourney';
import { createJourneySections } from './createJourneySections';
import { TimetableScreen } from './TimetableScreen';

/**
 * The fixed offset is Oslo's winter time, which matches the time zone set before each test.
 */
const at = (time: string, day = 22) => `2026-12-${day}T${time}:00+01:00`;

/**
 * The name is also the `serviceJourneyId`, so two journeys of the same name count as the same run.
 * The train is on time unless `more` sets another `realTime`.
 */
const toJourney = (name: string, scheduledTime: string, more = {}) => ({
  scheduledTime,
  realTime: scheduledTime,
  timezone: 'Europe/Oslo',
  line: { name, colour: '#000000', textColour: '#ffffff', serviceDestination: 'Ski', serviceDeparture: 'Moss' },
  transportMode: 'TRAIN',
  situations: [],
  serviceJourneyId: name,
  forBoarding: true,
  forAlighting: true,
  date: '2026-12-22',
  ...more,
});
/**
 * Arrivals and departures are the same list, so a test can switch direction without building a
 * second answer.
 */
const toQuay = (platform: string, ...departures: object[]) => ({
  platform,
  transportMode: 'TRAIN',
  situations: [],
  departures,
  arrivals: departures,
  nsrStopPlaceCode: 'NSR:StopPlace:1',
});
const answer = (...quays: object[]) => jsonResponse({ name: 'Oslo S', quays });

// Language, time zone and clock are fixed because the expected labels, day titles and minutes
// depend on them. Each test starts at 11:00.
beforeEach(() => {
  moment.tz.setDefault('Europe/Oslo');
  setLanguage('no');
  jest.useFakeTimers({ now: new Date(at('11:00')) });
});
afterEach(() => jest.useRealTimers());

/**
 * The network must have its answer, or a promise still open, before this is called, because the
 * first request is sent while the screen renders.
 */
async function open(network: ReturnType<typeof fakeNetwork>, modes: string[] = []) {
  const stopPlace = { type: 'stop-place', name: 'Oslo S', externalReferences: [{ id: '1', origin: 'NSR' }], modes };
  const view = await renderInStack({ Timetable: TimetableScreen, JourneyDetails: () => null }, { stopPlace });
  await act(async () => network.settle());
  // Advances the fake clock inside `act`, so that updates set off by timers are rendered before
  // the test goes on.
  const wait = (milliseconds: number) => act(async () => void (await jest.advanceTimersByTimeAsync(milliseconds)));
  const press = async (name: string | RegExp) => {
    await fireEvent.press(view.getByRole('button', { name }));
    await act(async () => network.settle());
  };
  // Finds the journey rows by the “Vis detaljer” in their labels, which keeps other buttons, such
  // as “Ankomster”, out of the list.
  const getRows = () =>
    view.queryAllByRole('button', { name: /Vis detaljer/ }).map(({ props }) => props.accessibilityLabel as string);
  return { ...view, wait, press, getRows };
}

test.each([
  ['only that day', [at('11:00'), at('23:59')], [['', 2]]],
  [
    'past midnight',
    [at('23:59'), at('00:10', 23)],
    [
      ['', 1],
      ['I morgen', 1],
    ],
  ],
  [
    'a train that is late until after midnight',
    [at('00:10', 23), at('23:55')],
    [
      ['', 1],
      ['I morgen', 1],
    ],
  ],
  [
    'from the next day on',
    [at('06:00', 23), at('06:00', 24)],
    [
      ['I dag', 0],
      ['I morgen', 1],
      ['24. desember', 1],
    ],
  ],
  ['nothing', [], [['I dag', 0]]],
])('groups departures by day: %s', (_name, times, expected) => {
  // The cast is enough here because grouping is tested with nothing but `realTime`.
  const journeys = times.map((realTime) => ({ realTime })) as StopPlaceJourney[];
  expect(createJourneySections(journeys, moment()).map(({ title, data }) => [title, data.length])).toEqual(expected);
});

test('lists a train that stands at two platforms once for each platform', async () => {
  // React reports repeated keys through `console.error`, so the spy must stay unused for the test
  // to pass.
  const report = jest.spyOn(console, 'error').mockImplementation();
  const journey = toJourney('A', at('11:20'));
  const network = fakeNetwork(() => answer(toQuay('Spor 1', journey), toQuay('Spor 2', { ...journey })));
  const { getRows } = await open(network, ['TRAIN', 'BUS']);
  expect(getRows()).toHaveLength(2);
  expect(report).not.toHaveBeenCalled();
  report.mockRestore();
});

test('lists the departures of a large stop by real time, each with its own platform', async () => {
  // Planned before B and C but expected after them, so sorting by `scheduledTime` would put it
  // first.
  const late = toJourney('A', at('11:20'), { realTime: at('11:50') });
  // Five platforms are needed to get the single merged list. Spor 5 has no departures and is there
  // to reach that number. A also stands at Spor 4 with other times, and must keep its own platform
  // there.
  const network = fakeNetwork(() =>
    answer(
      toQuay('Spor 1', late),
      toQuay('Spor 2', toJourney('B', at('11:30'), { cancellation: true })),
      toQuay('Spor 3', toJourney('C', at('11:40'))),
      toQuay('Spor 4', { ...late, scheduledTime: at('11:55'), realTime: at('11:55') }),
      toQuay('Spor 5'),
    ),
  );
  const { getRows, getByText } = await open(network, ['TRAIN', 'BUS']);
  getByText('11:20', { includeHiddenElements: true }); // the old time of the late one
  // Line breaks in the labels become spaces, so that the expected texts fit on one line.
  expect(getRows().map((row) => row.replaceAll('\n', ' '))).toEqual([
    'Turen er innstilt. Tog Med B mot Ski. Spor 2. Avgang 11:30. Vis detaljer.',
    'Tog Med C mot Ski. Spor 3. Avgang 11:40. Vis detaljer.',
    'Tog Med A mot Ski. Spor 1. Avgang 11:50. Vis detaljer.',
    'Tog Med A mot Ski. Spor 4. Avgang 11:55. Vis detaljer.',
  ]);
  // The stop has trains and buses, yet the request is expected to ask for trains alone. The start
  // time is sent as local time without an offset.
  expect(network.requests[0]?.body).toEqual({
    references: [{ id: '1', origin: 'NSR' }],
    startTime: '2026-12-22T11:00:00',
    includeModes: ['TRAIN'],
    departuresOrArrivals: 'DEPARTURES',
  });
});

test('ignores a late answer to an earlier request', async () => {
  const network = fakeNetwork();
  const answers: ((response: Response) => void)[] = [];
  // Each request stays open until the test calls its entry in `answers`, in the order the requests
  // were sent.
  network.answer = () => new Promise((resolve) => answers.push(resolve));
  const { press, getRows } = await open(network);
  await press('Ankomster');
  expect(network.requests.map(({ body }) => body)).toMatchObject([
    { departuresOrArrivals: 'DEPARTURES', includeModes: [] },
    { departuresOrArrivals: 'ARRIVALS' },
  ]);
  // The arrivals, requested last, are answered first. The departures follow and must not overwrite
  // them.
  await act(async () => {
    answers[1]?.(answer(toQuay('Spor 1', toJourney('NEW', at('11:30')))));
    await network.settle();
    answers[0]?.(answer(toQuay('Spor 1', toJourney('OLD', at('11:30')))));
    await network.settle();
  });
  // “fra Moss” shows that the row is an arrival, since departures are labelled with “mot” and the
  // destination.
  expect(getRows()).toEqual([expect.stringContaining('NEW fra Moss')]);
});

test('counts down the minutes to a departure without another request', async () => {
  const network = fakeNetwork(() => answer(toQuay('Spor 1', toJourney('A', at('11:05')))));
  const { wait, getByText } = await open(network);
  getByText('5 min');
  // At 11:01:31 there are 3 minutes and 29 seconds left until 11:05, which is shown as 3 min. The
  // single request proves that the clock alone moved the count.
  await wait(91_000);
  getByText('3 min');
  expect(network.requests).toHaveLength(1);
});

test('loads the departures again when the traveller returns to the app', async () => {
  const network = fakeNetwork(() => answer(toQuay('Spor 1', toJourney('A', at('11:05')))));
  const { wait, getRows } = await open(network);
  await wait(30 * 60_000);
  // A placeholder until the next request replaces it with the function that answers that request.
  let reply: (response: Response) => void = () => {};
  network.answer = () => new Promise((resolve) => (reply = resolve));
  await act(() => retryFailedReads());
  // The earlier departures stay visible while the new request is still open.
  expect(getRows()).toEqual([expect.stringContaining('A mot Ski')]);
  await act(async () => {
    reply(answer(toQuay('Spor 1', toJourney('B', at('11:35')))));
    await network.settle();
  });
  expect(getRows()).toEqual([expect.stringContaining('B mot Ski')]);
});

test('moves trains from “tomorrow” to “today” if the board stays open over midnight', async () => {
  // Twelve minutes before midnight, A at 23:55 belongs to today and B at 00:06 to tomorrow.
  jest.setSystemTime(new Date(at('23:48')));
  const network = fakeNetwork(() =>
    answer(toQuay('Spor 1', toJourney('A', at('23:55')), toJourney('B', at('00:06', 23)))),
  );
  const { wait, getByText, queryByText } = await open(network);
  getByText('I morgen');
  // The clock now stands at 00:03, so B has become a train of today. The day that has passed must
  // not get a heading of its own.
  await wait(15 * 60_000);
  getByText('I dag');
  expect(queryByText('I går')).toBeNull();
});

test('shows an error if the departures can’t be loaded, with a button to try again', async () => {
  const network = fakeNetwork(networkFailure);
  const { press, getByText, getRows } = await open(network);
  getByText('Det skjedde noe feil ved henting av avganger.');
  // The second attempt succeeds with no platforms at all, which leads to the notice that nothing
  // was found instead of the error.
  network.answer = () => answer();
  await press('Prøv igjen');
  getByText('Ingen avganger funnet');
  expect(getRows()).toEqual([]);
});
