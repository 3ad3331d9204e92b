import { addNetworkStateListener, getNetworkStateAsync } from 'expo-network';

/** Reports whether the phone is connected, at once and at every change. Returns a function that unsubscribes. */
export function followNetworkStatus(report: (isConnected: boolean) => void): () => void {
  let isAnswerWanted = true;
  const subscription = addNetworkStateListener((state) => {
    isAnswerWanted = false; // newer than the first answer, which can take an iPhone seconds
    report(state.isConnected === true);
  });
  getNetworkStateAsync().then(
    (state) => isAnswerWanted && report(state.isConnected === true),
    () => {}, // without a report, the app keeps assuming a connection
  );
  return () => {
    isAnswerWanted = false;
    subscription.remove();
  };
}
