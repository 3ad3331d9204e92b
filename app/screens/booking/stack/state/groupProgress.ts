import type { ItineraryOffer } from '../../../../travel/offers/ItineraryOffer';
import type { LegInGroup } from '../../../../travel/offers/LegInGroup';
import type { GroupState, NotSelectedGroup, SelectedGroup } from './groupState';

const find = (states: GroupState[], id: string) => states.find(({ segmentId }) => segmentId === id);

export const getSelectedGroupNameForSegment = (states: GroupState[], segmentId: string): string | undefined => {
  const state = find(states, segmentId);
  return state?.type === 'selected' ? state.group.name : undefined;
};

/** Group names are unique within a segment. */
export const isGroupSelected = (states: GroupState[], segmentId: string, groupName: string): boolean =>
  getSelectedGroupNameForSegment(states, segmentId) === groupName;

export function showGroupWarning(states: GroupState[], segmentId: string): boolean {
  const state = find(states, segmentId);
  return state?.type === 'not-selected' && state.showWarning;
}

export const getSelectedGroups = (states: GroupState[]): SelectedGroup[] =>
  states.filter((state) => state.type === 'selected');

export const getNotSelectedGroups = (states: GroupState[]): NotSelectedGroup[] =>
  states.filter((state) => state.type === 'not-selected');

export const isGroupSelectionComplete = (states: GroupState[]): boolean =>
  states.every(({ type }) => type === 'selected');

export interface LegsForOffer {
  /** The id of the offer's itinerary. */
  offerId: string;
  legs: LegInGroup[];
}

export const getAllLegsForOutboundAndReturn = (
  selectedGroups: SelectedGroup[],
  offers: ItineraryOffer[] = [],
): LegsForOffer[] =>
  offers.map(({ itineraryId, segmentOffers }) => ({
    offerId: itineraryId,
    legs: selectedGroups
      .filter(({ segmentId }) => segmentOffers.some(({ id }) => id === segmentId))
      .flatMap(({ group }) => group.legsInGroup),
  }));

export const getLastSegmentOfferId = (isRoundTrip: boolean, offers: ItineraryOffer[] = []): string | undefined =>
  offers[isRoundTrip ? 1 : 0]?.segmentOffers.at(-1)?.id;

export const isLastGroupExpanded = (expandedSegmentId?: string, lastSegmentOfferId?: string): boolean =>
  expandedSegmentId === lastSegmentOfferId;

export const isGroupSelectedForExpandedSegment = (selected: SelectedGroup[], expandedSegmentId?: string): boolean =>
  selected.some(({ segmentId }) => segmentId === expandedSegmentId);

/** The first segment if all are collapsed. Undefined after the last. */
export const getNextSegmentIdToExpand = (states: GroupState[], expandedSegmentId?: string): string | undefined =>
  states[states.findIndex(({ segmentId }) => segmentId === expandedSegmentId) + 1]?.segmentId;
