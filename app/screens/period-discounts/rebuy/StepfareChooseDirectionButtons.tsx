import { Box } from '../../../design-system/Box';
import { PressArea } from '../../../design-system/base/PressArea';
import { LadderfareFill24Icon } from '../../../design-system/icons';
import { Text } from '../../../design-system/Text';
import type { StepfarePeriod } from '../../../travel/period-discounts/stepfarePeriod';
import { getFromAndToText } from '../../../travel/places/getFromAndToText';
import { stepfareCardActionTexts as text } from './stepfareCardActionTexts';

interface StepfareChooseDirectionButtonsProps {
  /** The station to travel from; empty before a choice. */
  selected: string;
  setSelected: (station: string) => void;
  period: StepfarePeriod;
}

export const StepfareChooseDirectionButtons = ({
  selected,
  setSelected,
  period: { fromName, toName },
}: StepfareChooseDirectionButtonsProps) => (
  <Box gap={2}>
    {[
      { from: fromName, to: toName },
      { from: toName, to: fromName },
    ].map((way) => (
      <DirectionButton
        key={way.from}
        label={getFromAndToText(way)}
        isSelected={selected === way.from}
        onPress={() => setSelected(way.from)}
      />
    ))}
  </Box>
);

interface DirectionButtonProps {
  label: string;
  isSelected: boolean;
  onPress: () => void;
}

const DirectionButton = ({ label, isSelected, onPress }: DirectionButtonProps) => (
  <PressArea
    accessibilityRole="button"
    accessibilityState={{ disabled: false, selected: isSelected }}
    onPress={onPress}
    feedback="dim"
    radius="md"
  >
    <Box
      flexDirection="row"
      alignItems="center"
      gap={2}
      borderStyle="solid"
      borderWidth={isSelected ? 2 : 1}
      borderColor={isSelected ? 'greenHaze' : 'silver'}
      backgroundColor={isSelected ? 'mint' : 'white'}
      borderRadius="md"
      style={{ padding: isSelected ? 11 : 12 }}
    >
      <LadderfareFill24Icon color="ocean" />
      <Box flexShrink={1}>
        <Text variant="md" fontWeight="bold">
          {label}
        </Text>
        <Text variant="xs">{text('next_departure')}</Text>
      </Box>
    </Box>
  </PressArea>
);
