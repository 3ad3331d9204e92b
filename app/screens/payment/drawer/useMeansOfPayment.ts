import { useGiftCardDialog } from '../gift-cards/useGiftCardDialog';
import { useGiftCardsState } from '../gift-cards/useGiftCardsState';
import { useMethodChoice } from './useMethodChoice';

interface MeansOfPaymentOptions {
  isVisible: boolean;
  /** In øre. */
  amount?: number | undefined;
  isGiftCardEnabled?: boolean | undefined;
}

/** What an order is paid with: a method, gift cards, or both. All of it stays chosen after a payment that has failed. */
export function useMeansOfPayment({ isVisible, amount = 0, isGiftCardEnabled = false }: MeansOfPaymentOptions) {
  const choice = useMethodChoice(isVisible);
  const giftCards = useGiftCardsState(amount, isGiftCardEnabled, isVisible);
  const giftCardDialog = useGiftCardDialog(giftCards);
  const isCovered = giftCards.giftCardsState.isGiftCardCoversTotalAmount;
  return {
    choice,
    giftCards,
    giftCardDialog,
    /** Whether gift cards pay the whole amount. */
    isCovered,
    /** Pays what the gift cards don't cover. */
    method: isCovered ? undefined : choice.selected,
  };
}

export type MeansOfPayment = ReturnType<typeof useMeansOfPayment>;
