import { act, renderHook, screen } from '@testing-library/react-native';
import moment from 'moment-timezone';
import { keyValueStore } from '../../../platform/keyValueStore';
import { fakeNetwork, jsonResponse, type SentRequest } from '../../../testing/fakeNetwork';
import { answerPlanner, toPlace } from '../../../testing/plannerService';
import { renderWithApp } from '../../../testing/renderWithApp';
import { settle } from '../../../testing/settle';
import type { ItineraryV2 } from '../../../travel/itineraries/itineraryV2';
import type { ItineraryOffer } from '../../../travel/offers/ItineraryOffer';
import type { ItineraryState } from '../../../travel/search/itinerary-context/itineraryReducer';
import type { Trip } from '../../../travel/trips/trip';
import {
  getBookableDepartures,
  getWhatIsBookable,
  hasAlreadyBookedByTravelPass,
  hasNoValidDepartures,
} from './departures/bookableSpots';
import { SpotReservationBusDepartureListItem } from './departures/SpotReservationBusDepartureListItem';
import { useSpotReservationDepartures } from './departures/useSpotReservationDepartures';
import {
  getRecentJourneyWithPeriodTicketBusAsyncStorage,
  saveRecentJourneyWithPeriodTicketBusToAsyncStorage,
} from './recentJourneyWithPeriodTicketBus';
import type { SpotReservationStation } from './SpotReservationStation';
import { getOfferedStations } from './stops/stationsOfTicket';

const station = (id: string): SpotReservationStation => {
  const { name, position } = toPlace(id);
  return { id, name, location: position, type: 'BUS' };
};
const [BERGEN, AIRPORT, STORD, HAUGESUND] = ['BBS', 'BGO', 'STD', 'HAU'].map(station) as [
  SpotReservationStation,
  SpotReservationStation,
  SpotReservationStation,
  SpotReservationStation,
];

const offer = (itineraryId: string, type: string) =>
  ({
    itineraryId,
    bookability: { type },
    connectedSegmentOffers: [],
    segmentOffers: [],
    shouldShowNewDesign: true,
  }) as unknown as ItineraryOffer;

const departure = (id: string, time: string, mode = 'BUS') =>
  ({ id, departure: time, legs: [{ mode }] }) as unknown as ItineraryV2;

const trip = { validations: [{ ticketId: '900220' }] } as unknown as Trip;

beforeEach(() => keyValueStore.removeItem('recent-journey-with-period-ticket-bus:900220'));

test.each([
  ['nothing chosen: every stop, once', undefined, undefined, ['BBS', 'BGO', 'STD', 'HAU']],
  ['the other stop in the first zone', undefined, BERGEN, ['STD', 'HAU']],
  ['the other stop in the second zone, without the own one', BERGEN, HAUGESUND, ['BGO', 'STD']],
  ['a stop of both zones is never offered against itself', undefined, STORD, ['HAU']],
])('offers stops for a bus reservation: %s', (_, own, other, ids) => {
  const [first, second] = [
    [BERGEN, AIRPORT, STORD],
    [STORD, HAUGESUND],
  ];
  expect(getOfferedStations(first, second, own, other).map(({ id }) => id)).toEqual(ids);
});

test('offers only departures that haven’t left and can be booked with the season ticket', () => {
  const [past, soon] = [moment().subtract(5, 'minutes'), moment().add(5, 'minutes')].map((time) => time.format());
  const departures = [departure('left', past ?? ''), departure('free', soon ?? ''), departure('sold', soon ?? '')];
  const offers = [
    offer('left', 'BOOKABLE_TRAVEL_PASS'),
    offer('free', 'BOOKABLE_TRAVEL_PASS'),
    offer('sold', 'FULLY_BOOKABLE'),
  ];
  expect(getBookableDepartures(offers, departures).map(({ id }) => id)).toEqual(['free']);
  expect(hasNoValidDepartures(offers, departures)).toBe(false);
  expect(hasNoValidDepartures(offers, [departure('free', soon ?? '', 'WALK')])).toBe(true);
  expect(hasNoValidDepartures([offer('free', 'NOT_BOOKABLE')], departures)).toBe(true);
});

test('counts a reservation only on its own day', () => {
  const departures = [departure('A', '2026-03-06T08:00:00+01:00')];
  const offers = [offer('A', 'ALREADY_BOOKED_BY_TRAVEL_PASS')];
  expect(hasAlreadyBookedByTravelPass(offers, departures, moment('2026-03-06'))).toBe(true);
  expect(hasAlreadyBookedByTravelPass(offers, departures, moment('2026-03-05'))).toBe(false);
});

