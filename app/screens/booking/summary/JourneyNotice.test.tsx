import { act, fireEvent, screen } from '@testing-library/react-native';
import type { createStore } from 'jotai';
import moment from 'moment-timezone';
import type { ComponentProps } from 'react';
import { MainAppRoute } from '../../../core/navigation/routes/MainAppRoute';
import { useRouteParams } from '../../../core/navigation/useRouteParams';
import { setLanguage } from '../../../core/texts/currentLanguage';
import { fakeNetwork, jsonResponse, networkFailure } from '../../../testing/fakeNetwork';
import { findItinerary } from '../../../testing/plannerService';
import { renderInStack } from '../../../testing/renderInStack';
import type { ItineraryV2 } from '../../../travel/itineraries/itineraryV2';
import { CancellationStatus } from '../../../travel/legs/CancellationStatus';
import type { PublicTransportLeg } from '../../../travel/legs/Leg';
import { isPublicTransportLeg } from '../../../travel/legs/legPredicates';
import { roundTripItinerarySelectionsAtom } from '../../../travel/search/roundTripItinerarySelectionsAtom';
import { JourneyNotice } from './JourneyNotice';

const now = moment('2026-12-22T12:00:00+01:00');
const stop = {
  displayName: 'Oslo S',
  location: { latitude: 59.9, longitude: 10.8 },
  externalReferences: [{ origin: 'NSR', code: '337' }],
};
const walk = { mode: 'WALK', departureScheduled: '2026-12-22T11:00:00+01:00' };
const train = (departureScheduled: string, departureRealTime?: string) => ({
  mode: 'TRAIN',
  from: stop,
  to: stop,
  departureScheduled,
  departureRealTime,
});
const left = train('2026-12-22T11:55:00+01:00');

const Summary = () => <JourneyNotice {...(useRouteParams() as ComponentProps<typeof JourneyNotice>)} />;
const Search = () => null;

let found: ItineraryV2;
/** The planner's latest answer, with this change to the first ride. */
const answerWith = (change: Partial<PublicTransportLeg>) => () => {
  const [ride] = found.legs.filter(isPublicTransportLeg);
  return jsonResponse({ itineraries: [{ ...found, id: 'journey', legs: [{ ...ride, ...change }] }] });
};

async function open(
  legs: object[],
  answer = networkFailure as () => Response | Promise<Response>,
  others: Partial<ComponentProps<typeof JourneyNotice>> = {},
) {
  const network = fakeNetwork(answer);
  let store: ReturnType<typeof createStore> | undefined;
  const screens = { Summary, Above: Summary, [MainAppRoute.TRAVEL_PLANNER_STACK]: Search };
  const view = await renderInStack(screens, { journey: { id: 'journey', legs }, ...others }, (created) => {
    store = created;
    store.set(roundTripItinerarySelectionsAtom, { selectedOutbound: { itinerary: found } });
  });
  await act(async () => network.settle());
  return { ...view, network, store };
}
const getNotice = () => screen.queryByText(/^Avgangstiden/);

beforeAll(async () => {
  found = await findItinerary();
});
beforeEach(() => {
  jest.useFakeTimers({ now: now.valueOf(), doNotFake: ['setImmediate', 'nextTick', 'queueMicrotask'] });
  moment.tz.setDefault('Europe/Oslo');
  setLanguage('no');
});
afterEach(() => jest.useRealTimers());

test.each<[string, object[], RegExp | undefined]>([
  ['a train that goes after the walk to it', [walk, train('2026-12-22T12:10:00+01:00')], undefined],
  ['a late one', [train('2026-12-22T11:55:00+01:00', '2026-12-22T12:05:00+01:00')], undefined],
  ['one that has left', [walk, left], /^Avgangstiden var kl\. 11:55\./],
  ['yesterday’s', [train('2026-12-21T11:55:00+01:00')], /^Avgangstiden var 21\. desember, kl\. 11:55\./],
])('warns if the train has left: %s', async (_name, legs, expected) => {
  await open(legs);
  if (expected) screen.getByText(expected);
  else expect(getNotice()).toBeNull();
});

test('a train delayed after the order was made counts as left only at its new time', async () => {
  const { network } = await open([left], answerWith({ departureRealTime: '2026-12-22T12:01:10+01:00' }), {
    isKeptFresh: true,
  });
  expect(getNotice()).toBeNull();
  const pass = async (milliseconds: number) => {
    await act(async () => void (await jest.advanceTimersByTimeAsync(milliseconds)));
    await act(async () => network.settle());
  };
  await pass(60_000);
  expect(getNotice()).toBeNull();
  expect(network.requests).toHaveLength(1);
  await pass(30_000);
  screen.getByText(/^Avgangstiden var kl\. 12:01\./);
});

test.each([
  ['its time', '2026-12-23T08:10:00+01:00', {}],
  [
    'that of the way out that is bought with it',
    '2026-12-22T15:43:00+01:00',
    { wayOut: { id: 'out', legs: [train('2026-12-22T15:43:00+01:00')] } },
  ],
])(
  'says that a train was cancelled during the purchase, and searches for others at %s',
  async (_name, time, others) => {
    const later = train('2026-12-23T08:10:00+01:00');
    const { navigation, network } = await open([later], answerWith({}), others as object);
    expect(screen.queryByText(/innstilt/)).toBeNull();
    network.answer = answerWith({ cancellationStatus: CancellationStatus.FULLY_CANCELLED });
    await act(async () => void (await jest.advanceTimersByTimeAsync(30_000)));
    await act(async () => network.settle());
    screen.getByText(/^En avgang på reisen er innstilt\./);
    await act(async () => fireEvent.press(screen.getByRole('button', { name: 'Finn ny reise' })));
    const departureSearchTime = { type: 'departAfter', datetime: moment(time) };
    expect(navigation.getCurrentRoute()?.params).toMatchObject({
      params: { predefinedSearchQuery: { journeyState: { departureSearchTime } } },
    });
  },
);

test('searches for a new outbound journey first, even if the return was already chosen', async () => {
  const { store, navigation, getRouteName } = await open([left]);
  await act(async () => navigation.navigate('Above', { journey: { id: 'journey', legs: [left] } }));
  await act(async () => fireEvent.press(screen.getByRole('button', { name: 'Finn ny reise' })));
  expect(getRouteName()).toBe(MainAppRoute.TRAVEL_PLANNER_STACK);
  // Tickets between stops, such as flex tickets, are found by the stops' references.
  const isStop = { name: 'Oslo S', externalReferences: [{ origin: 'NSR', id: '337' }] };
  const params = { predefinedSearchQuery: { from: isStop, to: isStop } };
  expect(navigation.getCurrentRoute()?.params).toMatchObject({ params });
  expect(store?.get(roundTripItinerarySelectionsAtom)).toEqual({});
});
