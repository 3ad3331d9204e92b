import { useEffect, useEffectEvent, useMemo, useState } from 'react';
import { notNull } from '../../../core/decoding/objects';
import { isGone } from '../../../core/http/TavoError';
import { LogSource } from '../../../core/logging/LogSource';
import { remoteLogger } from '../../../core/logging/remoteLogger';
import { isError, isSuccess } from '../../../core/remoteData/FetchRequestState';
import { useScreenData } from '../../../core/remoteData/useScreenData';
import { getGiftCard } from '../api/paymentApi';
import type { GiftCard } from '../api/paymentRecords';
import { getGiftCardCodes, saveGiftCardCode } from './giftCardCodes';
import {
  addCurrencyNOK,
  getItemByValueCode,
  getNeededGiftCards,
  shareAmongGiftCards,
  toggleGiftCard,
} from './giftCardShares';
import { giftCardTexts } from './giftCardTexts';

/** Resolves with undefined for a deleted card, so that the others are still shown. */
const findGiftCard = (code: string, patience?: number): Promise<GiftCard | undefined> =>
  getGiftCard(code, patience).catch((error) => {
    if (!isGone(error)) throw error;
    return undefined;
  });

/** The cards with these codes that still hold money. */
export async function getGiftCardsDetails(codes: string[], patience?: number): Promise<GiftCard[]> {
  const cards = await Promise.all(codes.map((code) => findGiftCard(code, patience)));
  return cards
    .filter(notNull)
    .filter(({ remainingAmountInOere, status }) => remainingAmountInOere > 0 && status !== 'EXPIRED');
}

async function loadSavedGiftCards(): Promise<GiftCard[]> {
  try {
    const cards = await getGiftCardsDetails(await getGiftCardCodes());
    for (const { valueCode } of cards) saveGiftCardCode(valueCode);
    return cards;
  } catch (error) {
    remoteLogger.error(LogSource.PAYMENT, 'Failed to get saved giftcards', error);
    throw error;
  }
}

const addNew = (known: GiftCard[], cards: GiftCard[]): GiftCard[] => [
  ...known,
  ...cards.filter(({ valueCode }) => !getItemByValueCode(valueCode, known)),
];

/** The gift cards of one payment. Those entered earlier on this phone are offered at once. */
export function useGiftCardsState(amountToPay: number, isEnabled: boolean, isVisible: boolean) {
  const [active, setActive] = useState<GiftCard[]>([]);
  const [ticked, setTicked] = useState<GiftCard[]>([]);
  const [notice, setNotice] = useState<string>();

  const [saved, loadSaved] = useScreenData(loadSavedGiftCards, [isEnabled], { isOnDemand: !isEnabled });
  useEffect(() => {
    if (isSuccess(saved)) setActive((known) => addNew(known, saved.body));
  }, [saved]);
  const makeUp = useEffectEvent(() => {
    if (isError(saved)) loadSaved();
  });
  useEffect(() => {
    if (isVisible) makeUp();
  }, [isVisible]);

  const giftCardsState = useMemo(() => shareAmongGiftCards(amountToPay, active, ticked), [amountToPay, active, ticked]);
  const { selectedGiftCards: selected } = giftCardsState;
  /** Changes what is shown as ticked, so that no other card comes back. */
  const changeSelected = (change: (shown: GiftCard[]) => GiftCard[]) =>
    setTicked((cards) => change(getNeededGiftCards(amountToPay, cards)));
  /** Whether the ticked cards can still pay what the screen shows. They may have been used elsewhere. */
  const checkShares = async (): Promise<boolean> => {
    setNotice(undefined);
    if (selected.length === 0) return true;
    const codes = selected.map(({ valueCode }) => valueCode);
    const cards = await getGiftCardsDetails(codes, 10_000).catch(() => undefined);
    if (!cards) {
      setNotice(giftCardTexts('balance_unknown'));
      return false;
    }
    const renew = (known: GiftCard[]) =>
      known.flatMap((card) =>
        codes.includes(card.valueCode) ? (getItemByValueCode(card.valueCode, cards) ?? []) : card,
      );
    const { remainingAmountToPay } = shareAmongGiftCards(amountToPay, active, renew(selected));
    setActive(renew);
    changeSelected(renew);
    if (remainingAmountToPay === giftCardsState.remainingAmountToPay) return true;
    setNotice(giftCardTexts('balance_changed')(addCurrencyNOK(remainingAmountToPay)));
    return false;
  };
  return {
    isEnabled,
    giftCardsState,
    checkShares,
    /** Why `checkShares` has stopped the payment. */
    notice,
    valueCodes: selected.map(({ valueCode }) => valueCode),
    addGiftCard: (card: GiftCard) => setActive((known) => addNew(known, [card])),
    toggle(card: GiftCard) {
      setNotice(undefined);
      changeSelected((shown) => toggleGiftCard(card, shown, amountToPay));
    },
  };
}

export type GiftCards = ReturnType<typeof useGiftCardsState>;
