import { useEffect, useEffectEvent } from 'react';
import { showAlert } from '../../components/dialogs/useAlertState';
import { myTripsTexts } from '../../travel/trips/myTripsTexts';

/** Leaves once no ticket is left to show, and says why. */
export function useLeaveWhenGone(isGone: boolean, leave: () => void): void {
  const leaveNow = useEffectEvent(() => {
    leave();
    showAlert({ title: myTripsTexts('ticket_is_gone'), defaultText: myTripsTexts('why_ticket_is_gone') });
  });
  useEffect(() => {
    if (isGone) leaveNow();
  }, [isGone]);
}
