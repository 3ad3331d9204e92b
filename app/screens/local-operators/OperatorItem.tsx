import type { ComponentType } from 'react';
import { capitalizeFirstLetter } from '../../core/texts/textCase';
import { Box } from '../../design-system/Box';
import { useTextGrowth } from '../../design-system/base/useTextGrowth';
import { ExpandableBox } from '../../design-system/ExpandableBox';
import {
  BusOutline24Icon,
  FerryOutline24Icon,
  SubwayOutline24Icon,
  TrainOutline24Icon,
  TramOutline24Icon,
} from '../../design-system/icons';
import type { IconProps } from '../../design-system/icons/createIcon';
import { RadioCard } from '../../design-system/RadioCard';
import { Text } from '../../design-system/Text';
import { getOperatorFullHorizontalLogo } from '../../travel/operators/getOperatorFullHorizontalLogo';

/** What operators of zone tickets and of season tickets have in common. */
export interface ShownOperator {
  id: string;
  name: string;
  description: string;
  longDescription?: string | undefined;
  modes?: string[] | undefined;
}

const modeIcons: Record<string, ComponentType<IconProps>> = {
  BUS: BusOutline24Icon,
  TRAIN: TrainOutline24Icon,
  TRAM: TramOutline24Icon,
  FERRY: FerryOutline24Icon,
  METRO: SubwayOutline24Icon,
};

interface OperatorItemProps<Operator> {
  operator: Operator;
  isSelected: boolean;
  onPress: (operator: Operator) => void;
}

/** An operator in the list. The selected one shows more information. */
export function OperatorItem<Operator extends ShownOperator>({
  operator,
  isSelected,
  onPress,
}: OperatorItemProps<Operator>) {
  const growth = useTextGrowth();
  const { id, name, description, longDescription, modes = [] } = operator;
  return (
    <RadioCard
      variant="floating"
      isSelected={isSelected}
      onChange={() => onPress(operator)}
      accessibilityLabel={longDescription ? `${name}. ${longDescription.replace(/\.?$/, '.')}` : `${name}.`}
      padding={1}
    >
      <Box backgroundColor="white" borderRadius="sm" padding={2}>
        <Box flexDirection="row" flexWrap="wrap" alignItems="center" justifyContent="space-between" gap={1}>
          {getOperatorFullHorizontalLogo(id, 1.2 * growth) ?? (
            <Text variant="sm" fontWeight="bold">
              {name}
            </Text>
          )}
          <Text variant="xs" color="darkTeal" flexShrink={1}>
            {capitalizeFirstLetter(description)}
          </Text>
        </Box>
        {longDescription ? (
          <ExpandableBox isExpanded={isSelected}>
            <Box flexDirection="row" justifyContent="space-between" gap={2} paddingTop={1.5}>
              <Text variant="xs" flex={1}>
                {longDescription}
              </Text>
              <Box flexDirection="row" flexWrap="wrap" justifyContent="flex-end" maxWidth={96}>
                {modes.map((mode) => {
                  const Icon = modeIcons[mode];
                  return Icon ? <Icon key={mode} color="darkTeal" /> : null;
                })}
              </Box>
            </Box>
          </ExpandableBox>
        ) : null}
      </Box>
    </RadioCard>
  );
}
