import { useEffect } from 'react';
import { navigationToPreviousStack } from '../../core/navigation/stackHelpers';
import { useNavigation } from '../../core/navigation/useNavigation';
import type { GetFeedbackResponse } from './form/GetFeedbackResponse';

/** Screens that were opened without the form have nothing to ask. */
export function useCloseWithoutForm(form: GetFeedbackResponse | undefined): void {
  const navigation = useNavigation();
  const hasForm = form !== undefined;
  useEffect(() => {
    if (!hasForm) navigationToPreviousStack(navigation);
  }, [hasForm, navigation]);
}
