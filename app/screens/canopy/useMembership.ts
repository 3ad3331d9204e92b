import { useCallback, useEffect, useState } from 'react';
import { useAlertState } from '../../components/dialogs/useAlertState';
import { useOneAtATime } from '../../core/lifecycle/useOneAtATime';
import { changeLoyaltyConsent, loadLoyaltyConsent, useLoyaltyConsent } from '../../travel/canopy/loyaltyConsent';
import { canopyTexts } from './canopyTexts';

/** The traveller's membership and a function to change it, which runs only once at a time. */
export function useMembership(userId: string) {
  const isMember = useLoyaltyConsent();
  const { showAlert } = useAlertState();
  const [hasFailed, setHasFailed] = useState(false);
  const { isBusy, run } = useOneAtATime();

  const reload = useCallback(() => {
    setHasFailed(false);
    loadLoyaltyConsent(userId).catch(() => setHasFailed(true));
  }, [userId]);
  useEffect(reload, [reload]);

  const change = (isWanted: boolean) =>
    run(() =>
      changeLoyaltyConsent(userId, isWanted).catch((error) =>
        showAlert({ defaultText: canopyTexts(isWanted ? 'join_failed' : 'leave_failed'), error }),
      ),
    );
  return { isMember, hasFailed, reload, isChanging: isBusy, change };
}
