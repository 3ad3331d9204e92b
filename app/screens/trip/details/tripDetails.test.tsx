import { fireEvent, screen } from '@testing-library/react-native';
import moment from 'moment-timezone';
import { CalendarManager } from '../../../core/device/hostBridge';
import { appStore } from '../../../core/state/appStore';
import { setLanguage } from '../../../core/texts/currentLanguage';
import { DEFAULT_TOGGLES, featureFlags } from '../../../core/toggles/featureToggles';
import { boughtTrip, validation } from '../../../testing/boughtTrip';
import { renderWithApp } from '../../../testing/renderWithApp';
import { canInspectTrip } from '../../../travel/trips/inspectionRules';
import type { ItineraryTrip } from '../../../travel/trips/trip';
import { TripDecoder } from '../../../travel/trips/tripDecoders';
import { getReturnTripQuery } from './getReturnTripQuery';
import { TripActions } from './TripActions';

jest.mock('../../../core/navigation/useNavigation', () => ({ useNavigation: () => ({ navigate: jest.fn() }) }));

const setTime = (time: string) => jest.setSystemTime(moment.tz(`2026-03-${time}`, 'Europe/Oslo').toDate());

beforeAll(() => {
  moment.tz.setDefault('Europe/Oslo');
  setLanguage('no');
  jest.useFakeTimers();
  appStore.set(featureFlags, { ...DEFAULT_TOGGLES, 'vis-nytt-refusjonsskjema': true });
});
beforeEach(() => setTime('05 12:00'));

function decode(more: object = {}, itinerary: object = {}): ItineraryTrip {
  const trip = boughtTrip(more);
  const result = TripDecoder.decode({ ...trip, itinerary: { ...trip.itinerary, ...itinerary } });
  if (!result.isOk) throw new Error(result.error);
  return result.value as ItineraryTrip;
}

test.each([
  ['by a phone whose clock is a day behind', '04 14:10', {}, true],
  ['by a phone whose clock runs 3 hours ahead', '05 17:10', {}, true],
  ['while another phone gives it away', '05 14:10', { hideValidationButtonUntil: '2026-03-05T14:11:00+01:00' }, false],
  ['by another phone', '05 14:10', { validations: [validation({ belongsTo: { belongsOn: 'OTHER' } })] }, false],
])('decides whether the ticket can be shown %s', (_name, time, more, expected) => {
  setTime(time);
  expect(canInspectTrip(decode(more))).toBe(expected);
});

const place = (displayName: string, latitude: number) => ({ displayName, location: { latitude, longitude: 10 } });
const ends = { from: place('Oslo S', 59.9), to: place('Drammen', 59.7) };

test.each([
  ['05 12:00', '14:35'],
  ['05 18:00', '18:00'],
])('searches the return journey, opened on %s, from the destination at %s', (time, expected) => {
  setTime(time);
  const query = getReturnTripQuery(decode({}, ends).itinerary);
  expect(query).toMatchObject({ from: { name: 'Drammen', latitude: 59.7 }, to: { name: 'Oslo S', latitude: 59.9 } });
  const search = query?.journeyState.departureSearchTime;
  expect(search?.type === 'departAfter' && search.datetime.format('HH:mm')).toBe(expected);
});

const leg = (more: object) => ({
  id: '1',
  mode: 'TRAIN',
  departureScheduled: '2026-03-05T14:00:00+01:00',
  arrivalScheduled: '2026-03-05T14:35:00+01:00',
  duration: { days: 0, hours: 0, minutes: 35 },
  shape: '',
  intermediateStops: [],
  serviceJourney: { id: '1' },
  branding: { name: 'Tavo' },
  operator: { id: 'TAVO', name: 'Tavo' },
  authority: { id: 'TAVO', name: 'Tavo' },
  line: { name: 'L1', colour: '#000000', textColour: '#ffffff' },
  from: { displayName: 'Oslo S', externalReferences: [], timezone: 'Europe/Oslo' },
  to: { displayName: 'Drammen', externalReferences: [], timezone: 'Europe/Oslo' },
  situationMessages: [],
  onBoardServices: [],
  submode: 'NONE',
  cancellationStatus: 'NOT_CANCELLED',
  ...more,
});
const zoneInfo = { operator: 'RUTER', zones: ['1'], startTime: '2026-03-05', endTime: '2026-03-06' };
const addon = (type: string) => ({ addonProducts: [{ name: type, count: 1, type }] });
const RETURN = 'Kjøp returreise';
const COMPENSATION = 'Erstatning og prisavslag';
const CHANGE = 'Endre reisen';
const always = ['Se reisen i kart', 'Legg til i kalenderen', 'Send kvittering'];

test('adds the trip to the calendar with both stations', async () => {
  const addCalendarEvent = jest.spyOn(CalendarManager, 'addCalendarEvent').mockResolvedValue(undefined);
  const trip = decode({}, { ...ends, legs: [leg({})] });
  await renderWithApp(<TripActions trip={trip} isCancelled={false} isStepfare={false} onOpenMap={jest.fn()} />);
  await fireEvent.press(screen.getByText('Legg til i kalenderen'));
  const { departureTime, arrivalTime } = trip.itinerary;
  const notes = expect.stringContaining('fra Oslo S til Drammen');
  expect(addCalendarEvent.mock.calls).toEqual([
    ['Reise fra Oslo S til Drammen', 'Oslo S', departureTime, arrivalTime, notes],
  ]);
});

test.each([
  ['a train', {}, {}, '12:00', [RETURN, COMPENSATION, CHANGE]],
  ['a train that has left', {}, {}, '14:01', [RETURN, COMPENSATION]],
  ['a cancelled trip', {}, { isCancelled: true }, '12:00', [RETURN, COMPENSATION]],
  ['a trip of a discount period', {}, { isStepfare: true }, '12:00', [RETURN, COMPENSATION]],
  ['a ticket for zones', { zoneInfo }, {}, '12:00', [RETURN]],
  ['an own bus', { mode: 'BUS', operator: { id: '327', name: '' } }, {}, '12:00', [RETURN, CHANGE]],
  [
    'a bed',
    { seats: [{ accommodationType: 'SLEEP' }] },
    {},
    '14:01',
    ['Innsjekking på nattoget', RETURN, COMPENSATION],
  ],
  ['a bicycle', addon('BICYCLE'), {}, '14:01', ['Merk sykkelen din', RETURN, COMPENSATION]],
  ['the guide', addon('VOICE_OF_NORWAY_AUDIOBOOK'), {}, '14:01', ['Lydguide for Bergensbanen', RETURN, COMPENSATION]],
  ['a bus for a train', { submode: 'RAIL_REPLACEMENT_BUS' }, {}, '14:01', ['Her går bussen fra', RETURN, COMPENSATION]],
])('offers the right actions for %s', async (_name, more, props, time, expected) => {
  setTime(`05 ${time}`);
  const trip = decode({}, { ...ends, legs: [leg(more)] });
  const { getAllByText } = await renderWithApp(
    <TripActions trip={trip} isCancelled={false} isStepfare={false} onOpenMap={jest.fn()} {...props} />,
  );
  const rows = getAllByText(/./).map(({ children }) => children.join(''));
  expect(rows.filter((text) => !always.includes(text))).toEqual(expected);
});
