import type { ReactElement } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { colors } from '../../../components/colors';
import { createAnalyticsEvents } from '../../../core/analytics/createAnalyticsEvents';
import { MainAppRoute } from '../../../core/navigation/routes/MainAppRoute';
import { TicketsStackRoute } from '../../../core/navigation/routes/TicketsStackRoute';
import { TripStackRoute } from '../../../core/navigation/routes/TripStackRoute';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { ExpandableBox } from '../../../design-system/ExpandableBox';
import { TicketPeriodOutline24Icon, TicketZoneOutline24Icon } from '../../../design-system/icons';
import { getValidityText, ValidityTextComponent } from '../../../travel/trips/card-parts/cardLines';
import { ProgressBar } from '../../../travel/trips/card-parts/ProgressBar';
import { RenewTicketAction } from '../../../travel/trips/card-parts/renewTicketButtons';
import { TicketCard } from '../../../travel/trips/card-parts/TicketCard';
import { TicketCardActions } from '../../../travel/trips/card-parts/TicketCardActions';
import { ticketCardTexts } from '../../../travel/trips/card-parts/ticketCardTexts';
import { useTripIcon } from '../../../travel/trips/card-parts/tripIcon';
import { isTripSeasonTicket, isTripSingleTicket } from '../../../travel/trips/itemKinds';
import { tripTicketsOnCurrentDevice } from '../../../travel/trips/ticketsOnThisPhone';
import type { Trip } from '../../../travel/trips/trip';
import { getFromAndToForTrip, getInfoText } from '../../../travel/trips/tripTexts';
import { isTripExpired } from '../../../travel/trips/tripTimes';
import { useIsTripActive } from '../../../travel/trips/useIsTripActive';

interface HomeTicketCardProps {
  ticket: Trip;
  style: StyleProp<ViewStyle>;
  /** Whether the card is the current page. Only that card shows actions. */
  isVisible: boolean;
  onTransferTicket: (trip: Trip) => void;
}

const events = createAnalyticsEvents('HOME_SCREEN_TICKET_PRESSED');

export function HomeTicketCard(props: HomeTicketCardProps) {
  const { ticket } = props;
  if (isTripSingleTicket(ticket)) return <SingleTicket {...props} />;
  return isTripSeasonTicket(ticket) ? <SeasonTicket {...props} /> : <ZoneTicket {...props} />;
}

type ActionsProps = Pick<HomeTicketCardProps, 'isVisible' | 'onTransferTicket'> & { trip: Trip };

const Actions = ({ isVisible, ...props }: ActionsProps) => (
  <ExpandableBox isExpanded={isVisible}>
    <TicketCardActions {...props} />
    <RenewTicketAction trip={props.trip} />
  </ExpandableBox>
);

function SingleTicket({ ticket: trip, style, ...actions }: HomeTicketCardProps) {
  const navigation = useNavigation();
  const open = () => {
    navigation.navigate(MainAppRoute.TRIP_STACK, { screen: TripStackRoute.TRIP_DETAILS, params: { trip } });
    events.HOME_SCREEN_TICKET_PRESSED({ type: 'SingleTicket' });
  };
  return (
    <TicketCard
      icon={useTripIcon(trip.isStepfare ?? false, isTripExpired(trip))}
      title={getFromAndToForTrip(trip)}
      line={<ValidityTextComponent trip={trip} hasNearDays />}
      linkText={ticketCardTexts('travel_details')}
      onPress={open}
      style={style}
    >
      <Actions trip={trip} {...actions} />
    </TicketCard>
  );
}

const SeasonTicket = (props: HomeTicketCardProps) => (
  <SeasonOrZoneTicket
    {...props}
    type="SeasonTicket"
    icon={<TicketPeriodOutline24Icon color={isTripExpired(props.ticket) ? 'darkGrey' : 'darkTeal'} />}
    title={props.ticket.seasonAndZoneTicketInformation?.ticketDescription ?? ''}
    trackColor={tripTicketsOnCurrentDevice(props.ticket) ? colors.lightGreen20 : colors.lightGreen}
  />
);

const ZoneTicket = (props: HomeTicketCardProps) => (
  <SeasonOrZoneTicket
    {...props}
    type="ZoneTicket"
    icon={<TicketZoneOutline24Icon color={isTripExpired(props.ticket) ? 'darkGrey' : 'darkBlue'} />}
    title={getInfoText(props.ticket)}
    color={colors.darkBlueContrast}
    trackColor={tripTicketsOnCurrentDevice(props.ticket) ? colors.lightBlue40 : colors.lightBlue}
  />
);

interface SeasonOrZoneTicketProps extends HomeTicketCardProps {
  /** Type of ticket, for analytics. */
  type: string;
  icon: ReactElement;
  title: string;
  /** Colour of the progress bar. */
  color?: string;
  trackColor: string;
}

function SeasonOrZoneTicket(props: SeasonOrZoneTicketProps) {
  const { ticket: trip, style, type, icon, title, color, trackColor, ...actions } = props;
  const navigation = useNavigation();
  const isActive = useIsTripActive(trip);
  const open = () => {
    const screen = TicketsStackRoute.SEASON_OR_ZONE_TICKET_DETAILS;
    navigation.navigate(MainAppRoute.TICKETS_STACK, { screen, params: { trip } });
    events.HOME_SCREEN_TICKET_PRESSED({ type });
  };
  return (
    <TicketCard
      icon={icon}
      title={title}
      middle={
        <ProgressBar
          trip={trip}
          isTripCancelled={false}
          isActive={isActive}
          backgroundColor={trackColor}
          color={color}
        />
      }
      line={getValidityText(trip)}
      linkText={ticketCardTexts('ticket_details')}
      onPress={open}
      style={style}
    >
      <Actions trip={trip} {...actions} />
    </TicketCard>
  );
}
