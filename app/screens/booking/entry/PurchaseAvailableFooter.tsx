import { useEffect } from 'react';
import { useDisclosure } from '../../../components/dialogs/useDisclosure';
import { createAnalyticsEvents } from '../../../core/analytics/createAnalyticsEvents';
import { MainAppRoute } from '../../../core/navigation/routes/MainAppRoute';
import { MultiModalBookingStackRoute } from '../../../core/navigation/routes/MultiModalBookingStackRoute';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useFeatureFlag } from '../../../core/toggles/featureToggles';
import { hasTavoBusOnOffer } from '../../../travel/legs/isTavoBus';
import type { ItineraryOffer } from '../../../travel/offers/ItineraryOffer';
import { useTravelPlannerPassengers } from '../../../travel/passengers/planner-passengers/useTravelPlannerPassengers';
import { MultiModalBookingStack } from '..';
import { getPersonnelTicketHoldersWithContractChoice } from '../contract-choice/contractHolders';
import { useBeginBooking } from '../multimodal/useBeginBooking';
import { BookingFooter } from '../summary/BookingFooter';
import { TravelSummaryDrawer } from '../summary/TravelSummaryDrawer';
import { bookingEntryTexts } from './bookingEntryTexts';
import { getBookableItineraryOffers, getPriceFromSelectedOffers, type SelectedOutbound } from './roundTripOffers';
import { type PurchaseStart, useBuyOrSearchReturn } from './useBuyOrSearchReturn';
import { usePurchaseDialogs } from './usePurchaseDialogs';
import type { SignInToBuy } from './useSignInToBuy';

const analyticsEvents = createAnalyticsEvents(
  'TP_CONTINUE_WITH_COMPRESSED_LEGS',
  'TP_CONTINUE_WITHOUT_COMPRESSED_LEGS',
);

interface PurchaseAvailableFooterProps extends PurchaseStart {
  /** Set for a return journey, because both are bought together. */
  selectedOutbound?: SelectedOutbound | undefined;
  disabled?: boolean | undefined;
  signIn: SignInToBuy;
}

/** The price of a journey, for the older way of buying it. */
export function PurchaseAvailableFooter({
  disabled = false,
  selectedOutbound,
  signIn,
  ...purchase
}: PurchaseAvailableFooterProps) {
  const { itinerary, offer, roundTripDirection } = purchase;
  const hasCompressedLegs = useFeatureFlag('show-compressed-legs-app');
  const details = useDisclosure();
  const { buy, isBeginning } = useBuy(purchase, selectedOutbound);
  const startPurchase = useBuyOrSearchReturn(purchase, buy);
  const price = getPriceFromSelectedOffers(offer, roundTripDirection?.type === 'return', selectedOutbound?.offer);
  const { onContinue, notice, dialogs } = usePurchaseDialogs({ ...purchase, price, signIn, startPurchase });

  useEffect(MultiModalBookingStack.preload, []);

  const goOn = () => {
    if (hasCompressedLegs) analyticsEvents.TP_CONTINUE_WITH_COMPRESSED_LEGS();
    else analyticsEvents.TP_CONTINUE_WITHOUT_COMPRESSED_LEGS();
    onContinue();
  };
  return (
    <>
      {notice}
      <BookingFooter
        buttonText={bookingEntryTexts('continue')}
        onButtonPressed={goOn}
        isButtonLoading={isBeginning}
        isButtonDisabled={disabled || isBeginning}
        price={price}
        showFromPriceText
        onShowDetailsButtonPressed={details.onOpen}
        isShowingDetails={details.isOpen}
      />
      <TravelSummaryDrawer
        itinerary={itinerary}
        hasTavoBusOnOffer={hasTavoBusOnOffer(offer)}
        isVisible={details.isOpen}
        onClose={details.onClose}
      />
      {dialogs}
    </>
  );
}

const hasDiscount = ({ segmentOffers }: ItineraryOffer): boolean =>
  segmentOffers
    .flatMap(({ priceConfigurations }) => priceConfigurations)
    .some(({ discount }) => (discount ?? null) !== null);

/** Staff with several contracts first choose one, because the prices depend on it. */
function useBuy(
  { itinerary, offer, roundTripDirection }: PurchaseStart,
  selectedOutbound: SelectedOutbound | undefined,
) {
  const navigation = useNavigation();
  const { passengers } = useTravelPlannerPassengers();
  const { beginBooking, isBeginning } = useBeginBooking();
  const buy = async () => {
    const offers = getBookableItineraryOffers(offer, selectedOutbound);
    if (getPersonnelTicketHoldersWithContractChoice(passengers).length > 0 && offers.some(hasDiscount)) {
      const screen = MultiModalBookingStackRoute.PERSONNEL_TICKET;
      navigation.navigate(MainAppRoute.MULTIMODAL_BOOKING_STACK, { screen, params: { itinerary, roundTripDirection } });
      return;
    }
    await beginBooking(offers);
  };
  return { buy, isBeginning };
}
