import { Box } from '../../../../design-system/Box';
import { LadderfareFill18Icon } from '../../../../design-system/icons';
import { useTheme } from '../../../../design-system/OrbelProvider';
import { Text } from '../../../../design-system/Text';
import { bookingTexts } from '../bookingTexts';

/** The tag on tickets that earn the period discount. It overlaps the upper edge of the card. */
export function StepfareTag() {
  const { textVariants } = useTheme();
  return (
    <Box
      position="absolute"
      top={-12}
      right={12}
      flexDirection="row"
      alignItems="center"
      gap={0.5}
      paddingHorizontal={1.5}
      paddingVertical={0.5}
      borderRadius="lg"
      backgroundColor="ocean"
      pointerEvents="none"
    >
      <LadderfareFill18Icon color="white" />
      <Text
        variant="xs"
        fontWeight="bold"
        color="white"
        maxFontSizeMultiplier={textVariants.sm.fontSize / textVariants.xs.fontSize}
      >
        {bookingTexts('ladderfare')}
      </Text>
    </Box>
  );
}
