/*
 * Draws one season or zone ticket as a card: a pressable area with the ticket's texts, followed by
 * an inspection pill, a button for moving the ticket to this phone and a status badge. The outer
 * component derives colours and buttons from the trip and the cancelled flag on each render.
 * Content holds the only state, whether the ticket is active, seeded when it mounts and changed
 * later through a hook. Presses run the parent's callbacks first and then log analytics events,
 * which differ for season and zone tickets.
 */
import moment from 'moment-timezone';
import { useState } from 'react';
import { colors } from '../../../components/colors';
import { SIZES } from '../../../components/SIZES';
import { createAnalyticsEvents } from '../../../core/analytics/createAnalyticsEvents';
import { DateFormat, getFormattedDate } from '../../../core/formatting/DateFormat';
import { Box } from '../../../design-system/Box';
import { PressArea } from '../../../design-system/base/PressArea';
import { ShareOutline24Icon } from '../../../design-system/icons';
import { Text } from '../../../design-system/Text';
import { CardControls } from '../../../travel/trips/card-parts/CardControls';
import { TransferTripButtonContainer } from '../../../travel/trips/card-parts/TransferTripButtonContainer';
import { canShowInspectionButtonForTrip } from '../../../travel/trips/inspectionRules';
import { isTripSeasonTicket } from '../../../travel/trips/itemKinds';
import { SendToOthersType } from '../../../travel/trips/ticketEnumerations';
import { tripTicketsOnCurrentDevice } from '../../../travel/trips/ticketsOnThisPhone';
import type { SeasonOrZoneTrip } from '../../../travel/trips/trip';
import { getFromAndToForTrip } from '../../../travel/trips/tripTexts';
import { isTripActive, isTripExpired, isTripUpcoming } from '../../../travel/trips/tripTimes';
import { useStateUpdateOnActivation } from '../../../travel/trips/useStateUpdateOnActivation';
import { myTripsScreenTexts } from '../myTripsScreenTexts';
import { getSupplementProducts } from '../season-or-zone/getSupplementProducts';
import { SeasonOrZoneTicketTitleWithCountdown } from '../season-or-zone/SeasonOrZoneTicketTitleWithCountdown';
import { formerListTexts as text } from './formerListTexts';
import { InspectionPill } from './InspectionPill';
import { TripStatusBadge } from './TripStatusBadge';

/**
 * Each name becomes a function of the same name on events, so a name has to be listed here before
 * open or inspect can call it.
 */
const events = createAnalyticsEvents(
  'MY_TRIPS_SHOW_SEASON_TICKET_DETAILS',
  'MY_TRIPS_SHOW_ZONE_TICKET_DETAILS',
  'OPENED_INSPECTION_FROM_SEASON_LIST',
  'MY_TRIPS_SEASON_INSPECTION_FROM_LIST',
  'OPENED_INSPECTION_FROM_ZONE_LIST',
  'MY_TRIPS_ZONE_INSPECTION_FROM_LIST',
);

interface SeasonOrZoneTicketProps {
  trip: SeasonOrZoneTrip;
  /**
   * Comes from the parent instead of being worked out from the trip. It outranks the dates: a
   * cancelled ticket isn't shown as active, expired, upcoming or possible to send, even if its
   * period is still running.
   */
  isTripCancelled: boolean;
  onNavigateToSeasonTicket: (trip: SeasonOrZoneTrip) => void;
  /**
   * Without this callback the inspection pill is left out, even for a trip that the inspection
   * rules would allow.
   */
  onNavigateToInspection?: (trip: SeasonOrZoneTrip) => void;
  /**
   * Not used by the outer component. It reaches the countdown title through the props that are
   * spread into Content.
   */
  onTicketStateChange: () => void;
  /** Opens the dialog that offers to move the ticket to this phone. */
  openModal: () => void;
}

