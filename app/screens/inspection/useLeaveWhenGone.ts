import { useEffect, useEffectEvent } from 'react';
import { showAlert } from '../../components/dialogs/useAlertState';
import { myTripsTexts } from '../../travel/trips/myTripsTexts';

/** Closes the screen and explains why when its last ticket is gone. */
export function useLeaveWhenGone(isGone: boolean, leave: () => void): void {
  const leaveNow = useEffectEvent(() => {
    leave();
    showAlert({ title: myTripsTexts('ticket_is_gone'), defaultText: myTripsTexts('why_ticket_is_gone') });
  });
  useEffect(() => {
    if (isGone) leaveNow();
  }, [isGone]);
}
