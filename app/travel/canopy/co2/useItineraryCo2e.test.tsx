import { act, renderHook, waitFor } from '@testing-library/react-native';
import { Provider } from 'jotai';
import type { ReactNode } from 'react';
import { SWRConfigProvider } from '../../../core/remoteData/SWRConfigProvider';
import { userIdAtom, withholdUserIdAtom } from '../../../core/session/userIdAtom';
import { appStore } from '../../../core/state/appStore';
import { fakeNetwork, jsonResponse } from '../../../testing/fakeNetwork';
import { useItineraryCo2e } from './useItineraryCo2e';

const wrapper = ({ children }: { children: ReactNode }) => (
  <Provider store={appStore}>
    <SWRConfigProvider>{children}</SWRConfigProvider>
  </Provider>
);

test('a journey’s emissions stay shown when a login ends or a new one replaces it', async () => {
  fakeNetwork(() => jsonResponse({ mode: 'TRAIN', own: 1, car: 5 }));
  appStore.set(userIdAtom, '1');
  const { result } = await renderHook(() => useItineraryCo2e('i', false).data, { wrapper });
  const expectShown = () => waitFor(() => expect(result.current?.car).toBe(5));
  await expectShown();
  await act(async () => appStore.set(withholdUserIdAtom));
  await act(async () => appStore.set(userIdAtom, '1'));
  await expectShown();
  await act(async () => appStore.set(userIdAtom, null));
  await expectShown();
});
