import { LogSource } from '../core/logging/LogSource';
import { maskCodes } from '../core/logging/maskCodes';
import { remoteLogger } from '../core/logging/remoteLogger';
import { links } from '../platform/links';

/** Opens the link that launched the app. */
export async function navigateToInitialUrl(url?: string): Promise<void> {
  if (!url) return;
  await undefined; // lets the navigation finish its own start, so that the way back is known
  try {
    await links.follow(url);
  } catch (error) {
    remoteLogger.warn(LogSource.APP_GENERAL, `Opening initial url failed. Url: ${maskCodes(url)}`, error);
  }
}
