import type { FetchRequestState } from '../../../../core/remoteData/FetchRequestState';
import { Box } from '../../../../design-system/Box';
import { TaxiFill18Icon } from '../../../../design-system/icons';
import { PressableCard } from '../../../../design-system/PressableCard';
import { Text } from '../../../../design-system/Text';
import { getModalityText } from '../../../../travel/legs/modalityTexts';
import type { DepartureSelection } from '../../../../travel/search/departureSelection';
import { searchResultTexts as text } from '../searchResultTexts';
import { useOrderTaxi } from './useOrderTaxi';
import type { TaxiPitchItinerary } from './useTaxiPitchItinerary';

interface TaxiItineraryListItemProps {
  taxiPitchItinerary: FetchRequestState<TaxiPitchItinerary>;
  searchTime: DepartureSelection;
  /** Invisible, also to screen readers, but keeps its space. */
  isHidden: boolean;
}

/** Suggests a taxi when nothing else leaves for a long time. */
export function TaxiItineraryListItem({ taxiPitchItinerary, searchTime, isHidden }: TaxiItineraryListItemProps) {
  const orderTaxi = useOrderTaxi('TRAVEL-SUGGESTION');
  const lines = [text('long_until_next_departure'), text('take_a_taxi_of_course')];
  return (
    <Box aria-hidden={isHidden} style={{ opacity: isHidden ? 0 : 1 }}>
      <PressableCard
        variant="floating"
        padding={2}
        marginHorizontal={3}
        marginTop={2}
        accessibilityLabel={[...lines, text('see_prices_and_order_taxi')].join(' ')}
        isDisabled={isHidden}
        onPress={() => taxiPitchItinerary.type === 'success' && orderTaxi(taxiPitchItinerary.body, searchTime)}
      >
        <Text variant="lg" fontWeight="bold">
          {lines[0]}
        </Text>
        <Text variant="sm">{lines[1]}</Text>
        <Box
          flexDirection="row"
          flexWrap="wrap"
          alignItems="center"
          justifyContent="space-between"
          gap={1}
          marginTop={2}
        >
          <Box
            flexDirection="row"
            alignItems="center"
            gap={0.5}
            backgroundColor="platinum"
            borderRadius="sm"
            padding={0.5}
            paddingRight={1}
          >
            <Box backgroundColor="black" borderRadius="xs" padding={0.5}>
              <TaxiFill18Icon color="white" />
            </Box>
            <Text variant="sm" fontWeight="bold">
              {getModalityText('TAXI')}
            </Text>
          </Box>
          <Text variant="sm">{text('see_prices_and_order_taxi')} →</Text>
        </Box>
      </PressableCard>
    </Box>
  );
}
