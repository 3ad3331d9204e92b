/*
 * Tests what follows when a traveller wants notifications: a dialog, the phone's settings or
 * closing. Both the phone's answer and the clock are faked, since the time an answer takes decides
 * whether a dialog was shown.
 */
import { Linking } from 'react-native';
import { permissions } from '../../platform/permissions';
import { appStore } from '../state/appStore';
import { handleGrantNotificationPermission, pushPermissionStatusAtom } from './permissionState';

test.each([
  // status, the phone's answer, milliseconds until it comes; then what happens
  ['denied', 'granted', 1000, 'nothing more'],
  ['denied', 'blocked', 1000, 'closed'],
  ['denied', 'blocked', 20, 'settings'], // the phone has not asked
  ['blocked', undefined, 0, 'settings'],
] as const)(
  'notifications are "%s", the phone answers "%s" after %i ms: %s',
  async (status, answer, duration, result) => {
    const openSettings = jest.spyOn(Linking, 'openSettings').mockReset().mockResolvedValue();
    const onClose = jest.fn();
    const now = jest.spyOn(Date, 'now').mockReturnValue(0);
    jest.spyOn(permissions, 'requestNotifications').mockImplementation(async () => {
      // Moves the clock while the request runs, so the measured time is exactly `duration`: 20 is
      // below the limit of 300, 1000 is above it.
      now.mockReturnValue(duration);
      return answer ?? 'unavailable';
    });
    await handleGrantNotificationPermission(status, onClose);
    expect([openSettings.mock.calls.length, onClose.mock.calls.length]).toEqual([
      result === 'settings' ? 1 : 0,
      result === 'closed' ? 1 : 0,
    ]);
    // With status 'blocked' the phone isn't asked, so the atom isn't updated.
    if (answer) expect(appStore.get(pushPermissionStatusAtom)).toBe(answer);
  },
);
