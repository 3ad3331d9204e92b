import moment from 'moment-timezone';
import { useMemo } from 'react';
import { ScrollView } from 'react-native';
import { renderDuration } from '../../../core/formatting/durations';
import { Box } from '../../../design-system/Box';
import { useHasLargeText } from '../../../design-system/base/useTextGrowth';
import { Text } from '../../../design-system/Text';
import { ItineraryLegsOverviewTouchable } from '../../../travel/itineraries/leg-overview/ItineraryLegsOverviewTouchable';
import { BikeLegCard } from '../../../travel/leg-cards/BikeLegCard';
import { EstimatedDepartureInfo } from '../../../travel/leg-cards/live/EstimatedDepartureInfo';
import { findDelayedTrains } from '../../../travel/leg-cards/live/findDelayedTrains';
import { UnknownLegCard } from '../../../travel/leg-cards/UnknownLegCard';
import { WalkAndTransferLegCard } from '../../../travel/leg-cards/WalkAndTransferLegCard';
import { WalkLegCard } from '../../../travel/leg-cards/WalkLegCard';
import type { Leg } from '../../../travel/legs/Leg';
import { LegMode } from '../../../travel/legs/LegMode';
import { isPublicTransportLeg } from '../../../travel/legs/legPredicates';
import type { BoughtItinerary } from '../../../travel/trips/trip';
import {
  combineAdjacentWalkAndTransferLegs,
  isWalkAndTransferLeg,
  type LegEntry,
} from '../../travel-planner/details/leg-cards/combineAdjacentWalkAndTransferLegs';
import { tripScreenTexts } from '../tripScreenTexts';
import { LegTickets } from './LegTickets';
import { TicketTravelDetailsLegCard } from './TicketTravelDetailsLegCard';

interface TripLegCardsProps {
  itinerary: BoughtItinerary;
  /** Whether the traveller has cancelled the trip and lost the seats. */
  isCancelled: boolean;
  isOver: boolean;
  onLegSelected: (leg: Leg) => void;
  navigateToMap: () => void;
}

/** Delays matter only for trains that haven't left. */
const isYetToLeave = (leg: Leg) => isPublicTransportLeg(leg) && moment(leg.departureRealTime).isAfter(moment());

export function TripLegCards({ onLegSelected, ...trip }: TripLegCardsProps) {
  const { itinerary } = trip;
  const { legs } = itinerary;
  const entries = useMemo(() => (legs as Leg[]).reduce(combineAdjacentWalkAndTransferLegs, []), [legs]);
  return (
    <Box backgroundColor="white">
      <LegsAndDuration itinerary={itinerary} />
      <EstimatedDepartureInfo {...findDelayedTrains(legs.filter(isYetToLeave))} />
      {entries.map((entry) => (
        <LegCard
          {...trip}
          key={entry.id}
          leg={entry}
          onLegSelected={() => onLegSelected(isWalkAndTransferLeg(entry) ? entry.walk : entry)}
        />
      ))}
    </Box>
  );
}

/** The row of vehicles is hidden from screen readers, because the cards below say the same. */
function LegsAndDuration({ itinerary: { id, legs, totalDuration } }: Pick<TripLegCardsProps, 'itinerary'>) {
  const duration = renderDuration(totalDuration);
  return (
    <Box
      flexDirection="row"
      flexWrap={useHasLargeText() ? 'wrap' : 'nowrap'}
      alignItems="center"
      justifyContent="center"
      marginHorizontal={3}
      marginVertical={2}
    >
      <ScrollView horizontal showsHorizontalScrollIndicator={false} style={{ flexGrow: 0, flexShrink: 1 }} aria-hidden>
        <ItineraryLegsOverviewTouchable itineraryId={id} legs={legs} />
      </ScrollView>
      <Text variant="sm" marginLeft={2} accessibilityLabel={`${tripScreenTexts('duration')}${duration}`}>
        {duration}
      </Text>
    </Box>
  );
}

interface LegCardProps extends Omit<TripLegCardsProps, 'onLegSelected'> {
  leg: LegEntry;
  onLegSelected: () => void;
}

function LegCard({ leg, onLegSelected, ...trip }: LegCardProps) {
  if (isWalkAndTransferLeg(leg)) {
    return <WalkAndTransferLegCard leg={leg} onWalkLegSelected={onLegSelected} shouldHideTransferRule />;
  }
  if (isPublicTransportLeg(leg)) return <TicketTravelDetailsLegCard leg={leg} {...trip} />;
  switch (leg.mode) {
    case LegMode.WALK:
      return <WalkLegCard leg={leg} onWalkLegSelected={onLegSelected} />;
    case LegMode.BIKE:
      return <BikeLegCard leg={leg} onBikeLegSelected={onLegSelected} />;
    case LegMode.TRANSFER:
      return <Box height={16} />;
    default:
      // An invalid property makes a ride an unknown leg. Its tickets are still shown.
      return (
        <UnknownLegCard leg={leg}>
          <LegTickets leg={leg} />
        </UnknownLegCard>
      );
  }
}
