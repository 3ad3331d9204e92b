import * as network from 'expo-network';
import { followNetworkStatus } from './networkStatus';

// An iPhone that finds no answer within five seconds says "not connected".
test('ignores a first answer that comes after a change', async () => {
  let change = (_state: network.NetworkState) => {};
  jest.spyOn(network, 'addNetworkStateListener').mockImplementation((listener) => {
    change = listener;
    return { remove: () => {} };
  });
  let answer = (_state: network.NetworkState) => {};
  jest.spyOn(network, 'getNetworkStateAsync').mockReturnValue(
    new Promise((resolve) => {
      answer = resolve;
    }),
  );
  const report = jest.fn();
  followNetworkStatus(report);
  change({ isConnected: true });
  answer({ isConnected: false });
  await Promise.resolve();
  expect(report.mock.calls).toEqual([[true]]);
});
