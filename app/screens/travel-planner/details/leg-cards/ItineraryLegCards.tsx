/*
 * Lays out a journey as a column of cards, one for each step, below the notice about delayed
 * trains. The legs first pass through a reducer that joins a walk and the transfer after it into
 * one entry. LegCard then picks the card by the kind of entry. Taps on walks and bike rides travel
 * back up through onLegSelected, while rides get the journey, its setter and the map callback
 * instead.
 */
import { useMemo } from 'react';
import { Box } from '../../../../design-system/Box';
import type { ItineraryV2 } from '../../../../travel/itineraries/itineraryV2';
import { BikeLegCard } from '../../../../travel/leg-cards/BikeLegCard';
import { HighlightedItineraryItemsContextProvider } from '../../../../travel/leg-cards/HighlightedItineraryItemsContextProvider';
import { EstimatedDepartureInfo } from '../../../../travel/leg-cards/live/EstimatedDepartureInfo';
import { findDelayedTrains } from '../../../../travel/leg-cards/live/findDelayedTrains';
import { TransferMessageBox } from '../../../../travel/leg-cards/TransferMessageBox';
import { UnknownLegCard } from '../../../../travel/leg-cards/UnknownLegCard';
import { WalkAndTransferLegCard } from '../../../../travel/leg-cards/WalkAndTransferLegCard';
import { WalkLegCard } from '../../../../travel/leg-cards/WalkLegCard';
import type { Leg, TransferLeg } from '../../../../travel/legs/Leg';
import { LegMode } from '../../../../travel/legs/LegMode';
import { isPublicTransportLeg } from '../../../../travel/legs/legPredicates';
import type { SetItineraryState } from '../ItineraryDetailsState';
import {
  combineAdjacentWalkAndTransferLegs,
  isWalkAndTransferLeg,
  type LegEntry,
} from './combineAdjacentWalkAndTransferLegs';
import { TravelSuggestionDetailsLegCard } from './TravelSuggestionDetailsLegCard';

interface ItineraryLegCardsProps {
  itinerary: ItineraryV2;
  /**
   * Gets a plain leg, never a combined entry: for a walk with a transfer it is the walk.
   */
  onLegSelected: (leg: Leg) => void;
  navigateToMap: () => void;
  setItineraryState: SetItineraryState;
}

export function ItineraryLegCards({ onLegSelected, ...props }: ItineraryLegCardsProps) {
  const { legs } = props.itinerary;
  // With walk 'a', transfer 'b' and train 'c', the result is two entries with the ids 'ab' and
  // 'c'. The ids serve as React keys, so they must stay unique within the journey. The memo keeps
  // the same combined objects until the legs change.
  const entries = useMemo(() => legs.reduce(combineAdjacentWalkAndTransferLegs, []), [legs]);
  return (
    <HighlightedItineraryItemsContextProvider>
      <Box backgroundColor="white">
        <EstimatedDepartureInfo {...findDelayedTrains(legs)} topMargin />
        {entries.map((entry) => (
          <LegCard
            key={entry.id}
            {...props}
            leg={entry}
            onLegSelected={() => onLegSelected(isWalkAndTransferLeg(entry) ? entry.walk : entry)}
          />
        ))}
      </Box>
    </HighlightedItineraryItemsContextProvider>
  );
}

interface LegCardProps extends Omit<ItineraryLegCardsProps, 'onLegSelected'> {
  leg: LegEntry;
  /**
   * Already bound to its entry by the parent, so it takes no argument.
   */
  onLegSelected: () => void;
}

function LegCard({ leg, onLegSelected, ...props }: LegCardProps) {
  // Combined entries have to be sorted out first, since the checks below are made for plain legs.
  if (isWalkAndTransferLeg(leg)) return <WalkAndTransferLegCard leg={leg} onWalkLegSelected={onLegSelected} />;
  // The remaining props are the journey, its setter and navigateToMap. A tap handler for the leg
  // isn't among them.
  if (isPublicTransportLeg(leg)) return <TravelSuggestionDetailsLegCard leg={leg} {...props} />;
  switch (leg.mode) {
    case LegMode.WALK:
      return <WalkLegCard leg={leg} onWalkLegSelected={onLegSelected} />;
    case LegMode.BIKE:
      return <BikeLegCard leg={leg} onBikeLegSelected={onLegSelected} />;
    case LegMode.TRANSFER:
      return <TransferLegCard leg={leg} />;
    // A mode without a case of its own still gets a card, so no leg drops out of the list
    // unnoticed.
    default:
      return <UnknownLegCard leg={leg} />;
  }
}

/**
 * Reached only by a transfer that doesn't directly follow a walk, as the reducer merges the
 * others. Without a message it takes up no space, not even the margins.
 */
const TransferLegCard = ({ leg: { transferMessage } }: { leg: TransferLeg }) =>
  transferMessage ? (
    <Box marginHorizontal={3} marginTop={2}>
      <TransferMessageBox transferMessage={transferMessage} />
    </Box>
  ) : null;
