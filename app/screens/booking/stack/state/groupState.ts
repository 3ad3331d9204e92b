import { useAtomValue, useStore } from 'jotai';
import { RESET } from 'jotai/utils';
import { useMemo } from 'react';
import { LogSource } from '../../../../core/logging/LogSource';
import { remoteLogger } from '../../../../core/logging/remoteLogger';
import { GlobalStateKeys } from '../../../../core/state/GlobalStateKeys';
import type { ItineraryOffer } from '../../../../travel/offers/ItineraryOffer';
import type { PriceConfigurationGroup, SegmentOffers } from '../../../../travel/offers/SegmentOffers';
import { createPurchaseAtom, createPurchaseAtomFamily } from './createPurchaseAtom';

export interface SelectedGroup {
  /** The id of a segment offer. */
  segmentId: string;
  type: 'selected';
  group: PriceConfigurationGroup;
}

export interface NotSelectedGroup {
  segmentId: string;
  type: 'not-selected';
  /** Whether the traveller has tried to continue without choosing. */
  showWarning: boolean;
}

/** The choice of ticket type for one segment. */
export type GroupState = SelectedGroup | NotSelectedGroup;

export const groupsAtom = createPurchaseAtom<GroupState[]>({ key: GlobalStateKeys.Groups, default: [] });

/** Per segment: the name of the group that was pressed last, while the app checks whether the order may be changed. */
export const pressedGroupAtom = createPurchaseAtomFamily<string | undefined>({
  key: 'BookingPressedGroup',
  default: undefined,
});

/** The group that is selected automatically: the only one, or the only one that isn't sold out. */
export function getPreselectedGroup({ groups }: SegmentOffers): PriceConfigurationGroup | undefined {
  const candidates = groups.length === 1 ? groups : groups.filter(({ soldOut }) => !soldOut);
  return candidates.length === 1 ? candidates[0] : undefined;
}

function toGroupState(segmentOffer: SegmentOffers): GroupState {
  const group = getPreselectedGroup(segmentOffer);
  const segmentId = segmentOffer.id;
  return group ? { segmentId, type: 'selected', group } : { segmentId, type: 'not-selected', showWarning: false };
}

export function useGroupState() {
  const groupStates = useAtomValue(groupsAtom);
  const store = useStore();
  const operations = useMemo(
    () => ({
      initiateGroupsState(offers: ItineraryOffer[]) {
        const states = offers.flatMap(({ segmentOffers }) => segmentOffers).map(toGroupState);
        if (states.length === 0) throw new Error('Could not initiate groupState for empty offers');
        store.set(groupsAtom, states);
      },
      /** Returns the updated list. */
      updateGroupState(segmentId: string, group: PriceConfigurationGroup): GroupState[] {
        const current = store.get(groupsAtom);
        const states = current.map(
          (state): GroupState => (state.segmentId === segmentId ? { segmentId, type: 'selected', group } : state),
        );
        if (states.length === 0) {
          const message = 'Could not update groupState with new group state:';
          remoteLogger.error(LogSource.MULTIMODAL_TICKET, message, states);
          return current;
        }
        store.set(groupsAtom, states);
        return states;
      },
      enableGroupWarnings() {
        const states = store
          .get(groupsAtom)
          .map((state): GroupState => (state.type === 'not-selected' ? { ...state, showWarning: true } : state));
        if (states.length > 0) store.set(groupsAtom, states);
        else remoteLogger.error(LogSource.MULTIMODAL_TICKET, 'Could not enable warning for group: ', states);
      },
      resetGroupState: () => store.set(groupsAtom, RESET),
    }),
    [store],
  );
  return { groupStates, ...operations };
}
