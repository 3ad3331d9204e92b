import { AppState } from 'react-native';

/** Calls back whenever the traveller returns to the app, until the function that it gives is called. */
export function onAppStateChange(callback: () => void): () => void {
  let last = AppState.currentState;
  const subscription = AppState.addEventListener('change', (next) => {
    if (next === 'active' && (last === 'inactive' || last === 'background')) callback();
    last = next;
  });
  return () => subscription.remove();
}
