import moment from 'moment-timezone';
import { CancelButtonCircular } from '../../../components/buttons/CancelButtonCircular';
import { DateFormat, getFormattedDate } from '../../../core/formatting/DateFormat';
import { Box } from '../../../design-system/Box';
import { Button } from '../../../design-system/Button';
import { LARGEST_IN_BAR } from '../../../design-system/base/useTextGrowth';
import { Heading } from '../../../design-system/Heading';
import { OldValue } from '../../../design-system/OldValue';
import { Text } from '../../../design-system/Text';
import { isDelayedAtLeastOneMinute } from '../../../travel/legs/delays';
import { getFromAndToText } from '../../../travel/places/getFromAndToText';
import type {
  ItineraryWithSeatReservation,
  LegWithSeatReservation,
} from '../../../travel/seat-reservations/itineraryWithReservations';
import { seatReservationTexts as text } from '../seatReservationTexts';
import { seatChooserTexts } from './seatChooserTexts';

type ModalHeaderContentSeatChooserProps = Pick<SeatChooserHeaderProps, 'leg' | 'itinerary'> & { onClose: () => void };

function ModalHeaderContentSeatChooser({ leg, itinerary, onClose }: ModalHeaderContentSeatChooserProps) {
  return (
    <>
      <Box flexDirection="row" alignItems="center" justifyContent="space-between" gap={2}>
        <Heading
          isScreenTitle
          variant="xl-display"
          fontWeight="bold"
          flexShrink={1}
          maxFontSizeMultiplier={LARGEST_IN_BAR}
        >
          {text('reserve_seat')}
        </Heading>
        <CancelButtonCircular onPress={onClose} />
      </Box>
      <TrainText leg={leg} itinerary={itinerary} />
    </>
  );
}

const formatTime = (time: string) => getFormattedDate(moment(time), DateFormat.Time);

/** The train's stations and departure. A late train has both times, as in the list of departures. */
function TrainText({ leg, itinerary }: Pick<SeatChooserHeaderProps, 'leg' | 'itinerary'>) {
  const { departureScheduled, from, to } = leg;
  const { departureRealTime } = itinerary;
  const stations = getFromAndToText({ from, to });
  const scheduled = formatTime(departureScheduled);
  const style = { variant: 'sm', fontWeight: 'bold', maxFontSizeMultiplier: LARGEST_IN_BAR } as const;
  // The real time belongs to the whole departure, and so to its first train.
  const isFirst = moment(itinerary.departureScheduled).isSame(departureScheduled);
  if (!isFirst || !departureRealTime || !isDelayedAtLeastOneMinute(departureScheduled, departureRealTime)) {
    return <Text {...style}>{`${stations} ${scheduled}`}</Text>;
  }
  const expected = formatTime(departureRealTime);
  return (
    <Text {...style} accessibilityLabel={`${stations} ${expected}`}>
      {`${stations} `}
      <OldValue {...style} fontWeight="normal">
        {scheduled}
      </OldValue>{' '}
      <Text {...style} backgroundColor="blonde">
        {expected}
      </Text>
    </Text>
  );
}

interface SeatChooserHeaderProps {
  leg: LegWithSeatReservation;
  /** The departure that the leg belongs to. */
  itinerary: ItineraryWithSeatReservation;
  goBack: () => void;
  /** If true, offers an automatic choice, since the map is of no use to screen readers. */
  screenReaderEnabled?: boolean;
  onReserveSeatAutomatically: () => void;
}

export const SeatChooserHeader = ({
  leg,
  itinerary,
  goBack,
  screenReaderEnabled = false,
  onReserveSeatAutomatically,
}: SeatChooserHeaderProps) => (
  <Box backgroundColor="white" zIndex="docked" paddingHorizontal={3} paddingVertical={2}>
    <ModalHeaderContentSeatChooser leg={leg} itinerary={itinerary} onClose={goBack} />
    {screenReaderEnabled ? (
      <Button variant="secondary" size="lg" marginTop={2} onPress={onReserveSeatAutomatically}>
        {seatChooserTexts('get_a_seat_automatically_assigned')}
      </Button>
    ) : null}
  </Box>
);
