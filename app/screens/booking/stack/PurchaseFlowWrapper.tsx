import type { ReactNode } from 'react';
import { useDisclosure } from '../../../components/dialogs/useDisclosure';
import { Column } from '../../../components/layout/Column';
import { Page } from '../../../components/layout/Page';
import { AppHeader, AppHeaderTitle } from '../../../design-system/AppHeader';
import { Box } from '../../../design-system/Box';
import { useGoHomeOncePaid } from '../order-payment/useGoHomeOncePaid';
import { BookingFooter } from '../summary/BookingFooter';
import { bookingStackTexts } from './bookingStackTexts';
import { OrderSummaryModal } from './order-summary/OrderSummaryModal';
import { useOrderState } from './state/orderState';
import { useExitBooking } from './useExitBooking';

interface PurchaseFlowWrapperProps {
  headingText: string;
  onClose: () => void;
  onGoBack: () => void;
  /** Called by the buttons in the footer and in the order summary. */
  onGoForward: () => void;
  goForwardButtonText?: string;
  isGoForwardDisabled?: boolean;
  isLoading?: boolean;
  /** The entries are being saved. */
  isSaving?: boolean;
  /** Whether the order summary lists what the price is made of. */
  showPriceDetails?: boolean;
  price?: string | undefined;
  showFromPriceText?: boolean;
  useGreyBackground?: boolean;
  isRoundTrip?: boolean;
  children?: ReactNode;
}

/** The frame of the steps of a purchase. */
export function PurchaseFlowWrapper({
  headingText,
  onClose,
  onGoBack,
  onGoForward,
  goForwardButtonText = bookingStackTexts('continue'),
  isGoForwardDisabled = false,
  isLoading = false,
  isSaving = false,
  showPriceDetails = true,
  price,
  showFromPriceText = false,
  useGreyBackground = false,
  isRoundTrip = false,
  children,
}: PurchaseFlowWrapperProps) {
  const summary = useDisclosure();
  const { orderIfLoadingOrSuccess: order } = useOrderState();
  const { resetBookingAndNavigateToHome } = useExitBooking();
  useGoHomeOncePaid(order?.id, () => resetBookingAndNavigateToHome(() => {}));
  return (
    <>
      <Page
        isFullWidth
        isBusy={isSaving}
        backgroundColor={useGreyBackground ? 'lightGrey' : 'white'}
        header={
          <AppHeader onGoBack={onGoBack} onClose={onClose} showDividerLine={false}>
            <AppHeaderTitle variant="lg" heading={headingText} />
          </AppHeader>
        }
        bar={
          <BookingFooter
            buttonText={goForwardButtonText}
            onButtonPressed={onGoForward}
            isButtonDisabled={isGoForwardDisabled}
            isButtonLoading={isLoading}
            price={price}
            isPriceLoading={false}
            showFromPriceText={showFromPriceText}
            onShowDetailsButtonPressed={summary.onOpen}
          />
        }
      >
        <Box flexGrow={1} backgroundColor="white">
          <Column>{children}</Column>
        </Box>
      </Page>
      <OrderSummaryModal
        isVisible={summary.isOpen}
        onClose={summary.onClose}
        showPriceDetails={showPriceDetails}
        price={price}
        isRoundTrip={isRoundTrip}
        buttonText={goForwardButtonText}
        onGoForward={onGoForward}
        isGoForwardDisabled={isGoForwardDisabled}
        isGoForwardLoading={isLoading}
        showFromPriceText={showFromPriceText}
      />
    </>
  );
}
