import { act, renderHook, waitFor } from '@testing-library/react-native';
import { createStore, Provider } from 'jotai';
import type { ReactNode } from 'react';
import { userIdAtom } from '../../../core/session/userIdAtom';
import * as vippsLinks from '../../../core/vipps/vippsLinks';
import { keyValueStore } from '../../../platform/keyValueStore';
import { fakeNetwork, jsonResponse } from '../../../testing/fakeNetwork';
import { usePaymentMethodsEntur, usePaymentMethodsRefetch } from './paymentMethodsState';

const KEY = '@app:IS_VIPPS_LAST_USED_PAYMENT_METHOD';
const card = (id: number, name: string, primary: boolean) => ({
  ...{ id, name, primary, paymentType: 'CARD' },
  ...{ lastFour: '1234', expiryMonth: '01', expiryYear: '30' },
});
const offered = (paymentType: string) => ({ name: paymentType, paymentType, paymentTypes: [paymentType] });
const ANSWER = {
  storedPaymentMethods: [card(1, 'AMEX', false), { broken: true }, card(2, 'VISA', true)],
  paymentMethods: [offered('CARD'), offered('VIPPS'), { name: 1 }, offered('GIFTCARD')],
};

async function load(userId: string | null = '7') {
  const store = createStore();
  store.set(userIdAtom, userId);
  const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;
  const hook = await renderHook(() => ({ methods: usePaymentMethodsEntur(), refetch: usePaymentMethodsRefetch() }), {
    wrapper,
  });
  await waitFor(() => expect(hook.result.current.methods.state).not.toBe('loading'));
  const names = () => {
    const { methods } = hook.result.current;
    return methods.state === 'hasValue' ? methods.contents.map(({ name }) => name) : methods.state;
  };
  return { ...hook, names };
}

test.each([
  [false, 'true', ['VISA', 'AMEX', 'GIFTCARD', 'CARD']],
  [true, null, ['VISA', 'AMEX', 'VIPPS', 'GIFTCARD', 'CARD']],
  [true, 'true', ['VIPPS', 'AMEX', 'VISA', 'GIFTCARD', 'CARD']],
  [true, '1', ['VISA', 'AMEX', 'VIPPS', 'GIFTCARD', 'CARD']],
  [true, '{', ['VISA', 'AMEX', 'VIPPS', 'GIFTCARD', 'CARD']],
])('sorts payment methods with Vipps installed: %s, stored as last used: %s', async (isInstalled, stored, expected) => {
  fakeNetwork(() => jsonResponse(ANSWER));
  jest.spyOn(vippsLinks, 'canOpenVipps').mockResolvedValue(isInstalled);
  await keyValueStore.removeItem(KEY);
  if (stored) await keyValueStore.setItem(KEY, stored);
  expect((await load()).names()).toEqual(expected);
});

test('returns an empty list without a request when signed out', async () => {
  const network = fakeNetwork();
  expect((await load(null)).names()).toEqual([]);
  expect(network.requests).toEqual([]);
});

test('loads again on refetch after a failure', async () => {
  const network = fakeNetwork(() => jsonResponse({}, 500));
  const { names, result } = await load();
  expect(names()).toBe('hasError');
  network.answer = () => jsonResponse(ANSWER);
  await act(async () => result.current.refetch());
  await waitFor(() => expect(names()).toContain('VISA'));
});
