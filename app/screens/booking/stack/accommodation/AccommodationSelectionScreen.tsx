import { useAtom } from 'jotai';
import { useState } from 'react';
import { BookingStackRoute } from '../../../../core/navigation/routes/BookingStackRoute';
import { useNavigation } from '../../../../core/navigation/useNavigation';
import { useIsAppRegionSweden } from '../../../../core/texts/appRegionState';
import { useIgnoreDoubleTap } from '../../../../design-system/base/isSecondTap';
import { hasAddonsOnOrder } from '../../../../travel/orders/segments';
import { nextStepAfterAddons } from '../addons/nextStepAfterAddons';
import { bookingStackTexts } from '../bookingStackTexts';
import { PurchaseFlowWrapper } from '../PurchaseFlowWrapper';
import { isChoiceMissing } from '../state/accommodationQueries';
import { type AccommodationStateOnLeg, useAccommodationState } from '../state/accommodationState';
import { getAllLegsForOutboundAndReturn, getSelectedGroups } from '../state/groupProgress';
import { useGroupState } from '../state/groupState';
import { useOffersState } from '../state/offersState';
import { useOrderState } from '../state/orderState';
import { usePriceFromSelectedGroupsOrOrder } from '../state/shownPrice';
import { useAddonState } from '../state/useAddonState';
import { useExitBooking } from '../useExitBooking';
import { AccommodationsForSelectedGroups } from './AccommodationsForSelectedGroups';
import { SeatMapOfStep } from './seats/SeatMapOfStep';
import { isSeatMapVisibleAtom } from './seats/useAutomaticSeatMap';

const findMissingChoices = (states: AccommodationStateOnLeg[]) =>
  states.filter(isChoiceMissing).map(({ legId }) => legId);

/** The choice of a seat or bed for each leg. */
export function AccommodationSelectionScreen() {
  const navigation = useNavigation();
  const isSweden = useIsAppRegionSweden();
  const { exitBooking } = useExitBooking();
  const { offers = [] } = useOffersState();
  const { orderIfStateSuccess: order, isOrderLoading } = useOrderState();
  const { accommodationStates, enableAccommodationWarning } = useAccommodationState();
  const legsOfOffers = getAllLegsForOutboundAndReturn(getSelectedGroups(useGroupState().groupStates), offers);
  const missing = findMissingChoices(accommodationStates);
  const [expandedLegId, setExpandedLegId] = useState(() => missing[0] ?? legsOfOffers[0]?.legs[0]?.legId ?? '');
  useIgnoreDoubleTap(expandedLegId);
  const { initiateAddonState } = useAddonState();
  const isRoundTrip = offers.length === 2;
  const [isSeatMapVisible, setIsSeatMapVisible] = useAtom(isSeatMapVisibleAtom);

  const next = missing.find((legId) => legId !== expandedLegId);

  const goForward = () => {
    if (missing.includes(expandedLegId)) enableAccommodationWarning(expandedLegId);
    else if (next !== undefined) setExpandedLegId(next);
    else if (order) {
      const hasAddons = hasAddonsOnOrder(order);
      if (hasAddons) initiateAddonState(order);
      const { route, params } = hasAddons
        ? { route: BookingStackRoute.ADDON_SELECTION }
        : nextStepAfterAddons(order, offers, isSweden);
      navigation.navigate(route, params);
    }
  };

  return (
    <PurchaseFlowWrapper
      headingText={bookingStackTexts('accommodation_selection_title')}
      onGoBack={navigation.goBack}
      onClose={exitBooking}
      onGoForward={goForward}
      goForwardButtonText={bookingStackTexts(isRoundTrip && next !== undefined ? 'next_stretch' : 'continue')}
      isGoForwardDisabled={!order}
      isLoading={isOrderLoading}
      price={usePriceFromSelectedGroupsOrOrder()}
      showFromPriceText={false}
      isRoundTrip={isRoundTrip}
      useGreyBackground
    >
      {legsOfOffers.map(({ offerId, legs }, index) => (
        <AccommodationsForSelectedGroups
          key={offerId}
          legs={legs}
          isRoundTrip={isRoundTrip}
          isOutboundOffer={index === 0}
          expandedLegId={expandedLegId}
          setExpandedLegId={setExpandedLegId}
        />
      ))}
      <SeatMapOfStep
        isVisible={isSeatMapVisible}
        expandedLegId={expandedLegId}
        onClose={() => setIsSeatMapVisible(false)}
      />
    </PurchaseFlowWrapper>
  );
}
