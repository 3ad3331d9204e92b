import type { ReactNode } from 'react';
import { useDisclosure } from '../../../components/dialogs/useDisclosure';
import { contentWidth } from '../../../components/layout/contentWidth';
import { KeyboardSafeScrollView } from '../../../components/layout/KeyboardSafeScrollView';
import { AppHeader, AppHeaderTitle } from '../../../design-system/AppHeader';
import { Box } from '../../../design-system/Box';
import { SafeAreaBox } from '../../../design-system/SafeAreaBox';
import { BookingFooter } from '../summary/BookingFooter';
import { bookingStackTexts } from './bookingStackTexts';
import { OrderSummaryModal } from './order-summary/OrderSummaryModal';
import { useGoHomeWhenPaid } from './useGoHomeWhenPaid';

interface PurchaseFlowWrapperProps {
  headingText: string;
  onClose: () => void;
  onGoBack: () => void;
  /** For the footer's button and the one of the order summary. */
  onGoForward: () => void;
  goForwardButtonText?: string;
  isGoForwardDisabled?: boolean;
  isLoading?: boolean;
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
  showPriceDetails = true,
  price,
  showFromPriceText = false,
  useGreyBackground = false,
  isRoundTrip = false,
  children,
}: PurchaseFlowWrapperProps) {
  const summary = useDisclosure();
  useGoHomeWhenPaid();
  return (
    <Box flex={1} backgroundColor="white">
      <AppHeader onGoBack={onGoBack} onClose={onClose} showDividerLine={false}>
        <AppHeaderTitle variant="lg" heading={headingText} />
      </AppHeader>
      <Box flex={1} backgroundColor={useGreyBackground ? 'lightGrey' : 'white'}>
        <KeyboardSafeScrollView style={{ flexGrow: 1 }}>
          <Box flexGrow={1} backgroundColor="white">
            <SafeAreaBox safeEdges={['left', 'right']} style={contentWidth}>
              {children}
            </SafeAreaBox>
          </Box>
        </KeyboardSafeScrollView>
      </Box>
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
    </Box>
  );
}
