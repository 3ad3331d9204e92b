import type { NavigationAction } from '@react-navigation/native';
import { useStore } from 'jotai';
import { useCallback, useEffect, useEffectEvent, useRef } from 'react';
import { useNavigation } from '../../../../core/navigation/useNavigation';
import { useIsAppRegionSweden } from '../../../../core/texts/appRegionState';
import { Box } from '../../../../design-system/Box';
import type { OriginalLeg } from '../../../../travel/legs/OriginalItinerary';
import { isPublicTransportOriginalLeg } from '../../../../travel/legs/originalLegs';
import { getLegsForOutboundAndReturn } from '../../../../travel/orders/segments';
import { observeTouches } from '../../observeTouches';
import { bookingStackTexts } from '../bookingStackTexts';
import { PurchaseFlowWrapper } from '../PurchaseFlowWrapper';
import { useOffersState } from '../state/offersState';
import { getHeldOrder, orderStateAtom, useOrderState } from '../state/orderState';
import { usePriceFromSelectedGroupsOrOrder } from '../state/shownPrice';
import { useAddonState } from '../state/useAddonState';
import { RoundTripBanner } from '../ticket-type/RoundTripBanner';
import { useExitBooking } from '../useExitBooking';
import { AddonsForLeg } from './AddonsForLeg';
import { nextStepAfterAddons } from './nextStepAfterAddons';

export function AddonSelectionScreen() {
  const navigation = useNavigation();
  const store = useStore();
  const isSweden = useIsAppRegionSweden();
  const { exitBooking } = useExitBooking();
  const { offers = [] } = useOffersState();
  const { orderIfLoadingOrSuccess: order, isOrderLoading } = useOrderState();
  const { resetAddons } = useAddonState();
  const { settleAddons, wait } = useSaveAddonsOnceSettled(isOrderLoading);
  const isRoundTrip = offers.length === 2;

  /** Also saves changes from just before the press. */
  const goForward = async () => {
    const isSaved = await settleAddons();
    const saved = getHeldOrder(store.get(orderStateAtom));
    if (!isSaved || !saved || !navigation.isFocused()) return;
    const { route, params } = nextStepAfterAddons(saved, offers, isSweden);
    navigation.navigate(route, params);
  };
  useLeaveBackwards(resetAddons);

  return (
    <Box flex={1} {...observeTouches(wait)}>
      <PurchaseFlowWrapper
        headingText={bookingStackTexts('addon_selection_title')}
        onGoBack={navigation.goBack}
        onClose={exitBooking}
        onGoForward={goForward}
        isLoading={isOrderLoading}
        price={usePriceFromSelectedGroupsOrOrder()}
        isRoundTrip={isRoundTrip}
        useGreyBackground
      >
        {getLegsForOutboundAndReturn(order).map(({ journeyId, legs }, index) => (
          <AddonsForJourney key={journeyId} legs={legs} isRoundTrip={isRoundTrip} isOutboundOffer={index === 0} />
        ))}
      </PurchaseFlowWrapper>
    </Box>
  );
}

/** Only reacts to the back arrow, the back button and swiping back, not when the whole purchase is closed. */
function useLeaveBackwards(onLeave: () => void): void {
  const navigation = useNavigation();
  const leave = useEffectEvent(onLeave);
  useEffect(
    () =>
      navigation.addListener('beforeRemove' as never, ({ data }: { data: { action: NavigationAction } }) => {
        if (['GO_BACK', 'POP'].includes(data.action.type)) leave();
      }),
    [navigation],
  );
}

const SETTLED = 500;

/** Saves changes after a short delay, or at once when the step closes. Returns functions to save now or wait longer. */
function useSaveAddonsOnceSettled(isOrderLoading: boolean) {
  const { addonState, settleAddons } = useAddonState();
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const wait = useCallback(() => {
    clearTimeout(timer.current);
    timer.current = setTimeout(settleAddons, SETTLED);
  }, [settleAddons]);
  // Restarts the delay after each change, and while the order is busy.
  useEffect(() => {
    wait();
    return () => clearTimeout(timer.current);
  }, [addonState, isOrderLoading, wait]);
  useEffect(() => () => void settleAddons(), [settleAddons]);
  return { settleAddons, wait };
}

interface AddonsForJourneyProps {
  legs: OriginalLeg[];
  isRoundTrip: boolean;
  isOutboundOffer: boolean;
}

function AddonsForJourney({ legs, isRoundTrip, isOutboundOffer }: AddonsForJourneyProps) {
  const rides = legs.filter(isPublicTransportOriginalLeg);
  return (
    <Box>
      {isRoundTrip && <RoundTripBanner isOutboundOffer={isOutboundOffer} isExpanded />}
      {rides.map((leg, index) => (
        <AddonsForLeg
          key={leg.id}
          leg={leg}
          isRoundTrip={isRoundTrip}
          isOutboundOffer={isOutboundOffer}
          isMultiLeg={rides.length > 1}
          isLastLeg={index === rides.length - 1}
        />
      ))}
    </Box>
  );
}
