import { act, renderHook, waitFor } from '@testing-library/react-native';
import { createStore, Provider } from 'jotai';
import type { ReactNode } from 'react';
import { retryFailedReads } from '../../../core/remoteData/failedReads';
import { userIdAtom } from '../../../core/session/userIdAtom';
import { fakeNetwork, jsonResponse, networkFailure } from '../../../testing/fakeNetwork';
import { useMethodChoice } from './useMethodChoice';

const CARD = { name: 'CARD', paymentType: 'CARD', paymentTypes: ['CARD'] };

test.each(['the end of the tunnel', 'the next payment'])(
  'loads payment methods that failed before at %s',
  async (occasion) => {
    const network = fakeNetwork(networkFailure);
    const store = createStore();
    store.set(userIdAtom, '7');
    const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;
    const open = () => renderHook(() => useMethodChoice(), { wrapper });
    const first = await open();
    await waitFor(() => expect(first.result.current.failure).toBeDefined());
    network.answer = () => jsonResponse({ storedPaymentMethods: [], paymentMethods: [CARD] });
    const isNext = occasion === 'the next payment';
    if (isNext) await first.unmount();
    else await act(async () => retryFailedReads());
    const { result } = isNext ? await open() : first;
    await waitFor(() => expect(result.current.selected).toMatchObject(CARD));
  },
);
