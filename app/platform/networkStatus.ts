import { addNetworkStateListener, getNetworkStateAsync } from 'expo-network';

/** Reports whether the phone is connected: once at the start and at every change. Returns the end of the subscription. */
export function followNetworkStatus(report: (isConnected: boolean) => void): () => void {
  let isFollowing = true;
  const subscription = addNetworkStateListener((state) => report(state.isConnected === true));
  getNetworkStateAsync().then(
    (state) => isFollowing && report(state.isConnected === true),
    () => {}, // no report: the app goes on assuming a connection
  );
  return () => {
    isFollowing = false;
    subscription.remove();
  };
}
