import { useState } from 'react';
import { BookingStackRoute } from '../../../core/navigation/routes/BookingStackRoute';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useRouteParams } from '../../../core/navigation/useRouteParams';
import { Box } from '../../../design-system/Box';
import type { WheelchairTraveller, WheelchairTravellerRule } from '../../../travel/orders/orderRecords';
import { WheelchairChoice } from '../wheelchair/WheelchairChoice';
import { WheelchairInformationContainer } from '../wheelchair/WheelchairInformationContainer';
import { wheelchairTexts } from '../wheelchair/wheelchairTexts';
import { PurchaseFlowWrapper } from './PurchaseFlowWrapper';
import { useOffersState } from './state/offersState';
import { usePriceFromSelectedGroupsOrOrder } from './state/shownPrice';
import { useExitBooking } from './useExitBooking';

/** Asks what the staff must know to prepare the right place and the lift. */
export function WheelchairInformationScreen() {
  const navigation = useNavigation();
  const { wheelchairTravellerRule: rule } = useRouteParams<{ wheelchairTravellerRule: WheelchairTravellerRule }>();
  const { exitBooking } = useExitBooking();
  const { offers } = useOffersState();
  const [chosen, setChosen] = useState<Partial<WheelchairTraveller>>({});
  const { sizeOfWheelchair, typeOfWheelchair } = chosen;
  const wheelchairTraveller = sizeOfWheelchair && typeOfWheelchair && { sizeOfWheelchair, typeOfWheelchair };
  return (
    <PurchaseFlowWrapper
      headingText={wheelchairTexts('wheelchair_information_title')}
      onGoBack={navigation.goBack}
      onClose={exitBooking}
      onGoForward={() => navigation.navigate(BookingStackRoute.CONTACT_INFORMATION, { wheelchairTraveller })}
      isGoForwardDisabled={!wheelchairTraveller}
      price={usePriceFromSelectedGroupsOrOrder()}
      isRoundTrip={offers?.length === 2}
    >
      <Box padding={3} gap={4}>
        {rule && (
          <WheelchairChoice rule={rule} chosen={chosen} onChoose={(part) => setChosen({ ...chosen, ...part })} />
        )}
        <WheelchairInformationContainer />
      </Box>
    </PurchaseFlowWrapper>
  );
}
