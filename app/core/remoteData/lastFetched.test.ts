import moment from 'moment-timezone';
import { updateToNowIfMoreThanXUnitOfTimePassedSinceLastFetched as update } from './lastFetched';

afterEach(() => {
  jest.useRealTimers();
  moment.tz.setDefault();
});

test('updates the time of the last fetch if it is missing or old enough', () => {
  moment.tz.setDefault('Europe/Oslo');
  jest.useFakeTimers({ now: new Date('2024-05-01T10:00:00Z') });
  const marker = update(null, 'minutes', 1);
  expect(marker).toBe('2024-05-01T12:00:00.000+02:00');
  jest.advanceTimersByTime(59_999);
  expect(update(marker, 'minutes', 1)).toBe(marker);
  jest.advanceTimersByTime(1);
  expect(update(marker, 'minutes', 1)).toBe('2024-05-01T12:01:00.000+02:00');
});
