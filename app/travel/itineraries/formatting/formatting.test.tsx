import { screen } from '@testing-library/react-native';
import moment from 'moment-timezone';
import { readAloud } from '../../../testing/readAloud';
import { renderWithApp } from '../../../testing/renderWithApp';
import type { ItineraryV2 } from '../itineraryV2';
import { getTimeToDeparture, isOnlyWalk } from './itineraryTimes';
import { lineTextStyleIfColorPresent } from './lineTextStyleIfColorPresent';
import { removeDuplicatesAndSortByDeparture } from './removeDuplicatesAndSortByDeparture';
import { Time } from './Time';

const today = '2026-12-22';
const leaving = (departure: string, id = departure) =>
  ({ id, departure, legs: [{ mode: 'WALK', departureScheduled: departure }] }) as unknown as ItineraryV2;

beforeEach(() => {
  moment.tz.setDefault('Europe/Oslo');
  jest.useFakeTimers({ now: new Date(`${today}T22:50:00Z`) });
});
afterEach(() => jest.useRealTimers());

test('removes duplicate journeys and sorts by departure, earliest first or last', () => {
  const found = ['10:00', '09:00', '10:00'].map((time, id) => leaving(`${today}T${time}:00+01:00`, String(id)));
  const getIds = (reversed?: boolean) => removeDuplicatesAndSortByDeparture(found, reversed).map(({ id }) => id);
  expect([getIds(), getIds(true)]).toEqual([
    ['1', '0'],
    ['0', '1'],
  ]);
});

test('shows a late time above the old one, in local time, and reads out only the late one', async () => {
  const scheduledTime = `${today}T10:00:00+01:00`;
  const show = async (late: string) => {
    const { unmount } = await renderWithApp(
      <Time scheduledTime={scheduledTime} actualTime={`${today}T${late}+01:00`} timezone="Europe/London" />,
    );
    const seen = screen.getAllByText(/\d/, { includeHiddenElements: true }).map(({ props }) => props.children);
    const heard = readAloud().lines;
    await unmount();
    return { seen, heard };
  };
  expect(await show('10:00:59')).toEqual({ seen: ['09:00'], heard: ['09:00'] });
  expect(await show('10:01:00')).toEqual({ seen: ['09:01', '09:00'], heard: ['09:01'] });
});

test('returns line colours, minutes to departure and whether a journey is only a walk', () => {
  expect(lineTextStyleIfColorPresent({ colour: 'red' })).toMatchObject({ backgroundColor: 'red', borderWidth: 0 });
  expect(lineTextStyleIfColorPresent({})).toMatchObject({ borderWidth: 1 });
  const inMinutes = (minutes: number) => getTimeToDeparture(moment().add(minutes, 'minutes').format());
  expect([inMinutes(4), inMinutes(10), inMinutes(-1)]).toEqual([expect.stringContaining('4'), undefined, undefined]);
  const legs = (...modes: string[]) => modes.map((mode) => ({ mode })) as ItineraryV2['legs'];
  expect([isOnlyWalk(legs('WALK', 'TRANSFER', 'WALK')), isOnlyWalk(legs('WALK', 'BUS'))]).toEqual([true, false]);
});
