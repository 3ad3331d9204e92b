import { StackActions } from '@react-navigation/native';
import { isGone } from '../../core/http/TavoError';
import { useNavigation } from '../../core/navigation/useNavigation';

/** For failed purchases. If the ticket is no longer sold, leads back to the search. */
export function useBackToSearch(): (error?: unknown) => void {
  const navigation = useNavigation();
  return (error) => {
    if (isGone(error)) navigation.dispatch(StackActions.popToTop());
  };
}
