import { NativeEventEmitter, NativeModules } from 'react-native';

const { PushBridge } = NativeModules;

/** Reports what each push message that the traveller taps asks the app to do. */
export function followPushes(listener: (action: string) => void): () => void {
  if (!PushBridge) return () => {};
  const subscription = new NativeEventEmitter(PushBridge).addListener('PUSH_RECEIVED', (action) =>
    listener(String(action ?? '')),
  );
  return () => subscription.remove();
}
