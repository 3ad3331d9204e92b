import type { StyleProp, ViewStyle } from 'react-native';
import { Box } from '../../../design-system/Box';
import { BookmarkOutline24Icon } from '../../../design-system/icons';
import { Text } from '../../../design-system/Text';
import { DistributionSource } from '../../sale-systems/DistributionSource';
import { myTripsTexts } from '../myTripsTexts';
import type { OrderExternalReference } from '../trip';

interface ReferencesProps {
  orderId: string;
  externalReferences: OrderExternalReference[];
  style?: StyleProp<ViewStyle>;
  showBookmarkIcon?: boolean;
}

const LABELS = {
  [DistributionSource.ENTUR]: 'entur_reference',
  [DistributionSource.TURNIT]: 'booking_reference',
  [DistributionSource.SILVER_RAIL]: 'booking_reference',
} as const;

const getLabel = ({ source }: OrderExternalReference) => myTripsTexts(source ? LABELS[source] : 'reference_code');

/** The order's ids in all systems, which customer service may ask for. */
export function References({ orderId, externalReferences, style, showBookmarkIcon = true }: ReferencesProps) {
  const others = externalReferences.filter(({ id }) => id !== orderId);
  const references = orderId ? [{ id: orderId }, ...others] : others;
  return (
    <Box flexDirection="row" alignItems="flex-start" marginVertical={3} style={style}>
      {showBookmarkIcon ? <BookmarkOutline24Icon /> : null}
      <Box flexShrink={1}>
        {references.map((reference) => (
          <LabeledReference key={reference.id} reference={reference} marginLeft={showBookmarkIcon ? 3 : 0} />
        ))}
      </Box>
    </Box>
  );
}

const LabeledReference = ({ reference, marginLeft }: { reference: OrderExternalReference; marginLeft: 0 | 3 }) => (
  <Box flexDirection="row" flexWrap="wrap" marginLeft={marginLeft} marginBottom={1}>
    <Text variant="md" fontWeight="bold">{`${getLabel(reference)}: `}</Text>
    <Text variant="md" selectable>
      {reference.id}
    </Text>
  </Box>
);
