/*
 * Lists the stops of each leg under a header in which a leg can be selected. The journey and
 * perhaps a first selection arrive as route parameters; after that the selection lives in local
 * state. It decides which row is tinted green and which row scrolls itself into view when it is
 * laid out.
 */
import { type ComponentRef, useRef, useState } from 'react';
import { ScrollView } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { analyticsEvents } from '../../../../core/analytics/analyticsEvents';
import { useNavigation } from '../../../../core/navigation/useNavigation';
import { useRouteParams } from '../../../../core/navigation/useRouteParams';
import { AppHeader, AppHeaderTitle } from '../../../../design-system/AppHeader';
import { Box } from '../../../../design-system/Box';
import { useTheme } from '../../../../design-system/OrbelProvider';
import { StaticAlert } from '../../../../design-system/StaticAlert';
import { ItineraryDetailsHeader } from '../../../../travel/itineraries/ItineraryDetailsHeader';
import type { ItineraryV2 } from '../../../../travel/itineraries/itineraryV2';
import type { Leg } from '../../../../travel/legs/Leg';
import { itineraryDetailsTexts as text } from '../itineraryDetailsTexts';
import { LegStops } from './LegStops';

interface DetailsMapParams {
  itinerary: ItineraryV2;
  /**
   * Left out when the screen is opened for the journey as a whole; then no row is tinted and the
   * list stays at the top.
   */
  selectedLeg?: Leg;
}

/** The places of a journey, leg by leg. There is no map to show them on yet. */
export function TravelplannerDetailsMap() {
  const { spacing } = useTheme();
  const { bottom } = useSafeAreaInsets();
  const navigation = useNavigation();
  const params = useRouteParams<DetailsMapParams>();
  // The cast drops the possibility that the parameter is missing. Whoever navigates here must pass
  // a journey, because its legs are read without a check.
  const itinerary = params.itinerary as ItineraryV2;
  // The parameter is only the starting value. Later selections come from the header and don't
  // change the route.
  const [selectedLeg, setSelectedLeg] = useState(params.selectedLeg);
  // Rows report their y relative to the scroll view's content, so they must stay its direct
  // children for the scrolling to hit. A selected row laid out at y 480 scrolls the list to 480,
  // without animation, so the screen opens at the right place.
  const scrollView = useRef<ComponentRef<typeof ScrollView>>(null);
  const goBack = () => {
    // Logged before leaving, with an origin that tells this back button from others.
    analyticsEvents.BACK_BUTTON({ origin: 'multimodal-booking-avgangsdetaljer' });
    navigation.goBack();
  };
  return (
    <Box flex={1} backgroundColor="white">
      <AppHeader onGoBack={goBack}>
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
        {itinerary.legs.map((leg) => (
          <Box
            key={leg.id}
            backgroundColor={leg.id === selectedLeg?.id ? 'green.50' : 'white'}
            onLayout={({ nativeEvent }) =>
              leg.id === selectedLeg?.id && scrollView.current?.scrollTo({ y: nativeEvent.layout.y, animated: false })
            }
          >
            <LegStops leg={leg} />
          </Box>
        ))}
      </ScrollView>
    </Box>
  );
}
