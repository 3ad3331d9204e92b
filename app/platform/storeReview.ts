import { links } from './links';

/**
 * Shows the store's own question, or the app's page in the store where there is none. The store never tells what the
 * traveller did, so having asked is all that can be told.
 */
export async function askForStoreReview(storePage: string): Promise<boolean> {
  try {
    // Its import needs a native part that the phone's host may lack.
    const { isAvailableAsync, requestReview } = await import('expo-store-review');
    if (await isAvailableAsync()) {
      await requestReview();
      return true;
    }
  } catch {}
  return links.open(storePage).then(
    () => true,
    () => false,
  );
}
