import { addScreenshotListener } from 'expo-screen-capture';

/** Reports each picture that the traveller takes of the screen. */
export function followScreenshots(report: () => void): () => void {
  const subscription = addScreenshotListener(report);
  return () => subscription.remove();
}
