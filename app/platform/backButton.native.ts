import { BackHandler } from 'react-native';

/** Calls the handler at each press of Android's back button; true consumes the press. */
export function followBackButton(handler: () => boolean): () => void {
  const subscription = BackHandler.addEventListener('hardwareBackPress', handler);
  return () => subscription.remove();
}
