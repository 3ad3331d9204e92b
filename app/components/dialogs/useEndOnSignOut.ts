import { navigationToPreviousStack } from '../../core/navigation/stackHelpers';
import { useNavigation } from '../../core/navigation/useNavigation';
import { useWhenTravellerLeaves } from '../../core/session/useWhenTravellerLeaves';
import { txt } from './alertTexts';
import { useAlertState } from './useAlertState';

/**
 * What was chosen or typed goes with its traveller, and its screens are nothing without it: they close, and say why. For a
 * stack, or a screen that lasts as long as what it begins.
 */
export function useEndOnSignOut(getAdvice: () => string): void {
  const navigation = useNavigation();
  const { showAlert } = useAlertState();
  useWhenTravellerLeaves(() => {
    showAlert({ title: txt('signed_out'), defaultText: getAdvice() });
    navigationToPreviousStack(navigation);
  });
}
