import moment, { type Moment } from 'moment-timezone';
import { useState } from 'react';
import { DialogBoxWithTwoButtons } from '../../../../components/dialogs/DialogBoxWithTwoButtons';
import { DateFormat, getFormattedDate } from '../../../../core/formatting/DateFormat';
import { Box } from '../../../../design-system/Box';
import { Button } from '../../../../design-system/Button';
import { Text } from '../../../../design-system/Text';
import type { ItineraryV2 } from '../../../../travel/itineraries/itineraryV2';
import { seatReservationTexts as text } from '../../seatReservationTexts';
import { busSpotTexts } from '../busSpotTexts';
import { getTimes, SpotReservationBusDepartureListItem } from './SpotReservationBusDepartureListItem';

interface SpotReservationBusDeparturesListProps {
  itineraries: ItineraryV2[];
  activeDate: Moment;
  onDeparturePressed: (departure: ItineraryV2) => void;
  hideFetchButton: boolean;
  onFetchLaterItineraries: () => void;
}

/** The departures of a day. Pressing one asks for confirmation before a spot is reserved. */
export function SpotReservationBusDeparturesList({
  itineraries,
  activeDate,
  onDeparturePressed,
  hideFetchButton,
  onFetchLaterItineraries,
}: SpotReservationBusDeparturesListProps) {
  const [pending, setPending] = useState<ItineraryV2>();
  const clear = () => setPending(undefined);
  return (
    <Box gap={2}>
      <Box
        role="list"
        accessibilityLabel={`${text('departure_list_accessibility_label')} ${activeDate.format('dddd Do MMMM')}`}
        gap={2}
      >
        {itineraries.map((itinerary) => (
          <Box key={itinerary.id} role="listitem">
            <SpotReservationBusDepartureListItem itinerary={itinerary} onDeparturePressed={setPending} />
          </Box>
        ))}
      </Box>
      {hideFetchButton ? null : (
        <Button variant="secondary" size="lg" onPress={onFetchLaterItineraries}>
          {busSpotTexts('fetch_later')}
        </Button>
      )}
      {pending ? (
        <DialogBoxWithTwoButtons
          isVisible
          header={busSpotTexts('confirm_spot_reservation_title')}
          onClose={clear}
          primaryButtonText={busSpotTexts('confirm')}
          onPrimaryButtonPressed={() => {
            clear();
            onDeparturePressed(pending);
          }}
          secondaryButtonText={busSpotTexts('cancel')}
          onSecondaryButtonPressed={clear}
        >
          <ConfirmationContent itinerary={pending} />
        </DialogBoxWithTwoButtons>
      ) : null}
    </Box>
  );
}

const ConfirmationContent = ({ itinerary }: { itinerary: ItineraryV2 }) => (
  <Box marginTop={2} gap={0.5}>
    <Text variant="sm" textAlign="center">
      <Text fontWeight="bold">{itinerary.from.displayName}</Text>
      {` ${text('to').toLowerCase()} `}
      <Text fontWeight="bold">{itinerary.to.displayName}</Text>
    </Text>
    <Text variant="sm" textAlign="center">
      {getFormattedDate(moment(itinerary.departure), DateFormat.WeekdayDate)}
    </Text>
    <Text variant="sm" textAlign="center">
      {getTimes(itinerary)}
    </Text>
  </Box>
);
