/*
 * Draws one card for each leg, in the order of the journey. Rides with public transport show
 * whether they can be bought and offer other departures, while walking, cycling and transfers have
 * simpler cards. A changed departure is reported upwards through onItineraryChanged, and the cards
 * change only when the parent passes the new journey back down.
 */
import type { ReactNode } from 'react';
import { StaticMessageBox } from '../../../components/StaticMessageBox';
import { createTextWithBundle } from '../../../core/texts/createTextWithBundle';
import type { Leg, PublicTransportLeg } from '../../../core/travel/Leg';
import { LegMode } from '../../../core/travel/LegMode';
import { isPlannedCancelled, isPublicTransportLeg } from '../../../core/travel/legPredicates';
import { useTheme } from '../../../design-system/OrbelProvider';
import { type SegmentBookingStatus, SegmentBookingStatusType } from '../../booking/offers/SegmentBookingStatus';
import { useLegBookability } from '../../booking/offers/useLegBookability';
import { BaseTravelDetailsLegCard } from '../../trip/leg-cards/BaseTravelDetailsLegCard';
import { BikeLegCard, WalkLegCard } from '../../trip/leg-cards/OwnWayLegCard';
import { UnknownLegCard } from '../../trip/leg-cards/UnknownLegCard';
import type { ItineraryV2 } from '../api/itineraryV2';
import { ChangeDepartureList } from './change-departure/ChangeDepartureList';
import { getMessageBoxTypeFromTransferMessageSeverity } from './transferMessageType';

/**
 * Fallbacks for a ride that can't be bought, used when its status has no text of its own: the
 * short one as title, the long one as body.
 */
const text = createTextWithBundle({
  purchase_not_available_short: {
    no: 'Kjøp er ikke tilgjengelig for øyeblikket.',
    sv: 'Köp är inte tillgängligt för tillfället.',
    en: 'Purchasing currently unavailable.',
  },
  purchase_not_available_long: {
    no: 'Vi får dessverre ikke solgt billett til denne avgangen akkurat nå på grunn av en teknisk feil. Prøv igjen senere.',
    sv: 'Vi kan tyvärr inte sälja en biljett för denna avgång just nu på grund av ett tekniskt fel. Försök igen senare.',
    en: 'We are unfortunately unable to sell tickets for this departure right now due to a technical issue. Please try again later.',
  },
});

/** The journey, leg by leg. */
export const ItineraryLegCards = (props: ItineraryProps): ReactNode =>
  props.itinerary.legs.map((leg) => <LegCard key={leg.id} leg={leg} {...props} />);

interface ItineraryProps {
  itinerary: ItineraryV2;
  /**
   * Receives the whole new journey, not just the leg that was changed.
   */
  onItineraryChanged: (itinerary: ItineraryV2) => void;
}

function LegCard({ leg, ...props }: ItineraryProps & { leg: Leg }) {
  // Tested before the switch, because the check covers public transport as a group and narrows the
  // type to what the ride card needs.
  if (isPublicTransportLeg(leg)) return <TravelSuggestionDetailsLegCard leg={leg} {...props} />;
  switch (leg.mode) {
    case LegMode.WALK:
      return <WalkLegCard leg={leg} />;
    case LegMode.BIKE:
      return <BikeLegCard leg={leg} />;
    case LegMode.TRANSFER:
      return <TransferLegCard message={leg.transferMessage} />;
    // A mode without a card of its own still gets a place in the list, so the journey doesn't seem
    // to have a gap.
    default:
      return <UnknownLegCard leg={leg} />;
  }
}

function TravelSuggestionDetailsLegCard({
  leg,
  itinerary,
  onItineraryChanged,
}: ItineraryProps & { leg: PublicTransportLeg }) {
  const { colors } = useTheme();
  const bookability = useLegBookability(itinerary.id, leg.id);
  // A missing status counts as bookable, so a card isn't greyed out until something is known
  // against it.
  const isBookable = !bookability || bookability.type === SegmentBookingStatusType.BOOKABLE;
  // The background and the message follow different rules. A ride that isn't bookable is grey in
  // any case, but its message is dropped when isPlannedCancelled holds, so such a card can be grey
  // without an explanation from here.
  return (
    <BaseTravelDetailsLegCard
      leg={leg}
      optionalCardBackground={isBookable ? undefined : colors.lightGrey}
      infoMessages={
        bookability && !isPlannedCancelled(bookability, leg) && <BookabilityMessage legBookability={bookability} />
      }
    >
      <ChangeDepartureList leg={leg} itinerary={itinerary} onItineraryChanged={onItineraryChanged} />
    </BaseTravelDetailsLegCard>
  );
}

/** Says why a ride can't be bought. */
function BookabilityMessage({ legBookability }: { legBookability: SegmentBookingStatus }) {
  const { spacing } = useTheme();
  const { type, summary, description, messageType } = legBookability;
  const isBookable = type === SegmentBookingStatusType.BOOKABLE;
  // An empty summary falls back just like a missing one, which is why this isn't a check for null
  // only. Title and body fall back separately: an unavailable ride with a summary but no
  // description shows its own summary above the standard long text.
  const title = summary || (isBookable ? undefined : text('purchase_not_available_short'));
  const body = description || (isBookable ? undefined : text('purchase_not_available_long'));
  // Only a bookable ride can end here, since the others have fallbacks for both texts. It needs
  // both a summary and a description to show a message; with just one of them, nothing appears.
  if (!title || !body) return null;
  return <StaticMessageBox type={messageType} title={title} markdown={body} style={{ marginBottom: spacing[2] }} />;
}

/**
 * Takes the message's type from the transfer variant of Leg, so it follows any change made there.
 * A transfer without a message takes up no room in the list.
 */
function TransferLegCard({ message }: { message: Extract<Leg, { mode: 'TRANSFER' }>['transferMessage'] }) {
  const { spacing } = useTheme();
  if (!message) return null;
  return (
    <StaticMessageBox
      type={getMessageBoxTypeFromTransferMessageSeverity(message.severity)}
      title={message.titleMarkdown}
      markdown={message.descriptionMarkdown}
      style={{ marginHorizontal: spacing[3], marginTop: spacing[2] }}
    />
  );
}
