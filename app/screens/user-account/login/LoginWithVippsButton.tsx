import { colors } from '../../../components/colors';
import { txt } from '../../../components/dialogs/alertTexts';
import { Box } from '../../../design-system/Box';
import { PressArea } from '../../../design-system/base/PressArea';
import { ColorInlineLoader } from '../../../design-system/InlineLoaders';
import { useTheme } from '../../../design-system/OrbelProvider';
import { Picture } from '../../../design-system/Picture';
import { Text } from '../../../design-system/Text';
import vipps from '../../../images/payment/vipps.png';

interface LoginWithVippsButtonProps {
  /** Text before the Vipps logo, which is the last word of the sentence. */
  buttonText: string;
  onPress: () => void;
  isDisabled: boolean;
  isLoading: boolean;
}

/** Font size at which white text on the brand's orange is readable. */
const READABLE_ON_ORANGE = 19;

export function LoginWithVippsButton({ buttonText, onPress, isDisabled, isLoading }: LoginWithVippsButtonProps) {
  const { spacing } = useTheme();
  const contentColor = isDisabled ? colors.darkGrey : colors.white;
  return (
    <PressArea
      onPress={onPress}
      isDisabled={isDisabled || isLoading}
      radius="xl"
      accessibilityRole="button"
      accessibilityLabel={`${buttonText} Vipps`}
      accessibilityState={{ disabled: isDisabled, busy: isLoading }}
    >
      <Box
        alignItems="center"
        justifyContent="center"
        paddingHorizontal={5}
        borderRadius="xl"
        minWidth={spacing[8]}
        minHeight={spacing[8]}
        style={{ backgroundColor: isDisabled ? colors.blueGrey10 : colors.vippsOrange }}
      >
        <Box flexDirection="row" alignItems="center" gap={1} style={{ opacity: isLoading ? 0 : 1 }}>
          <Text
            variant="md"
            flexShrink={1}
            fontWeight="bold"
            style={{ color: contentColor, fontSize: READABLE_ON_ORANGE }}
          >
            {buttonText}
          </Text>
          <Picture source={vipps} tintColor={contentColor} />
        </Box>
        {isLoading ? <LoadingOverlay /> : null}
      </Box>
    </PressArea>
  );
}

const LoadingOverlay = () => (
  <Box
    position="absolute"
    top={0}
    right={0}
    bottom={0}
    left={0}
    alignItems="center"
    justifyContent="center"
    accessibilityLabel={txt('loading')}
    accessibilityLiveRegion="polite"
  >
    <ColorInlineLoader height="75%" />
  </Box>
);
