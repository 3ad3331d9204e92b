import { NativeEventEmitter, NativeModules } from 'react-native';

const { PushBridge } = NativeModules;

/** Calls the listener with the action of each push message that the traveller taps. */
export function followPushes(listener: (action: string) => void): () => void {
  if (!PushBridge) return () => {};
  const subscription = new NativeEventEmitter(PushBridge).addListener('PUSH_RECEIVED', (action) =>
    listener(String(action ?? '')),
  );
  return () => subscription.remove();
}
