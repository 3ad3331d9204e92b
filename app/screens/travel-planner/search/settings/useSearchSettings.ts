import { useAtomValue, useStore } from 'jotai';
import { useState } from 'react';
import type { LegMode } from '../../../../travel/legs/LegMode';
import { getKeyOfDepartureSelection } from '../../../../travel/search/departureSelection';
import { isEqualJourneyState, type JourneyState } from '../../../../travel/search/journeyState';
import { roundTripItinerarySelectionsAtom } from '../../../../travel/search/roundTripItinerarySelectionsAtom';
import { isSelectingReturn } from '../../../../travel/search/roundTripSelections';
import {
  journeyStateAtom,
  modesSelector,
  operatorQueryAtom,
  promoCodeStateAtom,
} from '../../../../travel/search/searchAtoms';
import { useChooseOutboundAgain } from '../../../../travel/search/useChooseOutboundAgain';
import { noPromoCode, PromoCodeStateType } from '../../../../travel/search-fields/promoCodeState';
import { useInternalState } from './useInternalState';
import { useTrackSearchSettings } from './useTrackSearchSettings';

/** The same modes in the same order. */
const isEqualModalities = (a: LegMode[], b: LegMode[]): boolean =>
  a.length === b.length && a.every((mode, index) => mode === b[index]);

const leavesAtSameTime = (one: JourneyState, other: JourneyState): boolean =>
  getKeyOfDepartureSelection(one.departureSearchTime) === getKeyOfDepartureSelection(other.departureSearchTime);

/** Editable copies of the search settings, which are applied when the traveller confirms them. */
export function useSearchSettings(isAutoOpened: boolean, isOpen: boolean, onClose: () => void) {
  const store = useStore();
  const track = useTrackSearchSettings(isAutoOpened);
  const chooseOutboundAgain = useChooseOutboundAgain();
  const [journeyState, setJourneyState, forgetJourneyState] = useInternalState(useAtomValue(journeyStateAtom));
  const [modes, setModes, forgetModes] = useInternalState(useAtomValue(modesSelector));
  const [operatorQuery, setOperatorQuery, forgetOperatorQuery] = useInternalState(useAtomValue(operatorQueryAtom));
  const [promoCode, setPromoCode, forgetPromoCode] = useInternalState(useAtomValue(promoCodeStateAtom));

  // Dismissed changes are reset at the next opening, so that nothing changes while the drawer closes.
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
    // A code that was typed but not submitted is dropped.
    const code = promoCode.type === PromoCodeStateType.Input ? noPromoCode : promoCode;
    const currentCode = store.get(promoCodeStateAtom);
    const currentJourneyState = store.get(journeyStateAtom);
    const hasChangedJourney = !isEqualJourneyState(journeyState, currentJourneyState);
    const hasChangedModes = !isEqualModalities(modes, store.get(modesSelector));
    setPromoCode(code);
    onClose();
    if (hasChangedModes) store.set(modesSelector, modes);
    if (hasChangedJourney) store.set(journeyStateAtom, journeyState);
    if (code.type !== currentCode.type || code.promoCode !== currentCode.promoCode) store.set(promoCodeStateAtom, code);
    store.set(operatorQueryAtom, operatorQuery);
    track({ hasChangedJourney, hasChangedModes });
    // The chosen outbound journey still has the old time.
    const hasOutbound = isSelectingReturn(store.get(roundTripItinerarySelectionsAtom));
    if (hasOutbound && !leavesAtSameTime(journeyState, currentJourneyState)) chooseOutboundAgain();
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
