import { useCallback, useEffect, useState } from 'react';
import { LayoutAnimation } from 'react-native';
import { useAlertState } from '../../../components/dialogs/useAlertState';
import { useNewest } from '../../../core/lifecycle/newest';
import {
  FetchError,
  type FetchRequestState,
  Loading,
  SuccessResponse,
} from '../../../core/remoteData/FetchRequestState';
import { useRetry } from '../../../core/remoteData/failedReads';
import { doNothingAndReturnUndefined } from '../../../core/storage/doNothingAndReturnUndefined';
import { getPaymentCards } from '../api/paymentApi';
import { paymentCardTexts } from './paymentCardTexts';
import { type StoredPaymentCard, toStoredPaymentCard } from './StoredPaymentCard';

const APPEARING = LayoutAnimation.create(200, 'easeInEaseOut', 'opacity');

/** The traveller's stored cards. Of several loads the newest counts: an older one may still know a deleted card. */
export function usePaymentCards(userId: string) {
  const { showAlert } = useAlertState();
  const [state, setState] = useState<FetchRequestState<StoredPaymentCard[]>>(Loading);
  const newest = useNewest();

  const load = useCallback(
    async (tellFailure: (error: unknown) => void) => {
      const isNewest = newest.begin();
      setState(Loading);
      try {
        const agreements = await getPaymentCards(userId);
        if (!isNewest()) return;
        LayoutAnimation.configureNext(APPEARING);
        setState(SuccessResponse(agreements.map(toStoredPaymentCard)));
      } catch (error) {
        if (!isNewest()) return;
        setState(FetchError(error));
        tellFailure(error);
      }
    },
    [userId, newest],
  );
  const fetchPaymentCards = useCallback(
    () => load((error) => showAlert({ defaultText: paymentCardTexts('error_loading_cards'), error })),
    [load, showAlert],
  );
  // Nobody has asked for this one, and the failure stands on the screen already.
  useRetry(state.type === 'error', () => load(doNothingAndReturnUndefined));

  useEffect(() => {
    if (userId) fetchPaymentCards();
    return newest.end;
  }, [userId, fetchPaymentCards, newest]);

  return { state, fetchPaymentCards };
}
