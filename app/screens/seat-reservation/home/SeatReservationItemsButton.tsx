import moment from 'moment-timezone';
import { DateFormat, getFormattedDate } from '../../../core/formatting/DateFormat';
import { dateTexts } from '../../../core/formatting/dateTexts';
import { getDayOrFormattedDate } from '../../../core/formatting/days';
import { HomeScreenStackRoute } from '../../../core/navigation/routes/HomeScreenStackRoute';
import { TabNavigatorRoute } from '../../../core/navigation/routes/TabNavigatorRoute';
import { TicketsStackRoute } from '../../../core/navigation/routes/TicketsStackRoute';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { BaseCard } from '../../../design-system/BaseCard';
import { Box } from '../../../design-system/Box';
import { getCardStyles } from '../../../design-system/base/cardStyles';
import { PressArea } from '../../../design-system/base/PressArea';
import { ArrowRightOutline18Icon } from '../../../design-system/icons';
import { Text } from '../../../design-system/Text';
import type { JourneyReservationLeg } from '../../../travel/seat-reservations/seatReservationData';
import { ticketTexts } from '../../../travel/trips/ticketTexts';
import type { SeasonOrZoneTrip } from '../../../travel/trips/trip';

interface SeatReservationItemsButtonProps {
  trip: SeasonOrZoneTrip;
  /** Today's legs with a reserved seat. */
  legs: JourneyReservationLeg[];
}

/** Today's seats. Pressing them opens the ticket, which shows more details. */
export function SeatReservationItemsButton({ trip, legs }: SeatReservationItemsButtonProps) {
  const navigation = useNavigation();
  const open = () =>
    navigation.navigate(TabNavigatorRoute.HOME_SCREEN_STACK, {
      screen: HomeScreenStackRoute.MY_TICKETS,
      initial: false,
      params: { screen: TicketsStackRoute.SEASON_OR_ZONE_TICKET_DETAILS, params: { trip } },
    });
  return (
    <PressArea accessibilityRole="button" onPress={open} radius="md">
      {(isPressed) => (
        <BaseCard
          {...getCardStyles({ variant: 'floating', isPressed, isDisabled: false }).container}
          paddingVertical={1}
          borderTopWidth={0}
          borderTopLeftRadius="none"
          borderTopRightRadius="none"
        >
          {legs.map((leg, index) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: a seat is its place in the day
            <SeatReservationItem key={index} leg={leg} isLastElement={index === legs.length - 1} />
          ))}
        </BaseCard>
      )}
    </PressArea>
  );
}

function getSeatText({ departureTime, reservation }: JourneyReservationLeg): string {
  const departure = moment(departureTime);
  const time = `${getDayOrFormattedDate(departure)} ${dateTexts('time_prefix')}\u00A0${getFormattedDate(departure, DateFormat.Time)}`;
  return `${time}, ${ticketTexts('car')} ${reservation?.railcarId} | ${ticketTexts('seat')} ${reservation?.seatNumber}`;
}

const SeatReservationItem = ({ leg, isLastElement }: { leg: JourneyReservationLeg; isLastElement: boolean }) => (
  <Box
    flexDirection="row"
    alignItems="center"
    justifyContent="space-between"
    gap={1}
    paddingVertical={2}
    borderColor="silver"
    borderBottomWidth={isLastElement ? 0 : 1}
  >
    <Text variant="sm" flexShrink={1}>
      {getSeatText(leg)}
    </Text>
    <ArrowRightOutline18Icon />
  </Box>
);
