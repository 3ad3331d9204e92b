import { useState } from 'react';
import { getTavoErrorMessageOrDefaultText } from '../../../core/http/TavoError';
import { useRetryOnReopen } from '../../../core/remoteData/failedReads';
import { hasError, hasValue } from '../../../core/remoteData/LocalLoadable';
import { type AnyPaymentMethod, isGiftCard } from '../api/paymentRecords';
import { usePaymentMethodsEntur, usePaymentMethodsRefetch } from '../methods/paymentMethodsState';
import { getPaymentMethodsId } from '../paymentMethodTexts';
import { paymentRules } from '../paymentRules';
import { paymentTexts } from '../paymentTexts';

/**
 * The payment methods and the chosen one, at first the first in the list. The choice survives the reloads that happen
 * whenever the traveller returns to the app, for as long as the method is listed.
 */
export function useMethodChoice(isVisible = true) {
  const loadable = usePaymentMethodsEntur();
  const [loaded, setLoaded] = useState<AnyPaymentMethod[]>();
  const [chosenId, setChosenId] = useState<string>();
  const [shouldStoreNewCard, setShouldStoreNewCard] = useState(paymentRules.isNewCardSaved);
  const [isShowingAll, setIsShowingAll] = useState(false);
  const [wasVisible, setWasVisible] = useState(isVisible);
  if (hasValue(loadable) && loadable.contents !== loaded) setLoaded(loadable.contents);

  if (isVisible !== wasVisible) {
    setWasVisible(isVisible);
    if (isVisible) setIsShowingAll(false);
  }

  const methods = loaded?.filter((method) => !isGiftCard(method));
  const selected = methods?.find((method) => getPaymentMethodsId(method) === chosenId) ?? methods?.[0];
  const selectedId = selected && getPaymentMethodsId(selected);
  if (selectedId !== chosenId && selectedId !== undefined) setChosenId(selectedId);

  const hasFailed = !loaded && hasError(loadable);
  useRetryOnReopen(hasFailed, usePaymentMethodsRefetch());

  return {
    /** Undefined until the methods have loaded once. */
    methods,
    /** Why the methods couldn't be loaded. */
    failure: hasFailed
      ? getTavoErrorMessageOrDefaultText(paymentTexts('could_not_load_payment_methods'), loadable.contents)
      : undefined,
    shouldShowAddGiftCardButton: loaded?.some(isGiftCard) ?? false,
    selected,
    select: (method: AnyPaymentMethod) => setChosenId(getPaymentMethodsId(method)),
    /** Whether all methods are listed or only the chosen one. Reset when the drawer opens again. */
    isShowingAll,
    showAll: () => setIsShowingAll(true),
    shouldStoreNewCard,
    setShouldStoreNewCard,
  };
}

export type MethodChoice = ReturnType<typeof useMethodChoice>;
