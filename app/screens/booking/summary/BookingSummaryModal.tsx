import type { ReactNode } from 'react';
import { FullScreenModalBasic } from '../../../components/dialogs/FullScreenModalBasic';
import { Column } from '../../../components/layout/Column';
import { Page } from '../../../components/layout/Page';
import { Box } from '../../../design-system/Box';
import { ChoiceButton } from '../../../design-system/ChoiceButton';
import { CloseButton } from '../../../design-system/CloseButton';
import { Text } from '../../../design-system/Text';
import { BookingFooter } from './BookingFooter';
import { TripDirection } from './TripDirection';
import { travelSummaryTexts } from './travelSummaryTexts';

export interface BookingSummaryModalProps {
  isVisible: boolean;
  onClose: () => void;
  price: string | undefined;
  buttonText: string;
  onGoForward: () => void;
  isGoForwardDisabled?: boolean | undefined;
  isGoForwardLoading?: boolean | undefined;
  showFromPriceText?: boolean | undefined;
  roundTrip?:
    | { selectedTripDirection: TripDirection; onToggleTripDirection: (direction: TripDirection) => void }
    | undefined;
  children?: ReactNode;
}

/** The frame around what the traveller has chosen so far. */
export function BookingSummaryModal({
  isVisible,
  onClose,
  price,
  buttonText,
  onGoForward,
  isGoForwardDisabled,
  isGoForwardLoading,
  showFromPriceText,
  roundTrip,
  children,
}: BookingSummaryModalProps) {
  const goForward = () => {
    onClose();
    onGoForward();
  };
  return (
    <FullScreenModalBasic isVisible={isVisible} onClose={onClose}>
      <Page
        isTopmost
        padding={3}
        gap={3}
        header={
          <>
            <Box justifyContent="center" padding={3}>
              <Text variant="lg" fontWeight="bold" textAlign="center" marginHorizontal={6} accessibilityRole="header">
                {travelSummaryTexts('my_travel_choices')}
              </Text>
              <Box position="absolute" right={18}>
                <CloseButton size="sm" color="darkGrey" onPress={onClose} />
              </Box>
            </Box>
            {roundTrip ? (
              <RoundTripToggle
                selectedTab={roundTrip.selectedTripDirection}
                setSelectedTab={roundTrip.onToggleTripDirection}
              />
            ) : null}
          </>
        }
        bar={
          <BookingFooter
            buttonText={buttonText}
            onButtonPressed={goForward}
            isButtonDisabled={isGoForwardDisabled}
            isButtonLoading={isGoForwardLoading}
            price={price}
            showFromPriceText={showFromPriceText}
            onShowDetailsButtonPressed={onClose}
            isShowingDetails
          />
        }
      >
        {children}
      </Page>
    </FullScreenModalBasic>
  );
}

interface RoundTripToggleProps {
  selectedTab: TripDirection;
  setSelectedTab: (direction: TripDirection) => void;
}

export const RoundTripToggle = ({ selectedTab, setSelectedTab }: RoundTripToggleProps) => (
  <Column paddingHorizontal={3}>
    <ChoiceButton
      colorScheme="white"
      size="sm"
      selectedValue={selectedTab}
      onChange={setSelectedTab}
      values={[
        { value: TripDirection.OUTBOUND, label: travelSummaryTexts('outbound_journey') },
        { value: TripDirection.RETURN, label: travelSummaryTexts('return_journey') },
      ]}
    />
  </Column>
);
