import { hasError, hasValue, isLoading, type LocalLoadable } from '../../../core/remoteData/LocalLoadable';
import { ContentLoader } from '../../../design-system/ContentLoader';
import { SuccessOutline24Icon } from '../../../design-system/icons';
import type { AvailableSeasonTicket } from '../../../travel/period-products/seasonTicketProducts';
import { ProductChoice } from '../../period-purchase/search/ProductChoice';
import { ProductsFailure } from '../../period-purchase/search/ProductsFailure';
import type { SeasonTicketProductsData } from '../../period-purchase/search/useSeasonTicketChoice';
import { flexTicketTexts as text } from './flexTicketTexts';

interface FlexTicketProductSelectorProps {
  productsDataLoadable: LocalLoadable<SeasonTicketProductsData>;
  selectedProduct: AvailableSeasonTicket | undefined;
  onSelectProduct: (product: AvailableSeasonTicket) => void;
  onTryAgain: (() => void) | undefined;
}

/** How many rides, each pack with its price; or why there are none. */
export function FlexTicketProductSelector({
  productsDataLoadable: loadable,
  selectedProduct,
  onSelectProduct,
  onTryAgain,
}: FlexTicketProductSelectorProps) {
  if (isLoading(loadable)) return <ContentLoader />;
  if (hasError(loadable)) return <ProductsFailure loadable={loadable} onTryAgain={onTryAgain} />;
  if (!hasValue(loadable)) return null;
  return (
    <ProductChoice
      title={text('choose_ticket')}
      products={loadable.content.filteredProducts}
      selectedProduct={selectedProduct}
      onSelectProduct={onSelectProduct}
      getName={({ description }) => description}
      selectedIcon={<SuccessOutline24Icon color="pine" />}
    />
  );
}