/** A season or zone ticket in the former lists. */
export function SeasonOrZoneTicket(props: SeasonOrZoneTicketProps) {
  const { trip, isTripCancelled, onNavigateToSeasonTicket, onNavigateToInspection, openModal } = props;
  // Decides just which analytics events are sent; both kinds of ticket share the same layout.
  const isSeasonTicket = isTripSeasonTicket(trip);
  const isElsewhere = !tripTicketsOnCurrentDevice(trip);
  // One reason is enough for the grey background. A valid ticket that lies on another phone is
  // grey too, and it then also gets the button for moving it, unless it is cancelled.
  const isGrey = isElsewhere || isTripCancelled || isTripExpired(trip);
  // Sends one event for each press, for either a season or a zone ticket, after the parent has
  // been asked to navigate.
  const open = () => {
    onNavigateToSeasonTicket(trip);
    if (isSeasonTicket) events.MY_TRIPS_SHOW_SEASON_TICKET_DETAILS();
    else events.MY_TRIPS_SHOW_ZONE_TICKET_DETAILS();
  };
  // Each press logs two events per kind of ticket, one named OPENED_INSPECTION and one named
  // MY_TRIPS. Both belong to the same press, so adding them together would count it twice.
  const inspect = () => {
    // The optional call satisfies the type. The pill that runs this function is rendered only if
    // the callback exists.
    onNavigateToInspection?.(trip);
    if (isSeasonTicket) {
      events.OPENED_INSPECTION_FROM_SEASON_LIST();
      events.MY_TRIPS_SEASON_INSPECTION_FROM_LIST();
    } else {
      events.OPENED_INSPECTION_FROM_ZONE_LIST();
      events.MY_TRIPS_ZONE_INSPECTION_FROM_LIST();
    }
  };
  return (
    <Box style={{ borderRadius: SIZES.MD, backgroundColor: isGrey ? colors.blueGrey05 : colors.white }}>
      <PressArea accessibilityRole="button" onPress={open} style={{ padding: 18, borderRadius: SIZES.MD }}>
        <Content {...props} />
      </PressArea>
      {canShowInspectionButtonForTrip(trip) && onNavigateToInspection ? (
        <CardControls>
          <InspectionPill onPress={inspect} />
        </CardControls>
      ) : null}
      {isElsewhere && !isTripCancelled ? <TransferTripButtonContainer setModalVisible={openModal} /> : null}
      <TripStatusBadge
        isCancelled={isTripCancelled}
        isCompleted={isTripExpired(trip)}
        departureTime={moment(trip.earliestValidFrom)}
        isSeasonOrZoneTicket
      />
    </Box>
  );
}

/**
 * Takes the same props as the card and sits inside the press area, so a press on these texts opens
 * the ticket.
 */
function Content({ trip, isTripCancelled, onTicketStateChange }: SeasonOrZoneTicketProps) {
  const { operator, sendToOthersType } = trip.seasonAndZoneTicketInformation;
  // The initialiser runs once, on mount. A later change of trip or isTripCancelled doesn't run it
  // again, so after that the value changes only through the setter given to the hook below.
  const [isActive, setIsActive] = useState(() => !isTripCancelled && isTripActive(trip));
  useStateUpdateOnActivation(trip, setIsActive, isTripCancelled);
  // Unlike isActive this isn't state: it is worked out anew on each render and so follows the
  // clock only as often as the card renders.
  const isExpired = isTripExpired(trip);
  // All three conditions must hold. A TRANSFERABLE ticket whose period has ended, for example,
  // loses the share icon and its text although its type is unchanged.
  const canBeSent = sendToOthersType === SendToOthersType.TRANSFERABLE && !isExpired && !isTripCancelled;
  // Formatted on each render, but shown only for an upcoming ticket that isn't cancelled.
  const start = getFormattedDate(moment(trip.earliestValidFrom), DateFormat.WeekdayDateTimeForTables);
  return (
    <Box gap={1}>
      <Box flexDirection="row" flexWrap="wrap" alignItems="center" gap={1}>
        <Text variant="md" flexGrow={1}>
          {operator}
        </Text>
        {canBeSent ? (
          <>
            <ShareOutline24Icon />
            <Text variant="sm">{myTripsScreenTexts('ticket_can_be_transferred')}</Text>
          </>
        ) : null}
      </Box>
      {getSupplementProducts(trip.seasonAndZoneTicketInformation).map((product) => (
        <Text key={product} variant="md" color="dimGrey">{`+ ${product}`}</Text>
      ))}
      {isExpired && !isTripCancelled ? (
        <Text variant="md" fontWeight="bold">
          {text('expired')}
        </Text>
      ) : null}
      <SeasonOrZoneTicketTitleWithCountdown
        trip={trip}
        isTripCancelled={isTripCancelled}
        isActive={isActive}
        onTicketStateChange={onTicketStateChange}
      />
      <Text variant="md">{getFromAndToForTrip(trip)}</Text>
      {isTripUpcoming(trip) && !isTripCancelled ? <Text variant="md">{`${text('starts')} ${start}`}</Text> : null}
    </Box>
  );
}
