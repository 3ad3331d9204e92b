import type { ItineraryOffer } from '../../../../travel/offers/ItineraryOffer';
import {
  getAllLegsForOutboundAndReturn,
  getLastSegmentOfferId,
  getNextSegmentIdToExpand,
  getSelectedGroups,
  isGroupSelectionComplete,
  showGroupWarning,
} from './groupProgress';
import type { GroupState } from './groupState';

const chosen = (segmentId: string) =>
  ({
    segmentId,
    type: 'selected',
    group: { name: 'Lavpris', legsInGroup: [{ legId: `leg-${segmentId}` }] },
  }) as unknown as GroupState;
const open = (segmentId: string, showWarning = false): GroupState => ({ segmentId, type: 'not-selected', showWarning });
const offer = (itineraryId: string, ...ids: string[]) =>
  ({ itineraryId, segmentOffers: ids.map((id) => ({ id })) }) as unknown as ItineraryOffer;

test.each<[string | undefined, string | undefined]>([
  ['a', 'b'],
  ['c', undefined],
  ['', 'a'],
  [undefined, 'a'],
])('after segment %j comes %j', (expanded, next) =>
  expect(getNextSegmentIdToExpand([open('a'), open('b'), open('c')], expanded)).toBe(next),
);

test('a round trip ends with the last segment of the way back', () => {
  const offers = [offer('out', 'a', 'b'), offer('back', 'c')];
  expect(getLastSegmentOfferId(false, offers)).toBe('b');
  expect(getLastSegmentOfferId(true, offers)).toBe('c');
  expect(getLastSegmentOfferId(true, offers.slice(0, 1))).toBeUndefined();
});

test('lists the legs of the chosen groups by direction', () => {
  const states = [chosen('a'), open('b', true), chosen('c')];
  const legs = getAllLegsForOutboundAndReturn(getSelectedGroups(states), [offer('out', 'a', 'b'), offer('back', 'c')]);
  expect(legs).toEqual([
    { offerId: 'out', legs: [{ legId: 'leg-a' }] },
    { offerId: 'back', legs: [{ legId: 'leg-c' }] },
  ]);
  expect(isGroupSelectionComplete(states)).toBe(false);
  expect(['a', 'b', 'x'].map((id) => showGroupWarning(states, id))).toEqual([false, true, false]);
});
