import { useCallback } from 'react';
import { useBackHandler } from '../../../core/navigation/backHandling';
import { useNavigation } from '../../../core/navigation/useNavigation';

/** Nobody goes back in the middle of a payment. Screens above this one have their own ways. */
export function useIgnoredBackButton(): void {
  const navigation = useNavigation();
  useBackHandler(useCallback(() => navigation.isFocused(), [navigation]));
}
