import { useWindowDimensions } from 'react-native';
import { useIsLandscape } from '../../../components/layout/useOrientation';
import { groupBy } from '../../../core/decoding/groupBy';
import { Badge } from '../../../design-system/Badge';
import { Box } from '../../../design-system/Box';
import { Heading } from '../../../design-system/Heading';
import { Text } from '../../../design-system/Text';
import { EmptyStateIllustration } from '../../places/illustrations/EmptyStateIllustration';
import { DeviationExpandable } from './DeviationExpandable';
import { getBadgeText } from './describeDeviations';
import { deviationSwedenTexts as text } from './deviationSwedenTexts';
import type { TrafficInfo } from './trafficInfo';

interface DeviationListProps {
  infoItems: TrafficInfo[];
  query: string;
}

/** Grouped by day. The key closes all cards when the query changes. */
export const DeviationList = ({ infoItems, query }: DeviationListProps) => (
  <Box key={query} paddingBottom={4}>
    {[...groupBy(infoItems, ({ nominalDate }) => nominalDate)].map(([date, items]) => (
      <Box key={date}>
        <Heading variant="md" marginTop={3} marginBottom={1.5} accessibilityLabel={getBadgeText(date)}>
          <Badge colorScheme="grey" size="sm" alignSelf="flex-start">
            {getBadgeText(date)}
          </Badge>
        </Heading>
        {items.map((item) => (
          <DeviationExpandable key={item.uuid} infoItem={item} />
        ))}
      </Box>
    ))}
  </Box>
);

/** Shown when no train, or none in the search, has disruptions. */
export function DeviationEmptyIllustrator({ isEmptySearch }: { isEmptySearch: boolean }) {
  const { width } = useWindowDimensions();
  const share = useIsLandscape() ? 0.2 : 0.55;
  return (
    <Box alignItems="center" paddingHorizontal={4} paddingTop={8}>
      <EmptyStateIllustration width={width * share} />
      <Text variant="md" fontWeight="bold" textAlign="center" numberOfLines={2} marginTop={1}>
        {text(isEmptySearch ? 'empty_search_title' : 'empty_state_title')}
      </Text>
      <Text variant="sm" textAlign="center" marginTop={1}>
        {text(isEmptySearch ? 'empty_search_text' : 'empty_state_text')}
      </Text>
    </Box>
  );
}
