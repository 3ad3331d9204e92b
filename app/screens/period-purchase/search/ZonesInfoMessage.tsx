import { createAnalyticsEvents } from '../../../core/analytics/createAnalyticsEvents';
import { hasValue, type LocalLoadable } from '../../../core/remoteData/LocalLoadable';
import { ExpandableAlert } from '../../../design-system/ExpandableAlert';
import type { SeasonTicketProductsData } from './useSeasonTicketChoice';

const analyticsEvents = createAnalyticsEvents('ZONES_INFO_MESSAGE_EXPANDED');

interface ZonesInfoMessageProps {
  productsDataLoadable: LocalLoadable<SeasonTicketProductsData>;
  originForTracking: string;
}

/** Where the tickets on offer are valid. */
export function ZonesInfoMessage({ productsDataLoadable, originForTracking }: ZonesInfoMessageProps) {
  const [product] = hasValue(productsDataLoadable) ? productsDataLoadable.content.filteredProducts : [];
  if (!product?.zonesInfoMessage) return null;
  const { shortDescription, longDescription } = product.zonesInfoMessage;
  return (
    <ExpandableAlert
      variant="info"
      heading={shortDescription}
      onToggle={(isExpanded) => isExpanded && analyticsEvents.ZONES_INFO_MESSAGE_EXPANDED({ originForTracking })}
    >
      {longDescription}
    </ExpandableAlert>
  );
}
