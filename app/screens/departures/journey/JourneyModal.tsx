import { useEffect, useEffectEvent } from 'react';
import { ScrollView } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { BottomDrawer } from '../../../components/dialogs/BottomDrawer';
import { GreyLine } from '../../../components/layout/GreyLine';
import { Box } from '../../../design-system/Box';
import { useTheme } from '../../../design-system/OrbelProvider';
import { LegsAndDuration } from '../../../travel/itineraries/ItineraryDetailsHeader';
import type { ItineraryV2 } from '../../../travel/itineraries/itineraryV2';
import type { TransferLeg, WalkLeg } from '../../../travel/legs/Leg';
import { isTransferLeg, isWalkLeg } from '../../../travel/legs/legPredicates';
import { DeparturesOrArrivals } from './departuresOrArrivals';
import { JourneyDetailsContainer } from './JourneyDetailsContainer';
import { JourneyModalComponent } from './JourneyModalComponent';
import { type JourneySetUp, journeyModalSetUp } from './journeyModalSetUp';

interface JourneyModalProps {
  itinerary: ItineraryV2;
  isVisible: boolean;
  setIsVisible: (isVisible: boolean) => void;
  /** Opens the drawer once, when the component is mounted. */
  shouldAutoOpen?: boolean;
}

const getItems = (itinerary: ItineraryV2): (WalkLeg | TransferLeg | JourneySetUp)[] =>
  itinerary.legs
    .map((leg, index) => (isWalkLeg(leg) || isTransferLeg(leg) ? leg : journeyModalSetUp(itinerary, index)))
    .filter((item) => item !== undefined);

/** The journey leg by leg, with live stops for each vehicle. */
export function JourneyModal({ itinerary, isVisible, setIsVisible, shouldAutoOpen = false }: JourneyModalProps) {
  const { spacing } = useTheme();
  const { bottom } = useSafeAreaInsets();
  const openByItself = useEffectEvent(() => {
    if (shouldAutoOpen) setIsVisible(true);
  });
  useEffect(() => openByItself(), []);
  const items = getItems(itinerary);
  return (
    <BottomDrawer hasOwnList isVisible={isVisible} onClose={() => setIsVisible(false)}>
      <Box padding={1}>
        <LegsAndDuration itinerary={itinerary} />
      </Box>
      <ScrollView
        style={{ flexShrink: 1, marginHorizontal: -spacing[3] }}
        contentContainerStyle={{ paddingHorizontal: spacing[3], paddingBottom: bottom }}
      >
        {items.map((item, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: the legs of a journey keep their places
          <Box key={index} paddingBottom={'journey' in item && index === items.length - 1 ? 3 : 0}>
            {index > 0 && (
              <GreyLine
                style={{ width: 'auto', opacity: 0.4, marginHorizontal: -spacing[3], marginVertical: spacing[3] }}
              />
            )}
            {'journey' in item ? <Ride {...item} /> : <JourneyModalComponent leg={item} />}
          </Box>
        ))}
      </ScrollView>
    </BottomDrawer>
  );
}

const Ride = ({ journey, nsrCodes: [start = '', end] }: JourneySetUp) => (
  <JourneyDetailsContainer
    serviceJourneyId={journey.serviceJourneyId}
    searchDate={journey.date}
    nsrStartPlaceCode={start}
    scheduledTime={journey.departureScheduled}
    nsrEndPlaceCode={end}
    lineColor={journey.line.colour}
    timezone={journey.timezone}
    transportMode={journey.transportMode}
    departuresOrArrivals={DeparturesOrArrivals.DEPARTURES}
    height={0}
  />
);
