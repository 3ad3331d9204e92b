import { useCallback, useEffect, useRef, useState } from 'react';
import { useAlertState } from '../../components/dialogs/useAlertState';
import { changeLoyaltyConsent, loadLoyaltyConsent, useLoyaltyConsent } from '../../travel/canopy/loyaltyConsent';
import { canopyTexts } from './canopyTexts';

/** The traveller's own membership, and how to change it. One press acts once. */
export function useMembership(userId: string) {
  const isMember = useLoyaltyConsent();
  const { showAlert } = useAlertState();
  const [hasFailed, setHasFailed] = useState(false);
  const [isChanging, setIsChanging] = useState(false);
  const isRunning = useRef(false);

  const reload = useCallback(() => {
    setHasFailed(false);
    loadLoyaltyConsent(userId).catch(() => setHasFailed(true));
  }, [userId]);
  useEffect(reload, [reload]);

  const change = async (isWanted: boolean) => {
    if (isRunning.current) return;
    isRunning.current = true;
    setIsChanging(true);
    try {
      await changeLoyaltyConsent(userId, isWanted);
    } catch (error) {
      showAlert({ defaultText: canopyTexts(isWanted ? 'join_failed' : 'leave_failed'), error });
    } finally {
      isRunning.current = false;
      setIsChanging(false);
    }
  };
  return { isMember, hasFailed, reload, isChanging, change };
}
