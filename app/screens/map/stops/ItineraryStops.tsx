/*
 * Shows a whole journey as one scrolling list, with a header for choosing a leg and a notice that
 * there is no map. The chosen leg is kept in state here, shared by the header that sets it, the
 * green background and the scrolling. Each leg is drawn by LegStops, which also gets the vehicle's
 * run that belongs to the leg's index in the itinerary.
 */
import { type ComponentRef, useRef, useState } from 'react';
import { ScrollView } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { AppHeader, AppHeaderTitle } from '../../../design-system/AppHeader';
import { Box } from '../../../design-system/Box';
import { useTheme } from '../../../design-system/OrbelProvider';
import { StaticAlert } from '../../../design-system/StaticAlert';
import { ItineraryDetailsHeader } from '../../../travel/itineraries/ItineraryDetailsHeader';
import type { ItineraryV2 } from '../../../travel/itineraries/itineraryV2';
import type { Leg } from '../../../travel/legs/Leg';
import { journeyModalSetUp } from '../../departures/journey/journeyModalSetUp';
import { mapScreenTexts as text } from '../mapScreenTexts';
import { LegStops } from './LegStops';

interface ItineraryStopsProps {
  itinerary: ItineraryV2;
  selectedLeg: Leg | undefined;
  onNavigateBack: () => void;
}

/** The stops of a journey, leg by leg, for phones without maps. */
export function ItineraryStops({ itinerary, selectedLeg: firstLeg, onNavigateBack }: ItineraryStopsProps) {
  const { spacing } = useTheme();
  const { bottom } = useSafeAreaInsets();
  // The prop only gives the first choice; later choices come from the header.
  const [selectedLeg, setSelectedLeg] = useState(firstLeg);
  // Used to bring the chosen leg into view once its height and place are known. The y of a layout
  // event is relative to the parent, so the boxes must stay direct children of the scroll view. If
  // live stops make a leg above taller, the chosen box moves, and its new layout event scrolls to
  // it again.
  const scrollView = useRef<ComponentRef<typeof ScrollView>>(null);
  return (
    <Box flex={1} backgroundColor="white">
      <AppHeader onGoBack={onNavigateBack}>
        <AppHeaderTitle variant="sm" heading={text('stops_of_journey')} />
      </AppHeader>
      <ScrollView ref={scrollView} tabIndex={0} contentContainerStyle={{ paddingBottom: bottom + spacing[4] }}>
        <ItineraryDetailsHeader
          itinerary={itinerary}
          onLegSelected={setSelectedLeg}
          style={{ paddingHorizontal: spacing[3], paddingTop: spacing[2] }}
        />
        <StaticAlert variant="info" marginHorizontal={3} marginTop={2} marginBottom={1}>
          {text('no_map')}
        </StaticAlert>
        {itinerary.legs.map((leg, index) => (
          <Box
            key={leg.id}
            backgroundColor={leg.id === selectedLeg?.id ? 'green.50' : 'white'}
            onLayout={({ nativeEvent }) =>
              leg.id === selectedLeg?.id && scrollView.current?.scrollTo({ y: nativeEvent.layout.y, animated: false })
            }
          >
            <LegStops leg={leg} run={journeyModalSetUp(itinerary, index)} />
          </Box>
        ))}
      </ScrollView>
    </Box>
  );
}
