import { setLanguage } from '../../../core/texts/currentLanguage';
import type { PublicTransportLeg } from '../../../core/travel/Leg';
import { answerPlanner, toPlace } from '../../../testing/plannerService';
import { renderDecimalNumber, renderDistance } from '../../trip/leg-cards/OwnWayLegCard';
import { getDepartureOrArrivalText } from '../../trip/leg-cards/TransportAndPlatformInfo';
import type { ItineraryV2 } from '../api/itineraryV2';
import { constructTravelDescriptionForCalendar } from './calendar/constructTravelDescriptionForCalendar';

beforeEach(() => setLanguage('no'));

test('a journey in words, for the calendar', async () => {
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
  [{ mode: 'TRAIN', from: { platform: '4' } }, 'Spor 4 · Tog med Tavo'],
  [{ mode: 'TRAIN', from: { platform: '4', description: 'Vest' } }, 'Spor 4, vest · Tog med Tavo'],
  [{ mode: 'BUS', from: { platform: 'B' }, operator: { name: 'Nettbuss' } }, 'Plattform B · Buss med Tavo (Nettbuss)'],
  [{ mode: 'BUS', from: {}, submode: 'RAIL_REPLACEMENT_BUS' }, 'Buss for tog med Tavo'],
  [{ mode: 'METRO', from: { description: 'nedre plan' } }, 'Nedre plan · T-bane med Tavo'],
])('%j leaves from', (leg, expected) => {
  const usual = { branding: { name: 'Tavo' }, operator: { name: 'Tavo' }, submode: 'NONE', to: {} };
  expect(getDepartureOrArrivalText({ ...usual, ...leg } as unknown as PublicTransportLeg, false)).toBe(expected);
});

test('distances', () => {
  expect([850, 999.5, 1000, 1250, 0, null].map(renderDistance)).toEqual([
    ' (850 m)',
    ' (1000 m)',
    ' (1,0 km)',
    ' (1,3 km)',
    '',
    '',
  ]);
  setLanguage('sv');
  expect(renderDecimalNumber(1.25, 1)).toBe('1.3');
});
