import { useAtomValue, useStore } from 'jotai';
import { useState } from 'react';
import type { LegMode } from '../../../../travel/legs/LegMode';
import { isEqualJourneyState } from '../../../../travel/search/journeyState';
import { noPromoCode, PromoCodeStateType } from '../../../../travel/search/promoCodeState';
import {
  hasChangedJourneyTypeAtom,
  journeyStateAtom,
  modesSelector,
  operatorQueryAtom,
  promoCodeStateAtom,
} from '../../../../travel/search/searchAtoms';
import { useInternalState } from './useInternalState';
import { useTrackSearchSettings } from './useTrackSearchSettings';

/** The order counts. */
const isEqualModalities = (a: LegMode[], b: LegMode[]): boolean =>
  a.length === b.length && a.every((mode, index) => mode === b[index]);

/** Copies of the search's settings, to be changed freely until the traveller confirms them. */
export function useSearchSettings(isAutoOpened: boolean, isOpen: boolean, onClose: () => void) {
  const store = useStore();
  const track = useTrackSearchSettings(isAutoOpened);
  const [journeyState, setJourneyState, forgetJourneyState] = useInternalState(useAtomValue(journeyStateAtom));
  const [modes, setModes, forgetModes] = useInternalState(useAtomValue(modesSelector));
  const [operatorQuery, setOperatorQuery, forgetOperatorQuery] = useInternalState(useAtomValue(operatorQueryAtom));
  const [promoCode, setPromoCode, forgetPromoCode] = useInternalState(useAtomValue(promoCodeStateAtom));

  // Forgotten at the next opening, so that nothing changes in a drawer that is still closing.
  const [isDismissed, setIsDismissed] = useState(false);
  if (isOpen && isDismissed) {
    setIsDismissed(false);
    for (const forget of [forgetJourneyState, forgetModes, forgetOperatorQuery, forgetPromoCode]) forget();
  }
  const dismiss = () => {
    setIsDismissed(true);
    onClose();
  };

  const handleConfirmSettings = () => {
    // A code that was typed but never used doesn't count.
    const code = promoCode.type === PromoCodeStateType.Input ? noPromoCode : promoCode;
    const currentCode = store.get(promoCodeStateAtom);
    const currentJourneyState = store.get(journeyStateAtom);
    const hasChangedJourney = !isEqualJourneyState(journeyState, currentJourneyState);
    const hasChangedModes = !isEqualModalities(modes, store.get(modesSelector));
    setPromoCode(code);
    // The prices in sight are those of the other type.
    if (journeyState.type !== currentJourneyState.type) store.set(hasChangedJourneyTypeAtom, true);
    onClose();
    if (hasChangedModes) store.set(modesSelector, modes);
    if (hasChangedJourney) store.set(journeyStateAtom, journeyState);
    if (code.type !== currentCode.type || code.promoCode !== currentCode.promoCode) store.set(promoCodeStateAtom, code);
    store.set(operatorQueryAtom, operatorQuery);
    track({ hasChangedJourney, hasChangedModes });
  };

  return {
    journeyState,
    setJourneyState,
    modes,
    setModes,
    operatorQuery,
    setOperatorQuery,
    promoCode,
    setPromoCode,
    handleConfirmSettings,
    dismiss,
  };
}
