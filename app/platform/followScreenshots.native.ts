import { addScreenshotListener } from 'expo-screen-capture';

/** Calls `report` whenever the traveller takes a screenshot. */
export function followScreenshots(report: () => void): () => void {
  const subscription = addScreenshotListener(report);
  return () => subscription.remove();
}
