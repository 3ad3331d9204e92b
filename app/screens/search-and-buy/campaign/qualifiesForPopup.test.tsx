import AsyncStorage from '@react-native-async-storage/async-storage';
import { act, renderHook } from '@testing-library/react-native';
import { createStore, Provider } from 'jotai';
import type { ReactNode } from 'react';
import { showVovavCampaignPopupAtom } from '../../../core/lifecycle/startPopupAtoms';
import { DEFAULT_TOGGLES, featureFlags } from '../../../core/toggles/featureToggles';
import { fakeNetwork, jsonResponse } from '../../../testing/fakeNetwork';
import { settle } from '../../../testing/settle';
import { fetchIsStoppingPlaceOperatedByOperator } from './stoppingPlaceOperators';
import { hasHiddenPopupForSessionAtom, useQualifiesForPopup } from './useQualifiesForPopup';

beforeEach(() => AsyncStorage.clear());

const zoneTicket = (operatorId: string, from: string, to: string) => ({
  ...{ id: '1', operatorId, passengers: ['ADULT'], validFrom: new Date().toISOString() },
  ...{ from: { description: from }, to: { description: to } },
  localOperatorPlaceData: {
    from: { zoneNsrCode: 'a', categories: [] },
    to: { zoneNsrCode: 'b', categories: [] },
  },
});
const inFirstZone = [zoneTicket('VOVAV', 'Sone 2V', 'Sone 1')];

interface Reasons {
  isFirstStart?: boolean;
  isPutOff?: boolean;
  isOff?: boolean;
}

test.each<[string, object[], Reasons, boolean]>([
  ['has ridden in the first zone', inFirstZone, {}, true],
  ['has ridden there with somebody else', [zoneTicket('SKYSS', 'Sone 1', 'Sone 1')], {}, false],
  ['has ridden elsewhere', [zoneTicket('VOVAV', 'Sone 12', 'Sone 12')], {}, false],
  ['opens the app for the first time', inFirstZone, { isFirstStart: true }, false],
  ['has put it off', inFirstZone, { isPutOff: true }, false],
  ['comes when there is no campaign', inFirstZone, { isOff: true }, false],
])(
  'decides on the campaign popup for a traveller who %s: %#',
  async (_who, tickets, { isFirstStart = false, isPutOff = false, isOff = false }, expected) => {
    fakeNetwork(() => jsonResponse({}, 500));
    await AsyncStorage.setItem('express-purchase-zone-tickets', JSON.stringify(tickets));
    const store = createStore();
    store.set(featureFlags, { ...DEFAULT_TOGGLES, 'show-ruter-campaign-for-season-tickets': !isOff });
    store.set(showVovavCampaignPopupAtom, !isFirstStart);
    store.set(hasHiddenPopupForSessionAtom, isPutOff);
    const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;
    const { result } = await renderHook(useQualifiesForPopup, { wrapper });
    await act(settle);
    expect(result.current).toBe(expected);
  },
);

test('counts a stop only if the operator places the stop in zone 1', async () => {
  const place = {
    ...{ type: 'nearby-place', id: '1', name: 'Oslo S', position: { latitude: 59.9, longitude: 10.7 } },
    ...{ categories: [], externalReferences: [], shortDescription: 'Zone 1' },
  };
  const answers = [{ results: [place] }, { results: [{ ...place, shortDescription: 'Zone 12' }] }, 'no list'];
  const { requests } = fakeNetwork(() => jsonResponse(answers.shift()));
  const ask = () => fetchIsStoppingPlaceOperatedByOperator('NSR:StopPlace:1', 'VOVAV');
  expect([await ask(), await ask(), await ask()]).toEqual([true, false, false]);
  expect(requests[0]?.url).toMatch(
    /\/location\/places\/v1\/nearby\?nsrCode=NSR%3AStopPlace%3A1&searchProvider=NSR&operatorFilter=VOVAV$/,
  );
});
