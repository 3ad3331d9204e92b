import { Box } from '../../../../design-system/Box';
import { loaderText } from '../../../../design-system/designSystemTexts';
import { Expandable } from '../../../../design-system/Expandable';
import { ColorInlineLoader } from '../../../../design-system/InlineLoaders';
import { CanopyOutline30Icon } from '../../../../design-system/icons';
import { Text } from '../../../../design-system/Text';
import { co2eTexts as text } from '../../../../travel/canopy/co2/co2eTexts';
import { EmissionComparison, getKilogramText } from '../../../../travel/canopy/co2/EmissionComparison';
import { useItineraryCo2e } from '../../../../travel/canopy/co2/useItineraryCo2e';
import type { ItineraryV2 } from '../../../../travel/itineraries/itineraryV2';

/** Height of the closed box, so that the journeys below don't move. */
const HEIGHT = 64;

/** The journey's emissions, in a box that opens. Hidden when they aren't known. */
export function CO2eItineraryContainer({ itinerary }: { itinerary: ItineraryV2 }) {
  const { data, isLoading } = useItineraryCo2e(itinerary.id, true);
  if (isLoading) {
    return (
      <Box
        accessible
        accessibilityRole="progressbar"
        accessibilityLabel={loaderText('loading')}
        marginHorizontal={3}
        marginBottom={3}
        height={HEIGHT}
        justifyContent="center"
      >
        <ColorInlineLoader height={18} />
      </Box>
    );
  }
  if (!data?.own) return null;
  return (
    <Box marginHorizontal={3} marginBottom={3} backgroundColor="white" borderRadius="md" overflow="hidden">
      <Expandable
        size="sm"
        title={text('footprint')(getKilogramText(data.own))}
        leftIcon={<CanopyOutline30Icon color="greenHaze" />}
      >
        <Box gap={2}>
          <Text variant="sm">{text('compared_with_car')}</Text>
          <EmissionComparison {...data} carIconColor="primaryGreen" />
          <Text variant="sm">{text('explanation')}</Text>
        </Box>
      </Expandable>
    </Box>
  );
}
