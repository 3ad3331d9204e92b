import { useState } from 'react';
import type { LocalLoadable } from '../../../core/remoteData/LocalLoadable';
import type { BookingDetails } from '../../../travel/orders/orderRecords';
import { usePayAction } from '../../payment/pay-action/usePayAction';
import { isStepfareSwitchSaved } from '../../period-discounts/activation/stepfareStart';
import { useResetSearch } from './useResetSearch';

type PayActions = Parameters<ReturnType<typeof usePayAction>['handlePayInitiated']>[1];

/** Leads from the pay button to the payment. The notice of a new price stays until the next press. */
export function usePayOrder() {
  const { handlePayInitiated } = usePayAction();
  const onConfirmed = useResetSearch();
  const [progress, setProgress] = useState<LocalLoadable<never>>({ state: 'hasNoValue' });
  const [hasPriceChanged, setHasPriceChanged] = useState(false);
  const payOrder = (shown: BookingDetails, actions: Omit<PayActions, 'onConfirmed' | 'setProgress' | 'showNewPrice'>) =>
    handlePayInitiated(shown, {
      ...actions,
      async prepare() {
        setHasPriceChanged(false);
        return (await isStepfareSwitchSaved(shown.id)) ? actions.prepare() : undefined;
      },
      showNewPrice: () => setHasPriceChanged(true),
      onConfirmed,
      setProgress,
    });
  return { payOrder, progress, setProgress, hasPriceChanged, setHasPriceChanged };
}
