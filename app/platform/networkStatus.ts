import { addNetworkStateListener, getNetworkStateAsync } from 'expo-network';

/** Reports whether the phone is connected: once at the start and at every change. Returns the end of the subscription. */
export function followNetworkStatus(report: (isConnected: boolean) => void): () => void {
  let isAnswerWanted = true;
  const subscription = addNetworkStateListener((state) => {
    isAnswerWanted = false; // the change is newer than the answer, for which an iPhone may take seconds
    report(state.isConnected === true);
  });
  getNetworkStateAsync().then(
    (state) => isAnswerWanted && report(state.isConnected === true),
    () => {}, // no report: the app goes on assuming a connection
  );
  return () => {
    isAnswerWanted = false;
    subscription.remove();
  };
}
