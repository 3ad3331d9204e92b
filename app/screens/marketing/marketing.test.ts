import AsyncStorage from '@react-native-async-storage/async-storage';
import { act, renderHook } from '@testing-library/react-native';
import { createStore, Provider } from 'jotai';
import { createElement, type ReactNode } from 'react';
import { jsBundleVersion } from '../../core/device/appVersion';
import { userIdAtom } from '../../core/session/userIdAtom';
import { recordedAnalytics } from '../../platform/analytics';
import { recordedMarketing } from '../../platform/marketing';
import { permissions } from '../../platform/permissions';
import { positionService } from '../../platform/positionService';
import { fakeNetwork, jsonResponse } from '../../testing/fakeNetwork';
import { settle } from '../../testing/settle';
import { useReloadGeoLocation } from '../local-operators/localOperatorSources';
import { setMoengageInstallStatus } from './setMoengageInstallStatus';
import { useMoengage } from './useMoengage';
import { useTrackCurrentOperator } from './useTrackCurrentOperator';
import { useTrackPermissions } from './useTrackPermissions';

jest.mock('../../platform/positionService', () => ({ positionService: {} }));

beforeEach(async () => {
  await AsyncStorage.clear();
  recordedMarketing.length = 0;
  recordedAnalytics.length = 0;
});

test.each([
  [null, ['INSTALL']],
  [jsBundleVersion - 1, ['UPDATE']],
  [jsBundleVersion, []],
])('after version %s, reports %j to the marketing service, only once', async (saved, told) => {
  if (saved) await AsyncStorage.setItem('SAVED_APP_VERSION', String(saved));
  await setMoengageInstallStatus();
  await settle();
  await setMoengageInstallStatus();
  expect(recordedMarketing.map(({ name }) => name)).toEqual(told);
});

test.each([
  ['denied', 'notAsked'],
  ['granted', 'granted'],
  ['blocked', 'denied'],
  ['limited', 'denied'],
  ['unavailable', 'denied'],
] as const)('reports the permission “%s” as “%s”', async (status, told) => {
  jest.spyOn(permissions, 'checkLocation').mockRejectedValue(new Error('no answer'));
  jest.spyOn(permissions, 'checkNotifications').mockResolvedValue(status);
  useTrackPermissions()();
  await settle();
  expect(recordedMarketing).toEqual([{ call: 'setUserAttribute', name: 'Push Permission', value: told }]);
  expect(recordedAnalytics).toEqual([{ call: 'setUserProperty', name: 'pushPermission', value: told }]);
});

const flags = {
  isPeriodebillettPendler: false,
  isStepfarePendler: false,
  isOfteReisende: true,
  isAvOgTilReisende: false,
  isKollektivReisende: true,
  isLangturReisende: false,
};

test.each([
  ['entur-1', 6],
  ['', 0],
])('with the sales platform’s id “%s”, reports six attributes and %i properties', async (enturId, properties) => {
  fakeNetwork(() => jsonResponse({ enturId, ...flags }));
  const store = createStore();
  const wrapper = ({ children }: { children: ReactNode }) => createElement(Provider, { store }, children);
  await renderHook(useMoengage, { wrapper });
  await act(async () => {
    store.set(userIdAtom, '1');
    await settle();
  });
  const segment = recordedMarketing.filter(({ name }) => name?.startsWith('Customer Segment: '));
  expect(segment).toHaveLength(6);
  expect(segment[2]).toMatchObject({ name: 'Customer Segment: isOfteReisende', value: 'true' });
  expect(recordedAnalytics.filter(({ name }) => name in flags)).toHaveLength(properties);
});

test('reports the local operator at each return to the app, and a change with the earlier one', async () => {
  const store = createStore();
  const wrapper = ({ children }: { children: ReactNode }) => createElement(Provider, { store }, children);
  jest.spyOn(permissions, 'checkLocation').mockResolvedValue('granted');
  positionService.watch = (_settings, onFix) => {
    onFix({ coords: { latitude: 60, longitude: 5 } });
    return () => {};
  };
  const answers = ['VOVAV', 'VOVAV', 'KOLUMBUS'];
  fakeNetwork(() => jsonResponse(answers.shift()));
  await renderHook(useTrackCurrentOperator, { wrapper });
  await act(settle);
  const { result: returnToApp } = await renderHook(useReloadGeoLocation, { wrapper });
  for (const _ of [...answers]) {
    await act(async () => {
      returnToApp.current();
      await settle();
    });
  }
  expect(recordedMarketing.filter(({ call }) => call === 'trackEvent').map(({ value }) => value)).toEqual([
    { from: 'UNDEFINED', to: 'VOVAV' },
    { from: 'VOVAV', to: 'KOLUMBUS' },
  ]);
  expect(recordedAnalytics.map(({ value }) => value)).toEqual(['VOVAV', 'VOVAV', 'KOLUMBUS']);
});
