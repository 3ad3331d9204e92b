import { useEffect, useSyncExternalStore } from 'react';
import { DialogBoxWithTwoButtons } from '../components/dialogs/DialogBoxWithTwoButtons';
import { navigationRef } from '../core/navigation/navigationRef';
import { pendingDestination, wouldDiscardInput } from '../core/navigation/openFromOutside';
import { getPickupCode } from './SentTicketOverScreen';
import { shellTexts } from './shellTexts';

const stay = () => pendingDestination.set(null);

/** Asks whether a link or push message may discard what the traveller has begun. */
export function LeaveQuestion() {
  const held = useSyncExternalStore(pendingDestination.subscribe, pendingDestination.get);
  const asked = held && !getPickupCode(held.destination) ? held : undefined;
  // Closes the question once nothing unfinished is left: a payment may succeed before the traveller answers, or before
  // the question is visible behind the payment sheet.
  useEffect(() => {
    if (!asked) return;
    return navigationRef.addListener('state', () => {
      if (!wouldDiscardInput(asked.destination)) stay();
    });
  }, [asked]);
  return (
    <DialogBoxWithTwoButtons
      isVisible={asked !== undefined}
      header={shellTexts('not_finished')}
      text={shellTexts('what_would_go')}
      onClose={stay}
      secondaryButtonText={shellTexts('open_anyway')}
      onSecondaryButtonPressed={() => asked?.open()}
      primaryButtonText={shellTexts('stay_here')}
      onPrimaryButtonPressed={stay}
    />
  );
}
