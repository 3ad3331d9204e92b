import { renderHook } from '@testing-library/react-native';
import { act } from 'react';
import { navigationRef } from '../../core/navigation/navigationRef';
import { keyValueStore } from '../../platform/keyValueStore';
import { settle } from '../../testing/settle';
import { useNewOnboarding } from './useNewOnboarding';

test.each([
  ['a new phone', async () => null, 1],
  ['a phone that knows the traveller', async () => 'true', 0],
  ['a phone that can’t read what it knows', () => Promise.reject(new Error('locked')), 0],
])('shows the welcome only on a new phone: %s', async (_name, read, welcomes) => {
  jest.spyOn(keyValueStore, 'getItem').mockImplementation(read);
  const navigate = jest.spyOn(navigationRef, 'navigate').mockImplementation(() => {});
  await renderHook(useNewOnboarding);
  await act(settle);
  expect(navigate).toHaveBeenCalledTimes(welcomes);
  jest.restoreAllMocks();
});
