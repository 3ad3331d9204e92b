import { screen } from '@testing-library/react-native';
import moment from 'moment-timezone';
import { useRouteParams } from '../../../core/navigation/useRouteParams';
import { setLanguage } from '../../../core/texts/currentLanguage';
import { renderInStack } from '../../../testing/renderInStack';
import { DepartedNotice } from './DepartedNotice';

const now = moment('2026-12-22T12:00:00+01:00');
const stop = { displayName: 'Oslo S' };
const walk = { mode: 'WALK', departureScheduled: '2026-12-22T11:00:00+01:00' };
const train = (departureScheduled: string, departureRealTime?: string) => ({
  mode: 'TRAIN',
  from: stop,
  to: stop,
  departureScheduled,
  departureRealTime,
});

const Summary = () => <DepartedNotice legs={useRouteParams<{ legs: never[] }>().legs ?? []} />;

beforeEach(() => {
  jest.useFakeTimers({ now: now.valueOf(), doNotFake: ['setImmediate', 'nextTick', 'queueMicrotask'] });
  moment.tz.setDefault('Europe/Oslo');
  setLanguage('no');
});
afterEach(() => jest.useRealTimers());

test.each<[string, object[], RegExp | undefined]>([
  ['a train that goes after the walk to it', [walk, train('2026-12-22T12:10:00+01:00')], undefined],
  ['a late one', [train('2026-12-22T11:55:00+01:00', '2026-12-22T12:05:00+01:00')], undefined],
  ['one that has left', [walk, train('2026-12-22T11:55:00+01:00')], /^Avgangstiden var kl\. 11:55\./],
  ['yesterday’s', [train('2026-12-21T11:55:00+01:00')], /^Avgangstiden var 21\. desember, kl\. 11:55\./],
])('%s', async (_name, legs, expected) => {
  await renderInStack({ Summary }, { legs });
  const texts = screen.queryAllByText(/^Avgangstiden/);
  expect(texts).toHaveLength(expected ? 1 : 0);
  if (expected) screen.getByText(expected);
});
