import { contentWidth } from '../../../components/layout/contentWidth';
import { useIsLandscape } from '../../../components/layout/useOrientation';
import { Box } from '../../../design-system/Box';
import { Button } from '../../../design-system/Button';
import { getBoxShadow } from '../../../design-system/base/getBoxShadow';
import { SafeAreaBox } from '../../../design-system/SafeAreaBox';
import { PassengerAddonsPrice, type PassengerAddonsPriceProps } from './PassengerAddonsPrice';

interface PassengerPriceFooterProps extends PassengerAddonsPriceProps {
  primaryButtonText: string;
  primaryButtonLoading?: boolean | undefined;
  primaryButtonDisabled?: boolean | undefined;
  onPressPrimaryButton: () => void;
}

/** Under every purchase of a zone or period ticket: travellers, price and the way on. */
export function PassengerPriceFooter({
  primaryButtonText,
  primaryButtonLoading = false,
  primaryButtonDisabled = false,
  onPressPrimaryButton,
  ...passengersAndPrice
}: PassengerPriceFooterProps) {
  const isLandscape = useIsLandscape();
  return (
    <SafeAreaBox safeEdges={['bottom', 'left', 'right']} backgroundColor="white" {...getBoxShadow('lg')}>
      <Box
        flexDirection={isLandscape ? 'row' : 'column'}
        alignItems={isLandscape ? 'center' : 'stretch'}
        justifyContent="space-between"
        gap={2}
        paddingHorizontal={3}
        paddingVertical={2}
        style={isLandscape ? undefined : contentWidth}
      >
        <PassengerAddonsPrice {...passengersAndPrice} />
        <Button
          variant="primary"
          size="lg"
          isLoading={primaryButtonLoading}
          isDisabled={primaryButtonDisabled}
          onPress={onPressPrimaryButton}
        >
          {primaryButtonText}
        </Button>
      </Box>
    </SafeAreaBox>
  );
}
