import { CommonActions } from '@react-navigation/native';
import { useCallback, useEffect, useEffectEvent, useRef } from 'react';
import { useAlertState } from '../../../components/dialogs/useAlertState';
import { Page } from '../../../components/layout/Page';
import { SpokenTitle } from '../../../components/layout/SpokenTitle';
import { createUnsentCheck } from '../../../core/http/createUnsentCheck';
import { isNetworkError, isTimeout } from '../../../core/http/TavoError';
import { useReactNavigationBackHandler } from '../../../core/navigation/backHandling';
import { CompensationAndDiscountStackRoute as Route } from '../../../core/navigation/routes/CompensationAndDiscountStackRoute';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { ContentLoader } from '../../../design-system/ContentLoader';
import { useClaim } from '../claimRecord';
import { useShowError } from '../useShowError';
import { getErrorMessage } from './getErrorMessage';
import { submissionTexts } from './submissionTexts';
import { submitClaim } from './submitClaim';

/** Sends the claim. The traveller can go back while the photos upload, but not while the claim itself is being sent. */
export function SubmittingApplicationScreen() {
  useSubmission();
  return (
    <Page isTopmost alignItems="center" justifyContent="center">
      <SpokenTitle>{submissionTexts('please_wait')}</SpokenTitle>
      <ContentLoader>{submissionTexts('please_wait')}</ContentLoader>
    </Page>
  );
}

function useSubmission(): void {
  const navigation = useNavigation();
  const claim = useClaim();
  const showError = useShowError();
  const uploads = useRef(new AbortController()).current;
  const isOnItsWay = useRef(false);
  const { showAlert } = useAlertState();

  // Uses the claim as it was when the traveller pressed "send".
  const send = useEffectEvent(() => {
    let isUnsent: ReturnType<typeof createUnsentCheck> = () => true; // while the photos upload
    const submit = async () => {
      if (!claim) throw new Error('There is no claim');
      const onPost = () => {
        isOnItsWay.current = true;
        isUnsent = createUnsentCheck();
      };
      return submitClaim(claim, { signal: uploads.signal, onPost });
    };
    submit()
      .finally(() => {
        isOnItsWay.current = false;
      })
      .then(
        (answer) => {
          if (uploads.signal.aborted) return; // the whole stack has been closed
          const name = Route.APPLICATION_SENT_SCREEN;
          const sent = { name, key: name, params: { caseNumber: answer?.caseNumber } };
          navigation.dispatch((state) => CommonActions.reset({ ...state, index: 0, routes: [sent] }));
        },
        (error) => {
          if (uploads.signal.aborted) return; // the traveller has gone back
          // The claim may have arrived, which can't be checked. The backend refuses duplicates.
          if (!isUnsent(error) && (isNetworkError(error) || isTimeout(error))) {
            showAlert({ title: submissionTexts('not_known'), defaultText: submissionTexts('not_known_advice') });
          } else showError(getErrorMessage(error));
          navigation.navigate(Route.SUMMARY_SCREEN, undefined, { pop: true });
        },
      );
  });
  useEffect(() => {
    send();
    return () => uploads.abort();
  }, [uploads]);

  useReactNavigationBackHandler(
    useCallback(
      (goOn) => {
        if (isOnItsWay.current) return;
        uploads.abort();
        goOn();
      },
      [uploads],
    ),
  );
}
