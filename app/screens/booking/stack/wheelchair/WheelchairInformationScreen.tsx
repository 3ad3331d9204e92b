import { type ReactNode, useState } from 'react';
import { BookingStackRoute } from '../../../../core/navigation/routes/BookingStackRoute';
import { useNavigation } from '../../../../core/navigation/useNavigation';
import { useRouteParams } from '../../../../core/navigation/useRouteParams';
import { Box } from '../../../../design-system/Box';
import { Text } from '../../../../design-system/Text';
import type { WheelchairSize, WheelchairTravellerRule, WheelchairType } from '../../../../travel/orders/orderRecords';
import { bookingStackTexts } from '../bookingStackTexts';
import { PurchaseFlowWrapper } from '../PurchaseFlowWrapper';
import { useOffersState } from '../state/offersState';
import { usePriceFromSelectedGroupsOrOrder } from '../state/shownPrice';
import { useExitBooking } from '../useExitBooking';
import { WheelchairDetailsCard } from './WheelchairDetailsCard';
import { WheelchairInformationContainer } from './WheelchairInformationContainer';

/** What the staff must know to have the right place and the lift ready. */
export function WheelchairInformationScreen() {
  const navigation = useNavigation();
  const { wheelchairTravellerRule: rule } = useRouteParams<{ wheelchairTravellerRule: WheelchairTravellerRule }>();
  const { exitBooking } = useExitBooking();
  const { offers } = useOffersState();
  const [sizeOfWheelchair, setSize] = useState<WheelchairSize>();
  const [typeOfWheelchair, setType] = useState<WheelchairType>();
  const wheelchairTraveller = sizeOfWheelchair && typeOfWheelchair && { sizeOfWheelchair, typeOfWheelchair };
  return (
    <PurchaseFlowWrapper
      headingText={bookingStackTexts('wheelchair_information_title')}
      onGoBack={navigation.goBack}
      onClose={exitBooking}
      onGoForward={() => navigation.navigate(BookingStackRoute.CONTACT_INFORMATION, { wheelchairTraveller })}
      isGoForwardDisabled={!wheelchairTraveller}
      price={usePriceFromSelectedGroupsOrOrder()}
      isRoundTrip={offers?.length === 2}
    >
      <Box padding={3} gap={4}>
        <Choice heading={bookingStackTexts('choose_size_wheelchair')}>
          {rule?.wheelchairSizes.map((wheelchairSize) => (
            <WheelchairDetailsCard
              key={wheelchairSize.size}
              wheelchairSize={wheelchairSize}
              isSelected={wheelchairSize.size === sizeOfWheelchair}
              onChange={() => setSize(wheelchairSize.size)}
            />
          ))}
        </Choice>
        <Choice heading={bookingStackTexts('choose_type_wheelchair')}>
          {rule?.wheelchairTypes.map((wheelchairType) => (
            <WheelchairDetailsCard
              key={wheelchairType}
              wheelchairType={wheelchairType}
              isSelected={wheelchairType === typeOfWheelchair}
              onChange={() => setType(wheelchairType)}
            />
          ))}
        </Choice>
        <WheelchairInformationContainer />
      </Box>
    </PurchaseFlowWrapper>
  );
}

const Choice = ({ heading, children }: { heading: string; children: ReactNode }) => (
  <Box gap={2} accessibilityRole="radiogroup" accessibilityLabel={heading}>
    <Text variant="md" fontWeight="bold">
      {heading}
    </Text>
    {children}
  </Box>
);
