import { fireEvent, screen } from '@testing-library/react-native';
import { setLanguage } from '../../../core/texts/currentLanguage';
import { renderWithApp } from '../../../testing/renderWithApp';
import { DeviationList } from './DeviationList';
import {
  filterData,
  getAffectedStopString,
  getBadgeText,
  getTimeFromString,
  getTrainStatus,
} from './describeDeviations';
import type { TrafficInfo } from './trafficInfo';

const createInfo = (more: Partial<TrafficInfo> = {}): TrafficInfo => ({
  uuid: '1',
  nominalDate: '2026-12-22',
  createdAt: '2026-12-22T06:00:00+01:00',
  updatedAt: '2026-12-22T08:12:00+01:00',
  allStops: ['Göteborg C', 'Malmö C'],
  firstAffectedStopName: 'Göteborg C',
  lastAffectedStopName: 'Malmö C',
  firstRouteStopTime: '2026-12-22T10:40:00+01:00',
  lastRouteStopTime: '2026-12-22T13:52:00+01:00',
  message: { description: 'Toget er sent.', cause: null },
  trainCode: '852',
  eventType: 'TRAIN_DELAYED',
  lineTag: { type: 'REGION_TRAIN', description: 'R8', color: '#00685e', backgroundColor: '#fff' },
  ...more,
});

beforeEach(() => {
  // Just after midnight in Oslo, and still the day before in London.
  jest.useFakeTimers({ now: new Date('2026-12-22T23:10:00Z') });
  setLanguage('no');
});

test.each([
  ['malmo', true],
  ['MALMØ', true],
  ['85', true],
  ['', true],
  ['C', false],
  ['52', false],
  ['malmö  ', false],
])('the search for “%s” finds the train: %s', (query, isFound) => {
  expect(filterData([createInfo()], query)).toHaveLength(isFound ? 1 : 0);
});

test.each([
  ['Uppsala C', 'Stockholm C', 'Uppsala C–Stockholm C'],
  ['Uppsala C', 'Uppsala C', 'Uppsala C'],
  [null, 'Stockholm C', ''],
  ['Uppsala C', null, ''],
])('shows the affected stops from %s to %s as “%s”', (firstAffectedStopName, lastAffectedStopName, expected) => {
  expect(getAffectedStopString(createInfo({ firstAffectedStopName, lastAffectedStopName }))).toBe(expected);
});

test('shows days and times of Oslo, whatever the phone’s time zone', () => {
  const days = ['2026-12-21', '2026-12-22', '2026-12-23', '2026-12-24'];
  expect(days.map(getBadgeText)).toEqual(['', 'Avganger i går', 'Avganger i dag', 'Avganger i morgen']);
  expect([getTimeFromString('2026-12-22T07:12:00Z'), getTimeFromString('2026-12-22T08:12:00')]).toEqual([
    '08:12',
    '08:12',
  ]);
  expect(getTrainStatus({ eventType: 'TRAIN_DELAY_EXPECTED' })).toEqual({
    color: 'osloGrey',
    information: 'Trafikkavvik',
  });
});

test('a card opens and shows when it was updated, and closes with the next search', async () => {
  const { rerender } = await renderWithApp(<DeviationList infoItems={[createInfo()]} query="" />);
  const card = () => screen.getByRole('button', { name: /^852 Til Malmö C. Forsinket fra Göteborg C Til Malmö C/ });
  await fireEvent.press(card());
  expect(screen.getByText('Sist oppdatert: kl. 08:12').props.accessibilityLabel).toBe('Sist oppdatert: Klokka 08:12');
  expect(card().props.accessibilityState.expanded).toBe(true);
  await rerender(<DeviationList infoItems={[createInfo()]} query="m" />);
  expect(card().props.accessibilityState.expanded).toBe(false);
});
