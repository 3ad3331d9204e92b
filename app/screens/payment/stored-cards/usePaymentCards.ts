import { useCallback, useEffect, useRef, useState } from 'react';
import { LayoutAnimation } from 'react-native';
import { useAlertState } from '../../../components/dialogs/useAlertState';
import {
  FetchError,
  type FetchRequestState,
  Loading,
  SuccessResponse,
} from '../../../core/remoteData/FetchRequestState';
import { getPaymentCards } from '../api/paymentApi';
import { paymentCardTexts } from './paymentCardTexts';
import { type StoredPaymentCard, toStoredPaymentCard } from './StoredPaymentCard';

const APPEARING = LayoutAnimation.create(200, 'easeInEaseOut', 'opacity');

/** The traveller's stored cards. Of several loads the newest counts: an older one may still know a deleted card. */
export function usePaymentCards(userId: string) {
  const { showAlert } = useAlertState();
  const [state, setState] = useState<FetchRequestState<StoredPaymentCard[]>>(Loading);
  const newest = useRef(0);

  const fetchPaymentCards = useCallback(async () => {
    newest.current += 1;
    const own = newest.current;
    setState(Loading);
    try {
      const agreements = await getPaymentCards(userId);
      if (own !== newest.current) return;
      LayoutAnimation.configureNext(APPEARING);
      setState(SuccessResponse(agreements.map(toStoredPaymentCard)));
    } catch (error) {
      if (own !== newest.current) return;
      setState(FetchError(error));
      showAlert({ defaultText: paymentCardTexts('error_loading_cards'), error });
    }
  }, [userId, showAlert]);

  useEffect(() => {
    if (userId) fetchPaymentCards();
    return () => {
      newest.current += 1;
    };
  }, [userId, fetchPaymentCards]);

  return { state, fetchPaymentCards };
}
