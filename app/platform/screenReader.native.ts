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
    () => {}, // without a report, the app assumes that there is no screen reader
  );
  return () => {
    isAnswerWanted = false;
    subscription.remove();
  };
}

/** Makes the screen reader say a text at once, even while it moves on to another screen. */
export function announce(text: string): void {
  AccessibilityInfo.announceForAccessibilityWithOptions(text, { priority: 'high' });
}

/** Like `announce`, but lets the screen reader finish its sentence first. */
export function announceInTurn(text: string): void {
  AccessibilityInfo.announceForAccessibilityWithOptions(text, { queue: true });
}
