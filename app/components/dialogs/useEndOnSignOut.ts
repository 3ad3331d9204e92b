import { navigationToPreviousStack } from '../../core/navigation/stackHelpers';
import { useNavigation } from '../../core/navigation/useNavigation';
import { useWhenTravellerLeaves } from '../../core/session/useWhenTravellerLeaves';
import { txt } from './alertTexts';
import { useAlertState } from './useAlertState';

/**
 * Closes the current stack, with an explanation, when the traveller signs out: the choices it depends on are gone. Use
 * it in a stack or in a screen that exists as long as the flow. `mayStay` tells whether the traveller has only reached
 * steps that work without a login.
 */
export function useEndOnSignOut(getAdvice: () => string, mayStay = () => false): void {
  const navigation = useNavigation();
  const { showAlert } = useAlertState();
  useWhenTravellerLeaves(() => {
    if (mayStay()) return;
    showAlert({ title: txt('signed_out'), defaultText: getAdvice() });
    navigationToPreviousStack(navigation);
  });
}
