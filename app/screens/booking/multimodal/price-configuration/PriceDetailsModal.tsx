import { ScrollView, useWindowDimensions } from 'react-native';
import { BottomModal } from '../../../../components/dialogs/BottomModal';
import { GreyLine } from '../../../../components/layout/GreyLine';
import { useIsLandscape } from '../../../../components/layout/useOrientation';
import { groupBy } from '../../../../core/decoding/groupBy';
import { getPriceString } from '../../../../core/formatting/money';
import { Box } from '../../../../design-system/Box';
import { Text } from '../../../../design-system/Text';
import type { OriginalLeg } from '../../../../travel/legs/OriginalItinerary';
import type { Order } from '../../../../travel/orders/orderRecords';
import { getTotalPriceWithFromString } from '../../../../travel/orders/segments';
import { getFromAndToText } from '../../../../travel/places/getFromAndToText';
import { bookingTexts as text } from '../bookingTexts';
import { getSegmentInfo } from './getSegmentInfo';
import { PriceDetailsProductLine } from './PriceDetailsProductLine';

interface PriceDetailsModalProps {
  order: Order;
  totalLegsInJourney: OriginalLeg[];
  /** The legs configured so far. Defaults to all. */
  legIdsConfigured?: string[];
  isVisible: boolean;
  onClose: () => void;
}

/** What the total is made of, stretch by stretch. */
export function PriceDetailsModal({
  order,
  totalLegsInJourney,
  legIdsConfigured,
  isVisible,
  onClose,
}: PriceDetailsModalProps) {
  const { height } = useWindowDimensions();
  const isLandscape = useIsLandscape();
  const isToCome = (id: string) => legIdsConfigured !== undefined && !legIdsConfigured.includes(id);
  const hasMoreToChoose = totalLegsInJourney.some(({ id }) => isToCome(id));
  const price = getPriceString(order.totalPrice, true);
  const groups = [...groupBy(order.items, ({ metadata }) => metadata.legIds.join())];
  return (
    <BottomModal
      hasOwnList
      isVisible={isVisible}
      onClose={onClose}
      headerText={text('price_details')}
      showModalHandle={false}
      style={{ maxHeight: height * (isLandscape ? 0.95 : 0.8), paddingHorizontal: isLandscape ? 48 : 24 }}
    >
      <ScrollView showsVerticalScrollIndicator={false} style={{ flexGrow: 0 }}>
        {groups.map(([key, items]) => {
          const legIds = key.split(',').filter(Boolean);
          return (
            <Box key={key} marginBottom={3}>
              <GroupHeading legIds={legIds} legs={totalLegsInJourney} />
              <GreyLine />
              {items.map((item) => (
                <PriceDetailsProductLine key={item.id} item={item} showFromPrice={legIds.some(isToCome)} />
              ))}
            </Box>
          );
        })}
      </ScrollView>
      <GreyLine />
      <Box
        accessible
        accessibilityRole="summary"
        accessibilityLabel={`${text('total_amount')}: ${price}`}
        flexDirection="row"
        justifyContent="space-between"
        gap={2}
        marginTop={2}
      >
        <Text variant="md" fontWeight="bold">{`${text('total')}:`}</Text>
        <Text variant="md" fontWeight={hasMoreToChoose ? 'normal' : 'bold'}>
          {getTotalPriceWithFromString(hasMoreToChoose, price)}
        </Text>
      </Box>
    </BottomModal>
  );
}

function GroupHeading({ legIds, legs }: { legIds: string[]; legs: OriginalLeg[] }) {
  const { from, to, segmentIcon } = getSegmentInfo(legIds, legs);
  const spoken =
    from && to ? `${text('from')} ${from.displayName}, ${text('to').toLowerCase()} ${to.displayName}` : text('other');
  return (
    <Box flexDirection="row" alignItems="center" gap={1} marginBottom={1}>
      {segmentIcon}
      <Text variant="md" fontWeight="bold" flexShrink={1} accessibilityRole="header" accessibilityLabel={spoken}>
        {from && to ? getFromAndToText({ from: from.displayName, to: to.displayName }) : text('other')}
      </Text>
    </Box>
  );
}
