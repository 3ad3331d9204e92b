import { useSetAtom } from 'jotai';
import { useEffect, useState } from 'react';
import { bottomSnackbarStateAtom } from '../../../components/messages/BottomSnackbar';
import { useLatestRequest } from '../../../core/lifecycle/latestRequest';
import { withTimeout } from '../../../core/lifecycle/waitAtMost';
import { LogSource } from '../../../core/logging/LogSource';
import { remoteLogger } from '../../../core/logging/remoteLogger';
import { createSameTravellerCheck } from '../../../core/session/createSameTravellerCheck';
import { useUserProfile } from '../../../core/session/loginState';
import { doNothingAndReturnUndefined } from '../../../core/storage/doNothingAndReturnUndefined';
import { changeLoyaltyConsent, loadLoyaltyConsent, useLoyaltyConsent } from '../../../travel/canopy/loyaltyConsent';
import { newProfileTexts } from './newProfileTexts';

/** Milliseconds. A purchase may be waiting for the registration. */
const PATIENCE = 10_000;

/** Joins the loyalty programme during the registration, which continues even if joining fails. */
export function useJoinLoyaltyProgramme(isNewProfile: boolean, onCompleted: () => void) {
  const [userProfile] = useUserProfile();
  const userId = userProfile?.userId;
  const isMember = useLoyaltyConsent();
  const setSnackbar = useSetAtom(bottomSnackbarStateAtom);
  const [isJoining, setIsJoining] = useState(false);
  const joins = useLatestRequest();
  useEffect(() => {
    if (isNewProfile && userId) loadLoyaltyConsent(userId).catch(doNothingAndReturnUndefined);
  }, [isNewProfile, userId]);

  const complete = () => {
    joins.end();
    setIsJoining(false);
    onCompleted();
  };
  const join = async () => {
    if (!userId) return complete();
    const isNewest = joins.begin();
    const isSameTraveller = createSameTravellerCheck();
    setIsJoining(true);
    try {
      await withTimeout(changeLoyaltyConsent(userId, true), PATIENCE, 'No answer in time');
      remoteLogger.info(LogSource.LOYALTY_PROGRAM, 'create-profile-user-signed-up', { marketing: true });
    } catch (error) {
      remoteLogger.error(LogSource.LOYALTY_PROGRAM, 'create-profile-user-signed-up-failed', error);
      if (isSameTraveller()) setSnackbar({ text: newProfileTexts('join_failed'), variant: 'error' });
    }
    // Does nothing if the traveller has skipped the step in the meantime.
    if (isNewest() && isSameTraveller()) complete();
  };
  return { isMember: isMember ?? false, isJoining, join, complete };
}
