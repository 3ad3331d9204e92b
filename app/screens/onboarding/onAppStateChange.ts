import { AppState } from 'react-native';

/** Calls back whenever the app returns to the foreground. Returns a function to stop. */
export function onAppStateChange(callback: () => void): () => void {
  let last = AppState.currentState;
  const subscription = AppState.addEventListener('change', (next) => {
    if (next === 'active' && (last === 'inactive' || last === 'background')) callback();
    last = next;
  });
  return () => subscription.remove();
}
