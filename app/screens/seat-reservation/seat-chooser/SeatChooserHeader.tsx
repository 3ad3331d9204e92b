import moment from 'moment-timezone';
import { CancelButtonCircular } from '../../../components/buttons/CancelButtonCircular';
import { DateFormat, getFormattedDate } from '../../../core/formatting/DateFormat';
import { Box } from '../../../design-system/Box';
import { Button } from '../../../design-system/Button';
import { LARGEST_IN_BAR } from '../../../design-system/base/useTextGrowth';
import { Heading } from '../../../design-system/Heading';
import { Text } from '../../../design-system/Text';
import { getFromAndToText } from '../../../travel/places/getFromAndToText';
import type { LegWithSeatReservation } from '../../../travel/seat-reservations/itineraryWithReservations';
import { seatReservationTexts as text } from '../seatReservationTexts';
import { seatChooserTexts } from './seatChooserTexts';

function ModalHeaderContentSeatChooser({ leg, onClose }: { leg: LegWithSeatReservation; onClose: () => void }) {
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
      <Text variant="sm" fontWeight="bold" maxFontSizeMultiplier={LARGEST_IN_BAR}>
        {`${getFromAndToText({ from: leg.from, to: leg.to })} ${getFormattedDate(moment(leg.departureScheduled), DateFormat.Time)}`}
      </Text>
    </>
  );
}

interface SeatChooserHeaderProps {
  leg: LegWithSeatReservation;
  goBack: () => void;
  /** If true, offers an automatic choice, since the map is of no use to screen readers. */
  screenReaderEnabled?: boolean;
  onReserveSeatAutomatically: () => void;
}

export const SeatChooserHeader = ({
  leg,
  goBack,
  screenReaderEnabled = false,
  onReserveSeatAutomatically,
}: SeatChooserHeaderProps) => (
  <Box backgroundColor="white" zIndex="docked" paddingHorizontal={3} paddingVertical={2}>
    <ModalHeaderContentSeatChooser leg={leg} onClose={goBack} />
    {screenReaderEnabled ? (
      <Button variant="secondary" size="lg" marginTop={2} onPress={onReserveSeatAutomatically}>
        {seatChooserTexts('get_a_seat_automatically_assigned')}
      </Button>
    ) : null}
  </Box>
);
