import { Currency } from '../../../core/formatting/Currency';
import { getAmountFromOereWithCurrency } from '../../../core/formatting/money';
import type { GiftCard } from '../api/paymentRecords';

/** How much a ticked gift card pays. All amounts are in whole øre, to avoid rounding errors. */
export interface UsedCodeAmount {
  valueCode: string;
  amount: number;
}

export interface GiftCardsState {
  remainingAmountToPay: number;
  activeGiftCards: GiftCard[];
  /** In the order in which they were ticked. */
  selectedGiftCards: GiftCard[];
  usedCodeAmounts: UsedCodeAmount[];
  isGiftCardCoversTotalAmount: boolean;
}

export const addCurrencyNOK = (value: number): string => getAmountFromOereWithCurrency(value, Currency.NOK);

export const getItemByValueCode = <Item extends { valueCode: string }>(code: string, list: Item[]): Item | undefined =>
  list.find(({ valueCode }) => valueCode === code);

export const getTotalAmountFromGiftCards = (cards: GiftCard[]): number =>
  cards.reduce((total, { remainingAmountInOere }) => total + remainingAmountInOere, 0);

/** The ticked cards without those that a lower total doesn't need any more. */
export const getNeededGiftCards = (total: number, ticked: GiftCard[]): GiftCard[] =>
  ticked.filter((_, index) => getTotalAmountFromGiftCards(ticked.slice(0, index)) < total);

/** Each needed card pays what the cards before it left open. */
export function shareAmongGiftCards(total: number, activeGiftCards: GiftCard[], ticked: GiftCard[]): GiftCardsState {
  const selectedGiftCards = getNeededGiftCards(total, ticked);
  let remainingAmountToPay = total;
  const usedCodeAmounts = selectedGiftCards.map(({ valueCode, remainingAmountInOere }) => {
    const amount = Math.min(remainingAmountInOere, remainingAmountToPay);
    remainingAmountToPay -= amount;
    return { valueCode, amount };
  });
  return {
    remainingAmountToPay,
    activeGiftCards,
    selectedGiftCards,
    usedCodeAmounts,
    isGiftCardCoversTotalAmount: total > 0 && getTotalAmountFromGiftCards(selectedGiftCards) >= total,
  };
}

/** A card that can pay everything alone replaces all other ticked cards. */
export function toggleGiftCard(card: GiftCard, selected: GiftCard[], total: number): GiftCard[] {
  const others = selected.filter(({ valueCode }) => valueCode !== card.valueCode);
  if (others.length < selected.length) return others;
  return card.remainingAmountInOere >= total ? [card] : [...selected, card];
}
