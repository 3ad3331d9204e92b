import { isSignInAnswer } from '../core/auth/identityFlows';
import { waitForStartQuestion } from '../core/lifecycle/startTurns';
import { LogSource } from '../core/logging/LogSource';
import { maskCodes } from '../core/logging/maskCodes';
import { remoteLogger } from '../core/logging/remoteLogger';
import { links } from '../platform/links';

/** Links to a sent ticket open above the onboarding, because the traveller may be standing before an inspector. */
const isSentTicket = (url: string) => /\/hjem\/[^/?#]/.test(url);

/** Opens the launch link, after the onboarding unless the link is for a ticket or ends a sign-in. */
export async function navigateToInitialUrl(url?: string): Promise<void> {
  if (!url) return;
  await undefined; // lets the navigation finish starting, so that going back works
  if (!isSignInAnswer(url)) await waitForStartQuestion('onboarding', isSentTicket(url) ? 'asked' : 'answered');
  try {
    await links.follow(url);
  } catch (error) {
    remoteLogger.warn(LogSource.APP_GENERAL, `Opening initial url failed. Url: ${maskCodes(url)}`, error);
  }
}
