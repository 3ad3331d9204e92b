import { CommonActions } from '@react-navigation/native';
import { useCallback, useEffect, useEffectEvent, useRef } from 'react';
import { Page } from '../../../components/layout/Page';
import { SpokenTitle } from '../../../components/layout/SpokenTitle';
import { useReactNavigationBackHandler } from '../../../core/navigation/backHandling';
import { CompensationAndDiscountStackRoute as Route } from '../../../core/navigation/routes/CompensationAndDiscountStackRoute';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { ContentLoader } from '../../../design-system/ContentLoader';
import { useClaim } from '../claimRecord';
import { useShowError } from '../useShowError';
import { getErrorMessage } from './getErrorMessage';
import { submissionTexts } from './submissionTexts';
import { submitClaim } from './submitClaim';

/** Sends the claim. Until the photos are up the traveller can still go back; after that, only the answer leads on. */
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

  // With the claim as it was when the traveller sent it.
  const send = useEffectEvent(() => {
    const submit = async () => {
      if (!claim) throw new Error('There is no claim');
      const onPost = () => {
        isOnItsWay.current = true;
      };
      return submitClaim(claim, { signal: uploads.signal, onPost });
    };
    submit()
      .finally(() => {
        isOnItsWay.current = false;
      })
      .then(
        (answer) => {
          if (uploads.signal.aborted) return; // the whole stack is gone
          const name = Route.APPLICATION_SENT_SCREEN;
          const sent = { name, key: name, params: { caseNumber: answer?.caseNumber } };
          navigation.dispatch((state) => CommonActions.reset({ ...state, index: 0, routes: [sent] }));
        },
        (error) => {
          if (uploads.signal.aborted) return; // the traveller has gone back
          showError(getErrorMessage(error));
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
