import { StackActions } from '@react-navigation/native';
import { isGone } from '../../core/http/TavoError';
import { useNavigation } from '../../core/navigation/useNavigation';

/** For a purchase that fails: what isn't sold any more can only be searched for anew. */
export function useBackToSearch(): (error?: unknown) => void {
  const navigation = useNavigation();
  return (error) => {
    if (isGone(error)) navigation.dispatch(StackActions.popToTop());
  };
}