test('keeps the last journey of each ticket and ignores unreadable ones', async () => {
  const journey = { fromBusStopId: 'BBS', toBusStopId: '' };
  await saveRecentJourneyWithPeriodTicketBusToAsyncStorage('900220', journey);
  expect(await getRecentJourneyWithPeriodTicketBusAsyncStorage('900220')).toEqual(journey);
  expect(await getRecentJourneyWithPeriodTicketBusAsyncStorage('1')).toBeUndefined();
  for (const broken of ['{', 'null', '{"fromBusStopId":1}']) {
    await keyValueStore.setItem('recent-journey-with-period-ticket-bus:900220', broken);
    expect(await getRecentJourneyWithPeriodTicketBusAsyncStorage('900220')).toBeUndefined();
  }
});

test('shows the times of a night bus and a long walk in minutes', async () => {
  const itinerary = {
    ...departure('A', '2026-03-05T23:40:00'),
    arrival: '2026-03-06T00:25:00',
    totalDuration: { days: 0, hours: 0, minutes: 45 },
    legs: [{ id: 'walk', mode: 'WALK', duration: { days: 0, hours: 1, minutes: 5 } }],
  } as unknown as ItineraryV2;
  await renderWithApp(<SpotReservationBusDepartureListItem itinerary={itinerary} onDeparturePressed={() => {}} />);
  expect(screen.getByText('23:40—00:25', { includeHiddenElements: true })).toBeTruthy();
  expect(screen.getByText('65', { includeHiddenElements: true })).toBeTruthy();
});

test('reports that the last bus of the day has left', async () => {
  fakeNetwork(answerPlanner);
  const lastMinute = moment().endOf('day');
  jest.spyOn(Date, 'now').mockReturnValue(lastMinute.valueOf());
  const { result } = await renderHook(() => useSpotReservationDepartures(trip, lastMinute, BERGEN, HAUGESUND));
  await act(settle);
  expect(result.current).toMatchObject({ isAfterLastBus: true, hasNoBookableDepartures: true, bookableDepartures: [] });
  jest.restoreAllMocks();
});

test.each([
  ['the last bus has left meanwhile', -5, true],
  ['the last bus is full', 5, false],
])('tells why nothing can be reserved for the day: %s', (_why, minutes, isAfterLastBus) => {
  const last = departure('A', moment().add(minutes, 'minutes').format());
  const found = getWhatIsBookable({
    itineraryState: { itineraries: [last] } as ItineraryState,
    offers: [offer('A', minutes < 0 ? 'BOOKABLE_TRAVEL_PASS' : 'NOT_BOOKABLE')],
    ...{ day: moment(), isDayOver: true, isForOtherDay: false },
  });
  expect(found).toMatchObject({ hasNoBookableDepartures: true, isAfterLastBus });
});

test('keeps the departures of the day picked last when an earlier answer comes late', async () => {
  const [first, second] = [1, 2].map((days) => moment().add(days, 'days').startOf('day')) as [
    moment.Moment,
    moment.Moment,
  ];
  const held: (() => void)[] = [];
  fakeNetwork(async (request: SentRequest) => {
    const { body } = request as { body: { date?: string; itineraryIds?: string[] } };
    if (body.itineraryIds) {
      return jsonResponse({ itineraryOffers: body.itineraryIds.map((id) => offer(id, 'BOOKABLE_TRAVEL_PASS')) });
    }
    if (body.date?.startsWith(first.format('YYYY-MM-DD'))) {
      await new Promise<void>((resolve) => held.push(resolve));
    }
    return answerPlanner(request);
  });
  const { result, rerender } = await renderHook(
    (day: moment.Moment) => useSpotReservationDepartures(trip, day, BERGEN, HAUGESUND),
    { initialProps: first },
  );
  await act(settle);
  await rerender(second);
  await act(settle);
  await act(async () => {
    for (const answer of held) answer();
    await settle();
  });
  const days = result.current.bookableDepartures.map(({ departure: time }) => moment(time).format('YYYY-MM-DD'));
  expect(new Set(days)).toEqual(new Set([second.format('YYYY-MM-DD')]));
  expect(result.current).toMatchObject({ currentState: 'FINISHED', isAlreadyBooked: false });
});
