import moment from 'moment-timezone';
import { createWorld } from '../../../../backend/createWorld';
import { searchRoutes } from '../../../../backend/travel/search';
import { getStop } from '../../../../backend/travel/stops';
import { fakeNetwork, jsonResponse, type SentRequest } from '../../../testing/fakeNetwork';
import type { ItineraryV2 } from '../../itineraries/itineraryV2';
import {
  hasOnlyWalkSuggestions,
  isBikeSuggestion,
  isDepartureDelayed,
  isWalkSuggestion,
} from '../../itineraries/itineraryV2';
import { isDelayedAtLeastOneMinute, isDelayedMoreThanFiveMinutes } from '../../legs/delays';
import { fetchTravelSuggestions, type SearchPlace } from './fetchTravelSuggestions';
import { SearchContext } from './SearchContext';

const world = createWorld(new Date('2026-12-22T09:00:00Z'));
const answerSearch = ({ body }: Pick<SentRequest, 'body'>) => {
  const answer = searchRoutes['POST /itinerary/api/travel-planner/search']?.({ body, world } as never);
  return (answer as { json: { suggestions: Record<string, unknown>[] } }).json;
};
const toSearchPlace = (key: string): SearchPlace => {
  const { name, latitude, longitude, reference } = getStop(key);
  const externalReferences = [{ id: reference.code, origin: reference.origin }];
  return { latitude, longitude, userQuery: { searchTerm: name }, externalReferences };
};
const search = (from: string, to: string, date = '2026-12-22T22:40:00+01:00', includeModes: 'WALK'[] = []) =>
  fetchTravelSuggestions(
    toSearchPlace(from),
    toSearchPlace(to),
    moment.parseZone(date),
    false,
    { includeModes },
    includeModes.length ? SearchContext.FIND_JOURNEY_NON_RIDE_SEARCH : SearchContext.FIND_JOURNEY_INITIAL_SEARCH,
  );

test('sends a search and decodes the whole answer', async () => {
  const network = fakeNetwork((request) => jsonResponse(answerSearch(request)));
  const { suggestions, plannedDeviationMessages, permittedValueTags } = await search('OSL', 'BRG');
  await network.settle();
  expect(network.requests[0]).toMatchObject({ method: 'POST', headers: { Accept: 'application/json' } });
  expect(network.requests[0]?.body).toEqual({
    from: toSearchPlace('OSL'),
    to: toSearchPlace('BRG'),
    date: '2026-12-22T22:40:00',
    arriveBy: false,
    filter: { includeModes: [] },
    searchContext: 'FIND_JOURNEY_INITIAL',
  });
  expect(suggestions).toHaveLength(5);
  expect(suggestions[0]).toMatchObject({
    departure: '2026-12-22T23:23:00+01:00',
    arrival: '2026-12-23T06:51:00+01:00',
    permittedValueTags: ['CHEAPEST', 'FASTEST', 'DIRECT', 'NIGHT_TRAIN'],
  });
  expect([plannedDeviationMessages.length, permittedValueTags.length, network.logs]).toEqual([1, 4, []]);
});

test('leaves out unreadable parts of an answer', async () => {
  const network = fakeNetwork((request) => {
    const { suggestions } = answerSearch(request);
    const message = { title: 'T', description: 'D' };
    return jsonResponse({
      suggestions: [{ ...suggestions[0], legs: [] }, suggestions[1], { id: 'half' }],
      permittedValueTags: ['DIRECT', 'PURPLE'],
      messages: [{ ...message, type: 'INFOv2' }, { title: 'no text' }, { ...message, type: 'LOUD' }],
      plannedDeviationMessages: [message, { ...message, type: 'INFOv2', validTo: '2026-12-24' }],
    });
  });
  const answer = await search('OSL', 'BRG');
  await network.settle();
  expect(answer).toMatchObject({
    suggestions: [{ departure: '2026-12-23T06:25:00+01:00' }],
    permittedValueTags: ['DIRECT'],
    messages: [{ type: 'INFOv2' }, { type: 'INFO' }],
    plannedDeviationMessages: [{ type: 'INFO', validTo: '2026-12-24' }],
    unexpectedDeviationMessages: [],
  });
  expect(network.logs.map(({ message }) => message)).toEqual([
    expect.stringContaining('List is empty'),
    expect.stringContaining('ItineraryV2Decoder'),
  ]);
});

test('rejects an answer without results and a failed call', async () => {
  const network = fakeNetwork(() => jsonResponse({ journeys: [] }));
  await expect(search('OSL', 'BRG')).rejects.toContain('TravelPlannerResponseDecoder');
  network.answer = () => jsonResponse({ message: 'Closed' }, 503);
  await expect(search('OSL', 'BRG')).rejects.toMatchObject({ response: { status: 503 } });
});

test.each([
  [undefined, false, false],
  ['', false, false],
  ['10:00:59', false, false],
  ['10:01:00', true, false],
  ['10:05:59', true, false],
  ['10:06:00', true, true],
  ['09:50:00', false, false],
])('tells how late a 10:00 departure is if it leaves at %s', (realtime, isLate, isVeryLate) => {
  const [scheduled, real] = ['2026-12-22T10:00:00', realtime && `2026-12-22T${realtime}`];
  expect([isDelayedAtLeastOneMinute(scheduled, real), isDelayedMoreThanFiveMinutes(scheduled, real)]).toEqual([
    isLate,
    isVeryLate,
  ]);
  const train = { mode: 'TRAIN', departureScheduled: scheduled, departureRealTime: real };
  expect(isDepartureDelayed({ legs: [train] } as ItineraryV2)).toBe(isLate);
  expect(isDepartureDelayed({ legs: [{ mode: 'WALK' }, train] } as ItineraryV2)).toBe(false);
});

test('recognises journeys only on foot or by bike', async () => {
  fakeNetwork((request) => jsonResponse(answerSearch(request)));
  const { suggestions } = await search('OSL', 'NTH', undefined, ['WALK']);
  expect([suggestions.length, hasOnlyWalkSuggestions(suggestions), suggestions.some(isBikeSuggestion)]).toEqual([
    1,
    true,
    false,
  ]);
  const walkToBus = { legs: [{ mode: 'WALK' }, { mode: 'BUS' }] } as ItineraryV2;
  expect([isWalkSuggestion(walkToBus), isBikeSuggestion(walkToBus)]).toEqual([false, false]);
});
