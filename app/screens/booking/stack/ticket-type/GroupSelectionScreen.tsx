import { useState } from 'react';
import { BookingStackRoute } from '../../../../core/navigation/routes/BookingStackRoute';
import { useNavigation } from '../../../../core/navigation/useNavigation';
import { useRouteParams } from '../../../../core/navigation/useRouteParams';
import { useIgnoreDoubleTap } from '../../../../design-system/base/isSecondTap';
import { bookingStackTexts } from '../bookingStackTexts';
import { PurchaseFlowWrapper } from '../PurchaseFlowWrapper';
import { useAccommodationState } from '../state/accommodationState';
import {
  getLastSegmentOfferId,
  getNextSegmentIdToExpand,
  getNotSelectedGroups,
  getSelectedGroups,
  isGroupSelectedForExpandedSegment,
  isGroupSelectionComplete,
  isLastGroupExpanded,
} from '../state/groupProgress';
import { useGroupState } from '../state/groupState';
import { useOffersState } from '../state/offersState';
import { useOrderState } from '../state/orderState';
import { usePriceFromSelectedGroupsOrOrder } from '../state/shownPrice';
import { useExitBooking } from '../useExitBooking';
import { GroupsForItineraryOffer } from './GroupsForItineraryOffer';

/** The first step: a ticket type for each stretch. */
export function GroupSelectionScreen() {
  const navigation = useNavigation();
  const { isEmployeeTicket } = useRouteParams<{ isEmployeeTicket: boolean }>();
  const { resetBooking, exitBooking } = useExitBooking();
  const { groupStates, enableGroupWarnings } = useGroupState();
  const { offers = [] } = useOffersState();
  const { isOrderLoading } = useOrderState();
  const price = usePriceFromSelectedGroupsOrOrder();
  const goToAccommodations = useGoToAccommodations();
  /** Empty when all segments are collapsed. */
  const [expandedSegmentId, setExpandedSegmentId] = useState(groupStates[0]?.segmentId ?? '');
  useIgnoreDoubleTap(expandedSegmentId);

  const isRoundTrip = offers.length === 2;
  const isComplete = isGroupSelectionComplete(groupStates);
  const isLast = isLastGroupExpanded(expandedSegmentId, getLastSegmentOfferId(isRoundTrip, offers));
  const hasChosen = isComplete || isGroupSelectedForExpandedSegment(getSelectedGroups(groupStates), expandedSegmentId);

  const goForward = () => {
    if (isComplete && (isLast || expandedSegmentId === '')) goToAccommodations();
    if (isLast) {
      enableGroupWarnings();
      const [missing] = getNotSelectedGroups(groupStates);
      if (missing) setExpandedSegmentId(missing.segmentId);
    } else {
      setExpandedSegmentId(getNextSegmentIdToExpand(groupStates, expandedSegmentId) ?? expandedSegmentId);
    }
  };

  return (
    <PurchaseFlowWrapper
      headingText={bookingStackTexts('group_selection_title')}
      onGoBack={isEmployeeTicket ? navigation.goBack : resetBooking}
      onClose={exitBooking}
      onGoForward={goForward}
      goForwardButtonText={bookingStackTexts(isComplete || !isRoundTrip ? 'continue' : 'next_stretch')}
      isGoForwardDisabled={!hasChosen}
      isLoading={isOrderLoading}
      showPriceDetails={false}
      price={price}
      showFromPriceText={!isComplete}
      useGreyBackground
      isRoundTrip={isRoundTrip}
    >
      {offers.map((offer, index) => (
        <GroupsForItineraryOffer
          key={offer.itineraryId}
          offer={offer}
          isRoundTrip={isRoundTrip}
          isOutboundOffer={index === 0}
          expandedSegmentId={expandedSegmentId}
          setExpandedSegmentId={setExpandedSegmentId}
        />
      ))}
    </PurchaseFlowWrapper>
  );
}

/** Books the chosen ticket types before the next step, unless they are already booked and unchanged. */
function useGoToAccommodations() {
  const navigation = useNavigation();
  const { groupStates } = useGroupState();
  const { orderIfStateSuccess: order } = useOrderState();
  const { accommodationStates, initiateAccommodationsState } = useAccommodationState();
  return async () => {
    if (!order) return;
    const isBooked =
      accommodationStates.length > 0 || (await initiateAccommodationsState(getSelectedGroups(groupStates), order));
    if (isBooked && navigation.isFocused()) navigation.navigate(BookingStackRoute.ACCOMMODATION_SELECTION);
  };
}
