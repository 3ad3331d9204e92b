import type { ReactElement } from 'react';
import { Box } from '../../../design-system/Box';
import { GymOutline18Icon, WheelchairOutline18Icon } from '../../../design-system/icons';
import { RadioCard } from '../../../design-system/RadioCard';
import { Text } from '../../../design-system/Text';
import type { WheelchairSizeObject, WheelchairType } from '../../../travel/orders/orderRecords';
import { getWheelchairSizeText, getWheelchairTypeText } from './wheelchairTexts';

type WheelchairDetailsCardProps = { isSelected: boolean; onChange: () => void } & (
  | { wheelchairSize: WheelchairSizeObject; wheelchairType?: never }
  | { wheelchairType: WheelchairType; wheelchairSize?: never }
);

export function WheelchairDetailsCard({
  wheelchairSize,
  wheelchairType,
  isSelected,
  onChange,
}: WheelchairDetailsCardProps) {
  const name = wheelchairSize ? getWheelchairSizeText(wheelchairSize.size) : getWheelchairTypeText(wheelchairType);
  const measures = wheelchairSize ? [wheelchairSize.sizeString, wheelchairSize.weightString] : [];
  return (
    <RadioCard
      variant="floating"
      borderRadius="sm"
      isSelected={isSelected}
      onChange={onChange}
      accessibilityLabel={[name, ...measures].join(', ')}
    >
      <Text variant="md" fontWeight="bold">
        {name}
      </Text>
      {wheelchairSize && (
        <Box gap={1} marginTop={1}>
          <Measure icon={<WheelchairOutline18Icon />} text={wheelchairSize.sizeString} />
          <Measure icon={<GymOutline18Icon />} text={wheelchairSize.weightString} />
        </Box>
      )}
    </RadioCard>
  );
}

const Measure = ({ icon, text }: { icon: ReactElement; text: string }) => (
  <Box flexDirection="row" alignItems="center" gap={1}>
    {icon}
    <Text variant="sm" flexShrink={1}>
      {text}
    </Text>
  </Box>
);
