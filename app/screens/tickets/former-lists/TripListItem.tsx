/*
 * Draws a journey as a ticket card with its route, its validity and a link to the details, and
 * adds up to two controls below. The inspection pill depends on the inspection rules, the move
 * button on where the tickets are, and a cancelled journey gets neither. It keeps no state and
 * leaves each press to the parent.
 */
import { CardControls } from '../../../travel/trips/card-parts/CardControls';
import { ValidityTextComponent } from '../../../travel/trips/card-parts/cardLines';
import { TicketCard } from '../../../travel/trips/card-parts/TicketCard';
import { TransferTripButtonContainer } from '../../../travel/trips/card-parts/TransferTripButtonContainer';
import { ticketCardTexts } from '../../../travel/trips/card-parts/ticketCardTexts';
import { useTripIcon } from '../../../travel/trips/card-parts/tripIcon';
import { canShowInspectionButtonForTrip } from '../../../travel/trips/inspectionRules';
import { tripTicketsOnCurrentDevice } from '../../../travel/trips/ticketsOnThisPhone';
import type { ItineraryTrip } from '../../../travel/trips/trip';
import { getFromAndToForTrip } from '../../../travel/trips/tripTexts';
import { isTripExpired } from '../../../travel/trips/tripTimes';
import { InspectionPill } from './InspectionPill';

interface TripListItemProps {
  trip: ItineraryTrip;
  /**
   * Comes from the parent, since the card doesn't work it out from the trip. Expiry, in contrast,
   * is read from the trip and passed to the icon.
   */
  isCancelled: boolean;
  /**
   * Receives the trip, so one function can serve several rows.
   */
  onNavigateToTrip: (trip: ItineraryTrip) => void;
  /**
   * Receives no trip, so the parent must bind it to this row's journey. The same goes for
   * openModal.
   */
  onInspectionClicked: () => void;
  openModal: () => void;
}

/** A journey in the former lists. */
export const TripListItem = ({
  trip,
  isCancelled,
  onNavigateToTrip,
  onInspectionClicked,
  openModal,
}: TripListItemProps) => (
  <TicketCard
    icon={useTripIcon(trip.isStepfare ?? false, isTripExpired(trip))}
    title={getFromAndToForTrip(trip)}
    line={<ValidityTextComponent trip={trip} isCancelled={isCancelled} />}
    linkText={ticketCardTexts('travel_details')}
    onPress={() => onNavigateToTrip(trip)}
    style={{ boxShadow: 'none' }}
  >
    {canShowInspectionButtonForTrip(trip) && !isCancelled ? (
      <CardControls>
        <InspectionPill onPress={onInspectionClicked} />
      </CardControls>
    ) : null}
    {tripTicketsOnCurrentDevice(trip) || isCancelled ? null : (
      <TransferTripButtonContainer setModalVisible={openModal} />
    )}
  </TicketCard>
);
