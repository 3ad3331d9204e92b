import { StackActions } from '@react-navigation/native';
import type { TavoError } from '../../core/http/TavoError';
import { useNavigation } from '../../core/navigation/useNavigation';

const isGone = (error: unknown): boolean =>
  [404, 410].includes((error as Partial<TavoError> | undefined)?.response?.status ?? 0);

/** For a purchase that fails: what isn't sold any more, such as after hours, can only be searched for anew. */
export function useBackToSearch(): (error?: unknown) => void {
  const navigation = useNavigation();
  return (error) => {
    if (isGone(error)) navigation.dispatch(StackActions.popToTop());
  };
}
