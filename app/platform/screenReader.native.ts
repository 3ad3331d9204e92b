import { AccessibilityInfo } from 'react-native';

/** Reports whether a screen reader is on: once when the phone has answered, and at every change. */
export function followScreenReader(report: (isEnabled: boolean) => void): () => void {
  let isAnswerWanted = true;
  const subscription = AccessibilityInfo.addEventListener('screenReaderChanged', (isEnabled) => {
    isAnswerWanted = false; // the change is newer than the answer
    report(isEnabled);
  });
  AccessibilityInfo.isScreenReaderEnabled().then(
    (isEnabled) => isAnswerWanted && report(isEnabled),
    () => {}, // no report: the app goes on without a screen reader
  );
  return () => {
    isAnswerWanted = false;
    subscription.remove();
  };
}

/** Has the screen reader say a text that appears somewhere on the screen, also while it goes on to another screen. */
export function announce(text: string): void {
  AccessibilityInfo.announceForAccessibilityWithOptions(text, { priority: 'high' });
}

/** Lets the screen reader end its sentence first. */
export function announceInTurn(text: string): void {
  AccessibilityInfo.announceForAccessibilityWithOptions(text, { queue: true });
}
