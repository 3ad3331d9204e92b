/*
 * Places the travellers and the price above the primary button, or beside it in landscape, and
 * keeps them clear of the bottom safe edge. Only the props of the primary button are used here.
 * The rest go on unchanged to `PassengerAddonsPrice`, which decides what is text and what can be
 * pressed.
 */
import { Column } from '../../../components/layout/Column';
import { useIsLandscape } from '../../../components/layout/useOrientation';
import { Button } from '../../../design-system/Button';
import { getBoxShadow } from '../../../design-system/base/getBoxShadow';
import { SafeAreaBox } from '../../../design-system/SafeAreaBox';
import { PassengerAddonsPrice, type PassengerAddonsPriceProps } from './PassengerAddonsPrice';

/**
 * Because it extends the props of that row, a prop added there can be given to this footer without
 * a change here.
 */
interface PassengerPriceFooterProps extends PassengerAddonsPriceProps {
  primaryButtonText: string;
  primaryButtonLoading?: boolean | undefined;
  /**
   * Separate from loading: neither of the two sets the other.
   */
  primaryButtonDisabled?: boolean | undefined;
  onPressPrimaryButton: () => void;
}

/** The footer for zone and period tickets: travellers, price and the button to continue. */
export function PassengerPriceFooter({
  primaryButtonText,
  primaryButtonLoading = false,
  primaryButtonDisabled = false,
  onPressPrimaryButton,
  ...passengersAndPrice
}: PassengerPriceFooterProps) {
  const isLandscape = useIsLandscape();
  return (
    <SafeAreaBox safeEdges={['bottom']} backgroundColor="white" {...getBoxShadow('lg')}>
      <Column
        flexDirection={isLandscape ? 'row' : 'column'}
        alignItems={isLandscape ? 'center' : 'stretch'}
        justifyContent="space-between"
        gap={2}
        paddingHorizontal={3}
        paddingVertical={2}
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
      </Column>
    </SafeAreaBox>
  );
}
