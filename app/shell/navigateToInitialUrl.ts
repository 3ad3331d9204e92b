import { isSignInAnswer } from '../core/auth/identityFlows';
import { waitForStartQuestion } from '../core/lifecycle/startTurns';
import { LogSource } from '../core/logging/LogSource';
import { maskCodes } from '../core/logging/maskCodes';
import { remoteLogger } from '../core/logging/remoteLogger';
import { links } from '../platform/links';

/** Whoever was sent a ticket may stand before an inspector. The link opens as it would later on: over the welcome. */
const isSentTicket = (url: string) => /\/hjem\/[^/?#]/.test(url);

/** Opens the link that launched the app; a new traveller is welcomed first, unless it brings a ticket or ends a sign-in. */
export async function navigateToInitialUrl(url?: string): Promise<void> {
  if (!url) return;
  await undefined; // lets the navigation finish its own start, so that the way back is known
  if (!isSignInAnswer(url)) await waitForStartQuestion('onboarding', isSentTicket(url) ? 'asked' : 'answered');
  try {
    await links.follow(url);
  } catch (error) {
    remoteLogger.warn(LogSource.APP_GENERAL, `Opening initial url failed. Url: ${maskCodes(url)}`, error);
  }
}
