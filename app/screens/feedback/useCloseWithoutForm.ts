import { useEffect } from 'react';
import { navigationToPreviousStack } from '../../core/navigation/stackHelpers';
import { useNavigation } from '../../core/navigation/useNavigation';
import type { GetFeedbackResponse } from './form/GetFeedbackResponse';

/** After a reload in the browser, the form is missing and there is nothing to ask. */
export function useCloseWithoutForm(form: GetFeedbackResponse | undefined): void {
  const navigation = useNavigation();
  const hasForm = form !== undefined;
  useEffect(() => {
    if (!hasForm) navigationToPreviousStack(navigation);
  }, [hasForm, navigation]);
}
