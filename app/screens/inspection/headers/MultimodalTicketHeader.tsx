import type { ReactNode } from 'react';
import { Box } from '../../../design-system/Box';
import { SeatFill24Icon, SleepOutline24Icon, WagonFill24Icon } from '../../../design-system/icons';
import { Text } from '../../../design-system/Text';
import { TravelTagWrapper } from '../../../travel/legs/TravelTagWrapper';
import { getFromAndToText } from '../../../travel/places/getFromAndToText';
import { ticketTexts } from '../../../travel/trips/ticketTexts';
import type { ValidationJourney } from '../../../travel/trips/trip';
import {
  getMode,
  isBedReservation,
  isSleepReservation,
  isTrainJourney,
  mapTavoBusOperator,
} from '../../../travel/trips/validationJourney';
import { inspectionTexts } from '../inspectionTexts';
import { CLOSE_BUTTON_SPACE, type HeaderProps, HeaderTimeRemaining, OperatorAndProduct } from './headerParts';

/** From the second line on, the text may use the space beside the close button. */
const besideEdge = { marginRight: -CLOSE_BUTTON_SPACE };

/** The header of a journey's ticket. Missing parts of the journey are left out. */
export function MultimodalTicketHeader(props: HeaderProps) {
  const { journey, operator } = props.ticketValidation;
  const title = journey?.from && journey.to ? getFromAndToText({ from: journey.from, to: journey.to }) : '';
  return (
    <Box gap={1}>
      {title ? (
        <Text variant="lg" fontWeight="bold" color="white" accessibilityRole="header">
          {title}
        </Text>
      ) : null}
      <Box flexDirection="row" justifyContent="space-between" gap={2} style={title ? besideEdge : undefined}>
        <OperatorAndProduct {...props.ticketValidation} />
        {journey && isTrainJourney(journey) ? (
          <Text variant="sm" color="white" aria-hidden>
            {journey.trainNumber}
          </Text>
        ) : null}
      </Box>
      {journey?.reservation ? <Accommodation {...journey.reservation} /> : null}
      <Box flexDirection="row" justifyContent="space-between" alignItems="center" style={besideEdge}>
        <HeaderTimeRemaining {...props} />
        {journey?.line ? (
          <TravelTagWrapper
            mode={getMode(journey)}
            size="md"
            title={journey.line.name}
            operator={mapTavoBusOperator(operator)}
            backgroundColor="white"
            color={journey.line.colors?.background}
          />
        ) : null}
      </Box>
    </Box>
  );
}

type Reservation = NonNullable<ValidationJourney['reservation']>;

function Accommodation(reservation: Reservation) {
  const { floorNumber, carNumber, seat = '', accommodationType } = reservation;
  const text = inspectionTexts;
  if (floorNumber) {
    return (
      <Place icon={<SeatFill24Icon color="white" />}>
        {`${floorNumber}. ${text('floor')}, ${text('seat').toLowerCase()} ${seat}`}
      </Place>
    );
  }
  const place =
    accommodationType === 'FREE_SEATING' ? (
      <Place>{seat}</Place>
    ) : isSleepReservation(reservation) || isBedReservation(reservation) ? (
      <Place icon={<SleepOutline24Icon color="white" />}>
        {`${isBedReservation(reservation) ? ticketTexts('bed') : text('sleep_compartment')} ${seat}`}
      </Place>
    ) : (
      <Place icon={<SeatFill24Icon color="white" />}>{`${text('seat')} ${seat}`}</Place>
    );
  return (
    <Box flexDirection="row" flexWrap="wrap" alignItems="flex-end" gap={1}>
      {carNumber ? <Place icon={<WagonFill24Icon color="white" />}>{`${text('car')} ${carNumber}`}</Place> : null}
      {seat ? place : null}
    </Box>
  );
}

const Place = ({ icon, children }: { icon?: ReactNode; children: string }) => (
  <Box flexDirection="row" alignItems="flex-end" gap={1}>
    {icon}
    <Text variant="sm" flexShrink={1} color="white">
      {children}
    </Text>
  </Box>
);
