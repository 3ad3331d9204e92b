import { Box } from '../../../design-system/Box';
import { Button } from '../../../design-system/Button';
import { ArrowRightOutline18Icon } from '../../../design-system/icons';

interface OptionButtonsProps {
  additionalBtnTxt: string;
  tertiaryBtnTxt: string;
  onAdditionalBtnPress: () => void;
  onTertiaryBtnPress: () => void;
}

/** The buttons of a trip. The second one opens another screen. */
export const OptionButtons = ({
  additionalBtnTxt,
  tertiaryBtnTxt,
  onAdditionalBtnPress,
  onTertiaryBtnPress,
}: OptionButtonsProps) => (
  <Box flexDirection="row" flexWrap="wrap" justifyContent="space-between" gap={1} marginTop={1}>
    <Button variant="tertiary" size="sm" accessibilityLabel={additionalBtnTxt} onPress={onAdditionalBtnPress}>
      {additionalBtnTxt}
    </Button>
    <Button
      variant="tertiary"
      size="sm"
      rightIcon={<ArrowRightOutline18Icon />}
      accessibilityLabel={tertiaryBtnTxt}
      onPress={onTertiaryBtnPress}
    >
      {tertiaryBtnTxt}
    </Button>
  </Box>
);
