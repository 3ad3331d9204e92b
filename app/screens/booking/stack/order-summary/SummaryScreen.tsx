import { useAtomValue } from 'jotai';
import { useEffect } from 'react';
import { useDisclosure } from '../../../../components/dialogs/useDisclosure';
import { Page } from '../../../../components/layout/Page';
import { BarNotice } from '../../../../components/messages/BarNotice';
import { TickerMessageForDestination } from '../../../../components/messages/TickerMessageForDestination';
import { Currency } from '../../../../core/formatting/Currency';
import { LogSource } from '../../../../core/logging/LogSource';
import { remoteLogger } from '../../../../core/logging/remoteLogger';
import { useNavigation } from '../../../../core/navigation/useNavigation';
import { useFeatureFlag } from '../../../../core/toggles/featureToggles';
import { AppHeader, AppHeaderTitle } from '../../../../design-system/AppHeader';
import { Box } from '../../../../design-system/Box';
import { adyenSdk } from '../../../../platform/adyenSdk';
import type { BookingDetails } from '../../../../travel/orders/orderRecords';
import { PriceChangedNotice } from '../../../../travel/orders/PriceChangedNotice';
import { getLegsOnOrder } from '../../../../travel/orders/segments';
import { paymentModalTexts } from '../../../payment/card-checkout/paymentModalTexts';
import { getPayButtonText, isFree } from '../../../payment/pay-action/getPayButtonText';
import { useStartNewStepfare } from '../../../period-discounts/activation/stepfareStart';
import { isChildIncludedAsPassenger, isZoneOneOnly } from '../../bookingLabels';
import { BookingFooter } from '../../summary/BookingFooter';
import { isSingleLegBergensbanen } from '../../summary/bookedLegs';
import { getTotalOrderPriceString } from '../../summary/bookingPrices';
import { OrderedJourneyNotices } from '../../summary/JourneyNotice';
import { OrderNotices } from '../../summary/OrderNotices';
import { SummaryItem } from '../../summary/SummaryItem';
import { bookingStackTexts } from '../bookingStackTexts';
import { useOffersState } from '../state/offersState';
import { useOrderState } from '../state/orderState';
import { isUpgradingAtom } from '../state/upgradeState';
import { useExitBooking } from '../useExitBooking';
import { BookingPayment } from './BookingPayment';
import { OrderSummaryModal } from './OrderSummaryModal';
import { UpgradeFlexibility } from './upgrade/UpgradeFlexibility';
import { useGoToPayment } from './useGoToPayment';
import { VovavSkolefriTicketWarningBox } from './VovavSkolefriTicketWarningBox';

/** The last overview before the payment, with the pay button. */
export function SummaryScreen() {
  const navigation = useNavigation();
  const { exitBooking } = useExitBooking();
  const { orderIfLoadingOrSuccess: order, isOrderLoading } = useOrderState();
  const isUpgrading = useAtomValue(isUpgradingAtom);
  const details = useDisclosure();
  const payment = useGoToPayment(order);

  const price = order && getTotalOrderPriceString(order);
  const isInKronor = order?.order.totalPrice.currency === Currency.SEK;
  const isPayable = isFree(order) || !isInKronor || adyenSdk !== undefined;
  const isLoading = payment.isBusy || isOrderLoading || isUpgrading;
  const buttonText = getPayButtonText(order);

  return (
    <>
      <Page
        isBusy={payment.isBusy}
        backgroundColor="lightGrey"
        header={
          <AppHeader onGoBack={navigation.goBack} onClose={exitBooking} showDividerLine={false}>
            <AppHeaderTitle variant="lg" heading={bookingStackTexts('summary_screen_title')} />
          </AppHeader>
        }
        bar={
          <>
            <OrderedJourneyNotices order={order} />
            {!isPayable && <BarNotice>{paymentModalTexts('no_card_payment')}</BarNotice>}
            {isPayable && payment.hasPriceChanged && price && <PriceChangedNotice price={price} />}
            <BookingFooter
              buttonText={buttonText}
              onButtonPressed={payment.handleGoToPayment}
              isButtonLoading={isLoading}
              isButtonDisabled={!order || !isPayable}
              price={price}
              // Keep showing the price while the order is being reserved for its payment.
              isPriceLoading={isUpgrading || (isOrderLoading && !payment.isBusy)}
              showFromPriceText={false}
              onShowDetailsButtonPressed={details.onOpen}
            />
          </>
        }
      >
        {order && (
          <SummaryContent
            order={order}
            isPaymentDrawerOpen={payment.isPaymentDrawerOpen}
            setIsPaymentDrawerOpen={payment.setIsPaymentDrawerOpen}
          />
        )}
      </Page>
      <OrderSummaryModal
        isVisible={details.isOpen}
        onClose={details.onClose}
        showPriceDetails
        price={price}
        isRoundTrip={(order?.journeys.length ?? 0) > 1}
        buttonText={buttonText}
        onGoForward={payment.handleGoToPayment}
        isGoForwardDisabled={!order || !isPayable}
        isGoForwardLoading={isLoading}
        showFromPriceText={false}
      />
    </>
  );
}

interface SummaryContentProps {
  order: BookingDetails;
  isPaymentDrawerOpen: boolean;
  setIsPaymentDrawerOpen: (isOpen: boolean) => void;
}

export function SummaryContent({ order, isPaymentDrawerOpen, setIsPaymentDrawerOpen }: SummaryContentProps) {
  const { id, journeys, stepfareBookingDetails } = order;
  const stepfare = useStartNewStepfare(id);
  const isRoundTrip = journeys.length > 1;
  const [leg, ...others] = getLegsOnOrder(order);
  const { party } = useOffersState();
  const isSkolefriWarningOn = useFeatureFlag('show-skolefri-ticket-information');
  const hasSkolefriWarning =
    isSkolefriWarningOn && isZoneOneOnly(journeys) && isChildIncludedAsPassenger(party.passengers);

  useEffect(() => {
    if (stepfareBookingDetails !== null) return;
    remoteLogger.error(LogSource.LADDERFARE, `LadderfareBookingDetails is null for orderId ${id}`);
  }, [id, stepfareBookingDetails]);

  return (
    <Box paddingVertical={3}>
      <TickerMessageForDestination destination="checkout" />
      {hasSkolefriWarning && <VovavSkolefriTicketWarningBox marginHorizontal={3} marginBottom={3} />}
      {journeys.map((journey, journeyIndex) => (
        <SummaryItem
          key={journey.id}
          journey={journey}
          journeyIndex={journeyIndex}
          isRoundTrip={isRoundTrip}
          party={party}
        />
      ))}
      <OrderNotices order={order} />
      {leg && isSingleLegBergensbanen([leg, ...others]) && <UpgradeFlexibility order={order} bergensBanenLeg={leg} />}
      <BookingPayment
        order={order}
        isVisible={isPaymentDrawerOpen}
        startNewLadderfare={stepfare.startNewStepfare}
        onClose={() => setIsPaymentDrawerOpen(false)}
      />
    </Box>
  );
}
