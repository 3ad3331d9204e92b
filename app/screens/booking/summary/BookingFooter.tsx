import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Column } from '../../../components/layout/Column';
import { Box } from '../../../design-system/Box';
import { Button } from '../../../design-system/Button';
import { PressArea } from '../../../design-system/base/PressArea';
import { useHasLargeText } from '../../../design-system/base/useTextGrowth';
import { DropdownDownFill24Icon, DropdownUpFill24Icon } from '../../../design-system/icons';
import { useTheme } from '../../../design-system/OrbelProvider';
import { SafeAreaBox } from '../../../design-system/SafeAreaBox';
import { Text } from '../../../design-system/Text';
import { bookingFooterTexts } from '../../../travel/orders/bookingFooterTexts';
import { bookingSummaryTexts } from './bookingSummaryTexts';

interface BookingFooterProps {
  buttonText: string;
  onButtonPressed: () => void;
  isButtonLoading?: boolean | undefined;
  isButtonDisabled?: boolean | undefined;
  price?: string | undefined;
  /** While true, a placeholder replaces the price. */
  isPriceLoading?: boolean | undefined;
  /** True while something that affects the price is still to be chosen. */
  showFromPriceText?: boolean | undefined;
  onShowDetailsButtonPressed?: () => void;
  isShowingDetails?: boolean;
  showDetailsButton?: boolean;
}

/** The footer in every step of a purchase: the current price and the button to continue. */
export function BookingFooter({
  buttonText,
  onButtonPressed,
  isButtonLoading = false,
  isButtonDisabled = false,
  price,
  isPriceLoading = false,
  showFromPriceText = false,
  onShowDetailsButtonPressed = () => {},
  isShowingDetails = false,
  showDetailsButton = true,
}: BookingFooterProps) {
  const { spacing } = useTheme();
  const { bottom } = useSafeAreaInsets();
  const hasLargeText = useHasLargeText();
  return (
    <SafeAreaBox
      safeEdges={['bottom']}
      fallbackInsets={{ bottom: { fallback: spacing[0.5] } }}
      backgroundColor="darkTeal"
    >
      <Column
        flexDirection="row"
        flexWrap="wrap"
        alignItems="flex-end"
        justifyContent="space-between"
        paddingTop={2}
        paddingHorizontal={3}
        paddingBottom={bottom > 0 ? 0 : 3}
        style={{ columnGap: spacing[2] }}
      >
        <Box>
          {showDetailsButton ? (
            <ShowDetailsButton onShowDetailsButtonPressed={onShowDetailsButtonPressed} isOpen={isShowingDetails} />
          ) : null}
          <BookingPrice
            priceTextPrefix={bookingFooterTexts(showFromPriceText ? 'from' : 'total')}
            price={isPriceLoading ? undefined : price}
          />
        </Box>
        <Button
          variant="primary"
          colorMode="dark"
          size="md"
          marginTop={1}
          style={{ maxWidth: '100%', flexGrow: hasLargeText ? 1 : 0 }}
          isLoading={isButtonLoading}
          isDisabled={isButtonDisabled}
          onPress={onButtonPressed}
        >
          {buttonText}
        </Button>
      </Column>
    </SafeAreaBox>
  );
}

interface ShowDetailsButtonProps {
  onShowDetailsButtonPressed: () => void;
  isOpen: boolean;
}

export const ShowDetailsButton = ({ onShowDetailsButtonPressed, isOpen }: ShowDetailsButtonProps) => {
  const label = bookingSummaryTexts(isOpen ? 'hide_details' : 'show_details');
  const Icon = isOpen ? DropdownDownFill24Icon : DropdownUpFill24Icon;
  return (
    <PressArea
      onPress={onShowDetailsButtonPressed}
      hitSlop={6}
      accessibilityRole="button"
      accessibilityLabel={label}
      accessibilityState={{ expanded: isOpen }}
      style={(isPressed) => ({ flexDirection: 'row', alignItems: 'center', opacity: isPressed ? 0.5 : 1 })}
    >
      <Icon color="coralGreen" />
      <Text variant="xs" flexShrink={1} color="coralGreen" marginLeft={0.5}>
        {label}
      </Text>
    </PressArea>
  );
};

export const BookingPrice = ({
  priceTextPrefix,
  price = '–',
}: {
  priceTextPrefix: string;
  price?: string | undefined;
}) => (
  <Box flexDirection="row" alignItems="baseline" accessible accessibilityLiveRegion="polite">
    <Text variant="xs" color="white" marginLeft={0.5}>
      {priceTextPrefix}
    </Text>
    <Text variant="md" fontWeight="bold" color="white" marginLeft={1}>
      {price}
    </Text>
  </Box>
);
