import { useAlertState } from '../../components/dialogs/useAlertState';
import { navigationToPreviousStack } from '../../core/navigation/stackHelpers';
import { useNavigation } from '../../core/navigation/useNavigation';
import { useWhenTravellerLeaves } from '../../core/session/useWhenTravellerLeaves';
import { signedOutTexts } from './signedOutTexts';

/** The answers go with their traveller, and nothing can be claimed without them. For a screen that lasts until the result. */
export function useEndClaimOnSignOut(): void {
  const navigation = useNavigation();
  const { showAlert } = useAlertState();
  useWhenTravellerLeaves(() => {
    showAlert({ title: signedOutTexts('title'), defaultText: signedOutTexts('advice') });
    navigationToPreviousStack(navigation);
  });
}
