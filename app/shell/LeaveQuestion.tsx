import { useSyncExternalStore } from 'react';
import { DialogBoxWithTwoButtons } from '../components/dialogs/DialogBoxWithTwoButtons';
import { heldDestination } from '../core/navigation/openFromOutside';
import { getPickupCode } from './SentTicketOverScreen';
import { shellTexts } from './shellTexts';

/** Asks whether a link or a push message may take away what the traveller has begun. */
export function LeaveQuestion() {
  const held = useSyncExternalStore(heldDestination.subscribe, heldDestination.get);
  const stay = () => heldDestination.set(null);
  return (
    <DialogBoxWithTwoButtons
      isVisible={held !== null && !getPickupCode(held.destination)}
      header={shellTexts('not_finished')}
      text={shellTexts('what_would_go')}
      onClose={stay}
      secondaryButtonText={shellTexts('open_anyway')}
      onSecondaryButtonPressed={() => held?.open()}
      primaryButtonText={shellTexts('stay_here')}
      onPrimaryButtonPressed={stay}
    />
  );
}
