import { Box } from '../../../../design-system/Box';
import { Text } from '../../../../design-system/Text';
import { convertStringToFormattedTime } from '../../../../travel/itineraries/formatting/itineraryTimes';
import { type ItineraryV2, isArrivalDelayed, isDepartureDelayed } from '../../../../travel/itineraries/itineraryV2';

interface TimeInfoProps {
  isDelayed: boolean;
  isCancelled: boolean;
  informationText: string;
}

const TimeInfoComponent = ({ isDelayed, isCancelled, informationText }: TimeInfoProps) => (
  <Box borderRadius="xs" {...(isDelayed && { backgroundColor: 'blonde', paddingHorizontal: 0.5 })}>
    <Text variant="lg" fontWeight="bold" textDecorationLine={isCancelled ? 'line-through' : 'none'}>
      {informationText}
    </Text>
  </Box>
);

interface DepartureAndArrivalTimeProps {
  itinerary: ItineraryV2;
  isItineraryCancelled: boolean;
}

/** Each time is in the time zone of its place. */
export const DepartureAndArrivalTime = ({ itinerary, isItineraryCancelled }: DepartureAndArrivalTimeProps) => (
  <Box flexDirection="row" alignItems="center">
    <TimeInfoComponent
      isDelayed={isDepartureDelayed(itinerary)}
      isCancelled={isItineraryCancelled}
      informationText={convertStringToFormattedTime(itinerary.departure, itinerary.from.timezone)}
    />
    <Text variant="lg" fontWeight="bold">
      –
    </Text>
    <TimeInfoComponent
      isDelayed={isArrivalDelayed(itinerary)}
      isCancelled={isItineraryCancelled}
      informationText={convertStringToFormattedTime(itinerary.arrival, itinerary.to.timezone)}
    />
  </Box>
);
