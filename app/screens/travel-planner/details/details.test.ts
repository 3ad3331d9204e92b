import { RESET } from 'jotai/utils';
import { appStore } from '../../../core/state/appStore';
import { setLanguage } from '../../../core/texts/currentLanguage';
import { keyValueStore } from '../../../platform/keyValueStore';
import { answerPlanner, toPlace } from '../../../testing/plannerService';
import type { ItineraryV2 } from '../../../travel/itineraries/itineraryV2';
import type { Leg } from '../../../travel/legs/Leg';
import { bookmarkedItineraryAtom } from './bookmark/bookmarkedItinerary';
import { constructTravelDescriptionForCalendar } from './calendar/constructTravelDescriptionForCalendar';
import { getMinimizedListOfAlternatives } from './change-departure/alternativeDepartures';
import type { ItineraryLegAlternative } from './change-departure/legAlternativesApi';
import { combineAdjacentWalkAndTransferLegs } from './leg-cards/combineAdjacentWalkAndTransferLegs';

beforeEach(() => setLanguage('no'));

test('describes a journey for the calendar', async () => {
  const [from, to] = ['BLI', 'STV'].map((key) => {
    const { position, name, externalReferences } = toPlace(key);
    return { ...position, userQuery: { searchTerm: name }, externalReferences };
  });
  const url = 'http://localhost/itinerary/api/travel-planner/search';
  const body = { from, to, date: '2026-12-22T06:30:00+01:00', filter: {} };
  const answer = await answerPlanner({ url, method: 'POST', headers: {}, body });
  const { suggestions } = (await answer.json()) as { suggestions: ItineraryV2[] };
  expect(constructTravelDescriptionForCalendar(suggestions[0] as ItineraryV2)).toBe(
    [
      'Din reise:',
      "T-bane  '1' med Oslo lokaltrafikk, fra Blindern til Jernbanetorget",
      '07:05 - 07:13.',
      '',
      'Gå i ca 4 minutter til Oslo S',
      '',
      "Tog  'F5' med Tavo, fra Oslo S til Stavanger",
      '07:25 - 15:13.',
      '',
      'God tur!',
    ].join('\n'),
  );
});

test.each([
  ['WALK TRANSFER TRAIN', 'ab c'],
  ['TRAIN TRANSFER TRAIN', 'a b c'],
  ['WALK TRANSFER TRANSFER', 'ab c'],
  ['TRANSFER WALK TRAIN', 'a b c'],
  ['WALK WALK TRANSFER', 'a bc'],
])('combines the legs %s into %s', (modes, expected) => {
  const legs = modes.split(' ').map((mode, index) => ({ mode, id: 'abc'.charAt(index) }) as Leg);
  const entries = legs.reduce(combineAdjacentWalkAndTransferLegs, []);
  expect(entries.map(({ id }) => id).join(' ')).toBe(expected);
});

const departure = (time: string, realTime?: string) => ({
  departureScheduled: `2026-12-22T${time}:00+01:00`,
  departureRealTime: realTime && `2026-12-22T${realTime}:00+01:00`,
});
const alternative = (time: string) => {
  const [scheduled = '', realTime] = time.split('>');
  return { itineraryId: time, leg: { id: time, ...departure(scheduled, realTime) } } as ItineraryLegAlternative;
};

test.each([
  ['few are all shown', '09:00 10:00 11:00', '09:00 10:00 11:00'],
  ['the last before, then those after', '08:00 09:00 10:00 11:00 12:00 13:00', '09:00 10:00 11:00 12:00'],
  ['none before', '10:00 11:00 12:00 13:00 14:00', '10:00 11:00 12:00 13:00'],
  ['a late one counts by its real time', '09:55>10:05 10:00 11:00 12:00 13:00', '09:55>10:05 10:00 11:00 12:00'],
  ['several before', '07:00 08:00 09:00 10:00', '09:00 10:00'],
])('shortens the list of other departures: %s', (_name, times, expected) => {
  const shown = getMinimizedListOfAlternatives(times.split(' ').map(alternative), 4, departure('10:00') as never);
  expect(shown.map(({ itineraryId }) => itineraryId).join(' ')).toBe(expected);
});

test('removing a bookmark deletes the stored journey', async () => {
  const getStored = () => keyValueStore.getItem('@bookmarkedItinerary:key');
  appStore.set(bookmarkedItineraryAtom, { id: '1' } as ItineraryV2);
  await new Promise(setImmediate); // the atom first reads its stored value
  expect(await getStored()).toBe('{"id":"1"}');
  appStore.set(bookmarkedItineraryAtom, RESET);
  expect(await getStored()).toBeNull();
});
