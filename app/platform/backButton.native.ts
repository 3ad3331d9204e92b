import { BackHandler } from 'react-native';

/** Calls the handler when Android's back button is pressed. Returning true consumes the press. */
export function followBackButton(handler: () => boolean): () => void {
  const subscription = BackHandler.addEventListener('hardwareBackPress', handler);
  return () => subscription.remove();
}
