import { links } from './links';

/**
 * Asks for a review in the store's own dialog, or opens the store page if there is none. Resolves to whether the
 * traveller was asked; stores don't tell what they did.
 */
export async function askForStoreReview(storePage: string): Promise<boolean> {
  try {
    // The import fails if the host lacks the native module.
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
