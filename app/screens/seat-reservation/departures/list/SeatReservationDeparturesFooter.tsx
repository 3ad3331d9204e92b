import moment, { type Moment } from 'moment-timezone';
import { PlatformAwareTouchableOpacity } from '../../../../components/buttons/PlatformAwareTouchableOpacity';
import { colors } from '../../../../components/colors';
import { Box } from '../../../../design-system/Box';
import { Button } from '../../../../design-system/Button';
import { DropdownDownFill24Icon } from '../../../../design-system/icons';
import { ColorSpinner } from '../../../../design-system/Spinners';
import { Text } from '../../../../design-system/Text';
import { departureItemTexts as text } from '../departureItemTexts';
import { getDayFormat } from '../getDayFormat';

export interface SeatReservationDeparturesFooterProps {
  isFetchingLater: boolean;
  hasLaterItineraries: boolean;
  isLastDayOfReservations: boolean;
  footerTapped: () => void;
  changeDate: (date: Moment) => void;
  activeDate: Moment;
  ticketValidTo: string;
}

const LoadingMoreDepartures = () => (
  <Box alignItems="center" gap={1} accessibilityLiveRegion="polite">
    <Text variant="sm" color="dimGrey">
      {text('loads_more_departures')}
    </Text>
    <ColorSpinner height={30} />
  </Box>
);

/** The end of the list: loads later departures, offers to retry after an error, or leads to the next day. */
export const SeatReservationDeparturesFooter = (props: SeatReservationDeparturesFooterProps) => (
  <Box style={{ marginTop: 12 }}>{props.isFetchingLater ? <LoadingMoreDepartures /> : <Next {...props} />}</Box>
);

function Next({
  hasLaterItineraries,
  isLastDayOfReservations,
  footerTapped,
  changeDate,
  activeDate,
  ticketValidTo,
}: SeatReservationDeparturesFooterProps) {
  if (hasLaterItineraries) {
    return (
      <PlatformAwareTouchableOpacity
        onPress={footerTapped}
        style={{ flexDirection: 'row', alignItems: 'center', justifyContent: 'center', minHeight: 48 }}
      >
        <DropdownDownFill24Icon color="dimGrey" />
        <Text variant="md" flexShrink={1} color="dimGrey">
          {text('later_departures')}
        </Text>
      </PlatformAwareTouchableOpacity>
    );
  }
  return (
    <Box
      backgroundColor="white"
      borderRadius="md"
      padding={3}
      gap={2}
      alignItems="center"
      style={{ marginHorizontal: 18, borderWidth: 1, borderColor: colors.blueGrey20 }}
    >
      <Text variant="md" textAlign="center">
        {text('no_more_departures_this_day')}
      </Text>
      {isLastDayOfReservations ? (
        <Text variant="sm" textAlign="center">
          {`${text('ticket_valid_until_footer_text')} ${moment(ticketValidTo).format(`ddd ${getDayFormat()} HH:mm`)}`}
        </Text>
      ) : (
        <Button variant="secondary" size="lg" onPress={() => changeDate(activeDate.clone().add(1, 'day'))}>
          {text('show_departures_next_day')}
        </Button>
      )}
    </Box>
  );
}
