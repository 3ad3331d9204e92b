import { createAnalyticsEvents } from '../../../core/analytics/createAnalyticsEvents';
import { Box } from '../../../design-system/Box';
import { useTextGrowth } from '../../../design-system/base/useTextGrowth';
import { useTheme } from '../../../design-system/OrbelProvider';
import { PressableCard } from '../../../design-system/PressableCard';
import { Text } from '../../../design-system/Text';
import {
  getFormattedTimeWithMomentTimezone,
  getTransportIconMode,
} from '../../../travel/itineraries/formatting/itineraryTimes';
import { getDepartureAndArrivalInfo } from '../../../travel/itineraries/getDepartureAndArrivalInfo';
import { getVehicleStatus } from '../../../travel/itineraries/getVehicleStatus';
import type { ItineraryV2 } from '../../../travel/itineraries/itineraryV2';
import { vehicleStatusTexts } from '../../../travel/itineraries/vehicleStatusTexts';
import { isCancelled } from '../../../travel/legs/itineraryPredicates';
import type { PublicTransportLeg } from '../../../travel/legs/Leg';
import { isFullyCancelledLeg, isPublicTransportLeg } from '../../../travel/legs/legPredicates';
import { getModalityText } from '../../../travel/legs/modalityTexts';
import { findHighestSeverity } from '../../../travel/legs/SituationMessage';
import { Submode } from '../../../travel/legs/Submode';
import { TravelTagWrapper } from '../../../travel/legs/TravelTagWrapper';
import { stationTexts } from '../../../travel/stations/stationTexts';
import type { Favorite } from '../../favourites/favoritesApi';
import { getFavoriteTitle } from '../../favourites/getFavoriteTitle';
import { homeFavoritesTexts as text } from './homeFavoritesTexts';
import { ItineraryTime } from './ItineraryTime';
import { TrackComponent } from './TrackComponent';

const analyticsEvents = createAnalyticsEvents('HBO_FAVORITE_DEPARTURE_CLICKED');

interface HomeScreenFavouriteItemProps {
  itinerary: ItineraryV2;
  /** The first card has a different left margin. */
  index: number;
  onPress: () => void;
  favorite: Pick<Favorite, 'from' | 'to'>;
}

/** One departure of a favourite route: time, vehicle and track. */
export function HomeScreenFavouriteItem({ itinerary, index, onPress, favorite }: HomeScreenFavouriteItemProps) {
  const { textVariants } = useTheme();
  const growth = useTextGrowth();
  const ride = itinerary.legs.find(isPublicTransportLeg);
  if (!ride) return null;
  const { arrivalScheduled, isDelay } = getDepartureAndArrivalInfo(itinerary);
  const status = getVehicleStatus(ride, arrivalScheduled, isDelay, isCancelled(itinerary));
  const press = () => {
    onPress();
    analyticsEvents.HBO_FAVORITE_DEPARTURE_CLICKED();
  };
  return (
    <Box minWidth={168} marginLeft={index === 0 ? 3 : 0} marginRight={2} marginBottom={1}>
      <PressableCard
        variant="floating"
        padding={2}
        accessibilityLabel={getAccessibilityLabel(
          itinerary,
          ride,
          favorite,
          status.accessibilityLabel ?? status.displayText,
        )}
        onPress={press}
      >
        <ItineraryTime
          departureTime={itinerary.departure}
          arrivalTime={itinerary.arrival}
          isDelay={isDelay}
          isCancelled={isFullyCancelledLeg(ride)}
        />
        <Text variant="xs" {...status.textStyle} minHeight={textVariants.xs.lineHeight * growth}>
          {status.displayText}
        </Text>
        <Box flexDirection="row" alignItems="center" justifyContent="space-between" gap={2} marginTop={1}>
          <TravelTagWrapper
            size="sm"
            mode={ride.submode === Submode.NONE ? ride.mode : ride.submode}
            title={ride.line.name}
            operator={ride.operator}
            cancellationStatus={ride.cancellationStatus}
            situationMessageSeverity={findHighestSeverity(ride.situationMessages)}
            color={ride.line.colour}
            backgroundColor={ride.line.backgroundColour}
          />
          <TrackComponent track={ride.from.platform} mode={ride.mode} />
        </Box>
      </PressableCard>
    </Box>
  );
}

function getAccessibilityLabel(
  { departure, arrival }: ItineraryV2,
  ride: PublicTransportLeg,
  favorite: Pick<Favorite, 'from' | 'to'>,
  status: string,
): string {
  const [departureTime, arrivalTime] = [departure, arrival].map(getFormattedTimeWithMomentTimezone);
  const { platform } = ride.from;
  const sentences = [
    getFavoriteTitle(favorite),
    `${vehicleStatusTexts('departure')} ${vehicleStatusTexts('at')} ${departureTime}`,
    `${vehicleStatusTexts('arrival')} ${vehicleStatusTexts('at')} ${arrivalTime}`,
    status,
    `${getModalityText(getTransportIconMode(ride))} ${vehicleStatusTexts('with')} ${text('line')} ${ride.line.name}`,
    [vehicleStatusTexts('departure'), stationTexts('from'), ...(platform ? [text('on_track'), platform] : [])].join(
      ' ',
    ),
  ];
  return sentences
    .filter((sentence) => sentence !== '')
    .map((sentence) => `${sentence.replace(/\. $/, '')}.`)
    .join('\n');
}
