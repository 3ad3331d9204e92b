import { permissions } from '../../../platform/permissions';
import { handleNotificationPressed } from './permissionRows';

test.each([
  // Android always reports "denied". Only an immediate "blocked" shows that it no longer asks
  ['blocked', 20, 'dialog'],
  ['blocked', 1000, 'blocked'],
  ['denied', 1000, 'dialog'],
  ['granted', 1000, 'granted'],
] as const)('a phone that answers “%s” to the request after %i ms leads to: %s', async (answer, duration, result) => {
  const now = jest.spyOn(Date, 'now').mockReturnValue(0);
  jest.spyOn(permissions, 'requestNotifications').mockImplementation(async () => {
    now.mockReturnValue(duration);
    return answer;
  });
  const told: string[] = [];
  await handleNotificationPressed(
    'denied',
    (status) => told.push(status),
    () => told.push('dialog'),
  );
  expect(told).toEqual([result]);
});
