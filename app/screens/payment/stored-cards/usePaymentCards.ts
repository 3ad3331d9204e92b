import { useEffect, useEffectEvent } from 'react';
import { LayoutAnimation } from 'react-native';
import { useAlertState } from '../../../components/dialogs/useAlertState';
import { useScreenData } from '../../../core/remoteData/useScreenData';
import { getPaymentCards } from '../api/paymentApi';
import { paymentCardTexts } from './paymentCardTexts';
import { toStoredPaymentCard } from './StoredPaymentCard';

const APPEARING = LayoutAnimation.create(200, 'easeInEaseOut', 'opacity');

export function usePaymentCards(userId: string) {
  const { showAlert } = useAlertState();
  const fetchCards = async () => {
    const agreements = await getPaymentCards(userId);
    LayoutAnimation.configureNext(APPEARING);
    return agreements.map(toStoredPaymentCard);
  };
  const [state, fetchPaymentCards] = useScreenData(fetchCards, [userId], { isOnDemand: !userId });

  const tellFailure = useEffectEvent(
    () =>
      state.type === 'error' && showAlert({ defaultText: paymentCardTexts('error_loading_cards'), error: state.error }),
  );
  const hasFailed = state.type === 'error';
  // Only once: the error stays on the screen, and further failures come from automatic retries.
  useEffect(() => {
    if (hasFailed) tellFailure();
  }, [hasFailed]);

  return { state, fetchPaymentCards };
}
