import { Box } from '../../../design-system/Box';
import { Button } from '../../../design-system/Button';
import { ArrowRightOutline18Icon } from '../../../design-system/icons';

interface OptionButtonsProps {
  additionalBtnTxt: string;
  tertiaryBtnTxt: string;
  onAdditionalBtnPress: () => void;
  onTertiaryBtnPress: () => void;
}

/** What can be done with a trip; the second button leads on. */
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
