import { useAtomValue } from 'jotai';
import { useDisclosure } from '../../../../components/dialogs/useDisclosure';
import { Page } from '../../../../components/layout/Page';
import { Currency } from '../../../../core/formatting/Currency';
import { useNavigation } from '../../../../core/navigation/useNavigation';
import { AppHeader, AppHeaderTitle } from '../../../../design-system/AppHeader';
import { StaticAlert } from '../../../../design-system/StaticAlert';
import { adyenSdk } from '../../../../platform/adyenSdk';
import { bookingFooterTexts } from '../../../../travel/orders/bookingFooterTexts';
import { paymentModalTexts } from '../../../payment/card-checkout/paymentModalTexts';
import { getPayButtonText, isFree } from '../../../payment/pay-action/getPayButtonText';
import { BookingFooter } from '../../summary/BookingFooter';
import { getTotalOrderPriceString } from '../../summary/bookingPrices';
import { DepartedNotice } from '../../summary/DepartedNotice';
import { bookingStackTexts } from '../bookingStackTexts';
import { useOrderState } from '../state/orderState';
import { isUpgradingAtom } from '../state/upgradeState';
import { useExitBooking } from '../useExitBooking';
import { OrderSummaryModal } from './OrderSummaryModal';
import { SummaryContent } from './SummaryContent';
import { useGoToPayment } from './useGoToPayment';

/** The last look at what is bought, and the way to pay for it. */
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
  const notice = !isPayable
    ? paymentModalTexts('no_card_payment')
    : payment.hasPriceChanged && price && bookingFooterTexts('price_changed')(price);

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
            <DepartedNotice journey={order?.journeys[0]?.originalItinerary} />
            {notice && (
              <StaticAlert variant="warning" borderRadius="none" accessibilityLiveRegion="polite">
                {notice}
              </StaticAlert>
            )}
            <BookingFooter
              buttonText={buttonText}
              onButtonPressed={payment.handleGoToPayment}
              isButtonLoading={isLoading}
              isButtonDisabled={!order || !isPayable}
              price={price}
              // The price stands while the order is reserved for its payment.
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
