import { createAnalyticsEvents } from '../../../../core/analytics/createAnalyticsEvents';
import { GroupType } from '../../../../travel/offers/SegmentOffers';
import type { BookingDetails } from '../../../../travel/orders/orderRecords';
import { getLegsOnOrder } from '../../../../travel/orders/segments';
import { isSingleLegBergensbanen } from '../../summary/bookedLegs';
import type { SelectedGroup } from '../state/groupState';

const events = createAnalyticsEvents(
  'BOOKING_PURCHASED_SEAT_RESERVATION',
  'BOOKING_SINGLE_LEG_PURCHASED_NON_FLEX',
  'BOOKING_SINGLE_LEG_PURCHASED_SEMI_FLEX',
  'BOOKING_SINGLE_LEG_PURCHASED_FULL_FLEX',
  'BOOKING_PURCHASE_WITH_UPGRADE',
  'BOOKING_PURCHASE_WITHOUT_UPGRADE',
);

const flexibilityEvents = {
  [GroupType.NON_FLEX]: events.BOOKING_SINGLE_LEG_PURCHASED_NON_FLEX,
  [GroupType.SEMI_FLEX]: events.BOOKING_SINGLE_LEG_PURCHASED_SEMI_FLEX,
  [GroupType.FULL_FLEX]: events.BOOKING_SINGLE_LEG_PURCHASED_FULL_FLEX,
};

export function fireSeatPurchaseAnalyticsEvent(order: BookingDetails): void {
  if (getLegsOnOrder(order).some(({ seats }) => seats.length > 0)) events.BOOKING_PURCHASED_SEAT_RESERVATION();
}

export function fireFlexibilityAnalyticsEvent(order: BookingDetails, selectedGroups: SelectedGroup[]): void {
  const type = selectedGroups[0]?.group.type;
  if (type && getLegsOnOrder(order).length === 1) flexibilityEvents[type]?.();
}

export function fireUpgradeAnalyticsEvent(
  order: BookingDetails,
  hasUpgraded: boolean,
  isUpgradeVariantsEnabled: boolean,
): void {
  if (!isUpgradeVariantsEnabled || !isSingleLegBergensbanen(getLegsOnOrder(order))) return;
  if (hasUpgraded) events.BOOKING_PURCHASE_WITH_UPGRADE();
  else events.BOOKING_PURCHASE_WITHOUT_UPGRADE();
}
