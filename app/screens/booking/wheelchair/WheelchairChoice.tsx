import type { ReactNode } from 'react';
import { Box } from '../../../design-system/Box';
import { CardColumn } from '../../../design-system/CardColumn';
import { FieldWithError } from '../../../design-system/FieldWithError';
import { Text } from '../../../design-system/Text';
import type { WheelchairTraveller, WheelchairTravellerRule } from '../../../travel/orders/orderRecords';
import { WheelchairDetailsCard } from './WheelchairDetailsCard';
import { wheelchairTexts } from './wheelchairTexts';

interface WheelchairChoiceProps {
  rule: WheelchairTravellerRule;
  chosen: Partial<WheelchairTraveller>;
  onChoose: (part: Partial<WheelchairTraveller>) => void;
  /** The error text for a missing choice. */
  error?: string | undefined;
}

export const WheelchairChoice = ({ rule, chosen, onChoose, error }: WheelchairChoiceProps) => (
  <>
    <Choice heading={wheelchairTexts('choose_size_wheelchair')} error={chosen.sizeOfWheelchair ? undefined : error}>
      {rule.wheelchairSizes.map((wheelchairSize) => (
        <WheelchairDetailsCard
          key={wheelchairSize.size}
          wheelchairSize={wheelchairSize}
          isSelected={wheelchairSize.size === chosen.sizeOfWheelchair}
          onChange={() => onChoose({ sizeOfWheelchair: wheelchairSize.size })}
        />
      ))}
    </Choice>
    <Choice heading={wheelchairTexts('choose_type_wheelchair')} error={chosen.typeOfWheelchair ? undefined : error}>
      {rule.wheelchairTypes.map((wheelchairType) => (
        <WheelchairDetailsCard
          key={wheelchairType}
          wheelchairType={wheelchairType}
          isSelected={wheelchairType === chosen.typeOfWheelchair}
          onChange={() => onChoose({ typeOfWheelchair: wheelchairType })}
        />
      ))}
    </Choice>
  </>
);

interface ChoiceProps {
  heading: string;
  error: string | undefined;
  children: ReactNode;
}

const Choice = ({ heading, error, children }: ChoiceProps) => (
  <Box gap={2} accessibilityRole="radiogroup" accessibilityLabel={heading}>
    <Text variant="md" fontWeight="bold">
      {heading}
    </Text>
    <FieldWithError error={error} errorProps={{ color: 'red.600' }}>
      <CardColumn>{children}</CardColumn>
    </FieldWithError>
  </Box>
);
