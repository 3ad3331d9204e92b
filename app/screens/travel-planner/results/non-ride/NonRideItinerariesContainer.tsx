import { useState } from 'react';
import { ScrollView } from 'react-native';
import { type FetchRequestState, isLoading, isSuccess } from '../../../../core/remoteData/FetchRequestState';
import { Box } from '../../../../design-system/Box';
import { useTheme } from '../../../../design-system/OrbelProvider';
import type { ItineraryV2 } from '../../../../travel/itineraries/itineraryV2';
import { NonRideItinerariesButtons } from './NonRideItinerariesButtons';
import { TaxiPitchItineraryButton } from './TaxiPitchItineraryButton';
import { useDebouncedValue } from './useDebouncedValue';
import type { TaxiPitchItinerary } from './useTaxiPitchItinerary';

interface NonRideItinerariesContainerProps {
  state: FetchRequestState<ItineraryV2[]>;
  taxiState: {
    taxiPitchItinerary: FetchRequestState<TaxiPitchItinerary>;
    /** Whether the list already shows a taxi card, which replaces the button. */
    shouldShowTaxiItinerary: boolean;
  };
}

/** Height of a small button. */
const ROW_HEIGHT = 36;

/** Ways to travel without a ticket: on foot, by bike or by taxi. */
export function NonRideItinerariesContainer({
  state,
  taxiState: { taxiPitchItinerary, shouldShowTaxiItinerary },
}: NonRideItinerariesContainerProps) {
  const { spacing } = useTheme();
  const [ownWays, taxi] = [useDebouncedValue(state), useDebouncedValue(taxiPitchItinerary)];
  // If the space was reserved while loading, it stays even without buttons. Otherwise the journeys would jump.
  const [hasPlace] = useState(isLoading(state));
  const isTaxiShown = isSuccess(taxi) && taxi.body.showTaxiPitch && !shouldShowTaxiItinerary;
  const hasOwnWays = isSuccess(ownWays) && ownWays.body.length > 0;
  if (!isTaxiShown && !hasOwnWays) {
    return hasPlace || isLoading(ownWays) ? <Box marginTop={2} height={ROW_HEIGHT} /> : null;
  }
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      style={{ flexGrow: 0 }}
      contentContainerStyle={{ gap: spacing[1], paddingHorizontal: spacing[3], paddingTop: spacing[2] }}
    >
      {isSuccess(ownWays) && <NonRideItinerariesButtons itineraries={ownWays.body} />}
      {isSuccess(taxi) && !shouldShowTaxiItinerary && <TaxiPitchItineraryButton itinerary={taxi.body} />}
    </ScrollView>
  );
}
