import type { StyleProp, ViewStyle } from 'react-native';
import { colors } from '../../../components/colors';
import { createAnalyticsEvents } from '../../../core/analytics/createAnalyticsEvents';
import { MainAppRoute } from '../../../core/navigation/routes/MainAppRoute';
import { TicketsStackRoute } from '../../../core/navigation/routes/TicketsStackRoute';
import { TripStackRoute } from '../../../core/navigation/routes/TripStackRoute';
import { useNavigation } from '../../../core/navigation/useNavigation';
import {
  LadderfareFill30Icon,
  TicketOutline24Icon,
  TicketPeriodOutline24Icon,
  TicketZoneOutline24Icon,
} from '../../../design-system/icons';
import { useTheme } from '../../../design-system/OrbelProvider';
import { getValidityText, ValidityTextComponent } from '../../tickets/card-parts/cardLines';
import { ProgressBar } from '../../tickets/card-parts/ProgressBar';
import { ticketCardTexts } from '../../tickets/card-parts/ticketCardTexts';
import { isTripSeasonTicket, isTripSingleTicket, isTripSingleZoneTicket } from '../../tickets/model/itemKinds';
import { tripTicketsOnCurrentDevice } from '../../tickets/model/ticketsOnThisPhone';
import type { Trip } from '../../tickets/model/trip';
import { getFromAndToForTrip, getInfoText } from '../../tickets/model/tripTexts';
import { isTripActive, isTripExpired } from '../../tickets/model/tripTimes';
import { TicketCard } from './TicketCard';

interface TicketProps {
  ticket: Trip;
  style: StyleProp<ViewStyle>;
}

const events = createAnalyticsEvents('HOME_SCREEN_TICKET_PRESSED');

/** The card of one bought trip; grey when it can't be used here and now. */
export function Ticket({ ticket, style }: TicketProps) {
  const theme = useTheme();
  const isUsable = !isTripExpired(ticket) && tripTicketsOnCurrentDevice(ticket);
  const cardStyle = [style, { backgroundColor: isUsable ? theme.colors.white : theme.colors.platinum }];
  if (isTripSeasonTicket(ticket)) return <SeasonTicket ticket={ticket} style={cardStyle} />;
  if (isTripSingleZoneTicket(ticket)) return <ZoneTicket ticket={ticket} style={cardStyle} />;
  return isTripSingleTicket(ticket) ? <SingleTicket ticket={ticket} style={cardStyle} /> : null;
}

function SingleTicket({ ticket: trip, style }: TicketProps) {
  const navigation = useNavigation();
  const isExpired = isTripExpired(trip);
  const open = () => {
    navigation.navigate(MainAppRoute.TRIP_STACK, { screen: TripStackRoute.TRIP_DETAILS, params: { trip } });
    events.HOME_SCREEN_TICKET_PRESSED({ type: 'SingleTicket' });
  };
  return (
    <TicketCard
      icon={
        trip.isStepfare ? (
          <LadderfareFill30Icon width={24} height={24} color={isExpired ? 'dimGrey' : 'ocean'} />
        ) : (
          <TicketOutline24Icon color={isExpired ? 'darkGrey' : 'primaryGreen'} />
        )
      }
      title={getFromAndToForTrip(trip)}
      line={<ValidityTextComponent trip={trip} />}
      linkText={ticketCardTexts('travel_details')}
      onPress={open}
      style={style}
    />
  );
}

function useOpenSeasonOrZoneTicket(trip: Trip, type: string): () => void {
  const navigation = useNavigation();
  return () => {
    const screen = TicketsStackRoute.SEASON_OR_ZONE_TICKET_DETAILS;
    navigation.navigate(MainAppRoute.TICKETS_STACK, { screen, params: { trip } });
    events.HOME_SCREEN_TICKET_PRESSED({ type });
  };
}

const SeasonTicket = ({ ticket: trip, style }: TicketProps) => (
  <TicketCard
    icon={<TicketPeriodOutline24Icon color={isTripExpired(trip) ? 'darkGrey' : 'darkTeal'} />}
    title={trip.seasonAndZoneTicketInformation?.ticketDescription ?? ''}
    middle={
      <ProgressBar
        trip={trip}
        isTripCancelled={false}
        isActive={isTripActive(trip)}
        backgroundColor={tripTicketsOnCurrentDevice(trip) ? colors.lightGreen20 : colors.lightGreen}
      />
    }
    line={getValidityText(trip)}
    linkText={ticketCardTexts('ticket_details')}
    onPress={useOpenSeasonOrZoneTicket(trip, 'SeasonTicket')}
    style={style}
  />
);

const ZoneTicket = ({ ticket: trip, style }: TicketProps) => (
  <TicketCard
    icon={<TicketZoneOutline24Icon color={isTripExpired(trip) ? 'darkGrey' : 'darkBlue'} />}
    title={getInfoText(trip)}
    middle={
      <ProgressBar
        trip={trip}
        isTripCancelled={false}
        isActive={isTripActive(trip)}
        backgroundColor={tripTicketsOnCurrentDevice(trip) ? colors.lightBlue40 : colors.lightBlue}
        color={colors.darkBlueContrast}
      />
    }
    line={getValidityText(trip)}
    linkText={ticketCardTexts('ticket_details')}
    onPress={useOpenSeasonOrZoneTicket(trip, 'ZoneTicket')}
    style={style}
  />
);
