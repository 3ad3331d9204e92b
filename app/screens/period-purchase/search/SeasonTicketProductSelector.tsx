import { txt } from '../../../components/dialogs/alertTexts';
import { PulsatingRectangle } from '../../../components/motion/PulsatingRectangle';
import { hasError, hasValue, isLoading, type LocalLoadable } from '../../../core/remoteData/LocalLoadable';
import { Box } from '../../../design-system/Box';
import { Text } from '../../../design-system/Text';
import { getDurationText } from '../../../travel/period-products/seasonTicketList';
import type { AvailableSeasonTicket } from '../../../travel/period-products/seasonTicketProducts';
import { seasonTicketPurchaseTexts as text } from '../seasonTicketPurchaseTexts';
import { ProductChoice } from './ProductChoice';
import { ProductsFailure } from './ProductsFailure';
import type { SeasonTicketProductsData } from './useSeasonTicketChoice';

interface SeasonTicketProductSelectorProps {
  productsDataLoadable: LocalLoadable<SeasonTicketProductsData>;
  selectedProduct: AvailableSeasonTicket | undefined;
  onSelectProduct: (product: AvailableSeasonTicket) => void;
  onTryAgain?: (() => void) | undefined;
}

/** The durations to choose from, with their prices, or the reason why there are none. */
export function SeasonTicketProductSelector({
  productsDataLoadable: loadable,
  selectedProduct,
  onSelectProduct,
  onTryAgain,
}: SeasonTicketProductSelectorProps) {
  if (hasError(loadable)) return <ProductsFailure loadable={loadable} onTryAgain={onTryAgain} />;
  if (isLoading(loadable)) {
    return (
      <Box gap={2} accessible accessibilityRole="progressbar" accessibilityLabel={txt('loading')}>
        <PulsatingRectangle height={60} />
        <PulsatingRectangle height={60} />
      </Box>
    );
  }
  if (!hasValue(loadable)) return null;
  const { filteredProducts } = loadable.content;
  if (filteredProducts.length === 0) {
    return (
      <Text variant="sm" accessibilityLiveRegion="polite">
        {text('no_products_found')}
      </Text>
    );
  }
  return (
    <ProductChoice
      title={text('choose_duration')}
      products={filteredProducts}
      selectedProduct={selectedProduct}
      onSelectProduct={onSelectProduct}
      getName={({ duration }) => getDurationText(duration)}
      getNote={({ infoMessage }) => infoMessage}
    />
  );
}
