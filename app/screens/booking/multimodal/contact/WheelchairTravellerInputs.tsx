/*
 * Asks for the kind of wheelchair and shows the information about it below. The choice so far is
 * held by the caller, and each new part is merged into it before it is handed back.
 */
import { Box } from '../../../../design-system/Box';
import { Text } from '../../../../design-system/Text';
import type { WheelchairTraveller, WheelchairTravellerRule } from '../../../../travel/orders/orderRecords';
import { WheelchairChoice } from '../../wheelchair/WheelchairChoice';
import { WheelchairInformationContainer } from '../../wheelchair/WheelchairInformationContainer';
import { bookingTexts } from '../bookingTexts';

interface WheelchairTravellerInputsProps {
  wheelchairTravellerRule: WheelchairTravellerRule;
  /**
   * Partial because the size and the type are separate parts. A size of 'SMALL' stays in place
   * when the type is added later.
   */
  wheelchairTraveller: Partial<WheelchairTraveller>;
  /**
   * Gets the merged choice and not just the new part, so the caller can replace what it has.
   */
  setWheelchairTraveller: (wheelchairTraveller: Partial<WheelchairTraveller>) => void;
  isInvalid: boolean;
}

/** Which wheelchair comes along, and whom to call about it. */
export const WheelchairTravellerInputs = ({
  wheelchairTravellerRule,
  wheelchairTraveller,
  setWheelchairTraveller,
  isInvalid,
}: WheelchairTravellerInputsProps) => (
  <Box gap={3} marginBottom={4}>
    <Text variant="md" fontWeight="bold" accessibilityRole="header">
      {bookingTexts('details_wheelchair')}
    </Text>
    <WheelchairChoice
      rule={wheelchairTravellerRule}
      chosen={wheelchairTraveller}
      onChoose={(part) => setWheelchairTraveller({ ...wheelchairTraveller, ...part })}
      error={isInvalid ? bookingTexts('choose_wheelchair') : undefined}
    />
    <WheelchairInformationContainer />
  </Box>
);
