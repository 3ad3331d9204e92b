import { act, renderHook } from '@testing-library/react-native';
import * as loginState from '../../../core/session/loginState';
import { fakeNetwork, jsonResponse, networkFailure } from '../../../testing/fakeNetwork';
import { createStepfarePeriod } from '../../../testing/stepfarePeriods';
import { useRestartPeriod } from './useRestartPeriod';

test.each([true, false])('checks after a lost answer whether the period has ended: %s', async (expired) => {
  jest.spyOn(loginState, 'useUserProfile').mockReturnValue([{ userId: '1' } as never, jest.fn()]);
  fakeNetwork(({ method }) => (method === 'PUT' ? networkFailure() : jsonResponse(createStepfarePeriod({ expired }))));
  const { result } = await renderHook(() => useRestartPeriod(3));
  await act(() => result.current.restart());
  expect(result.current.endedPeriod?.expired ?? false).toBe(expired);
  expect(result.current.loading).toBe(false);
});
