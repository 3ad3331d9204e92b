import { renderHook, waitFor } from '@testing-library/react-native';
import { createSharedData, useSharedData } from './sharedData';

test('what didn’t load in a tunnel does so at the next visit', async () => {
  const answers = [Promise.reject(new Error('Network request failed')), Promise.resolve(['Oslo'])];
  const trips = createSharedData<string[]>(() => answers.shift() ?? Promise.resolve([]));
  const visit = () => renderHook(() => useSharedData(trips));
  const first = await visit();
  await waitFor(() => expect(first.result.current.state).toBe('hasError'));
  await first.unmount();
  const second = await visit();
  await waitFor(() => expect(second.result.current).toEqual({ state: 'hasValue', contents: ['Oslo'] }));
});
