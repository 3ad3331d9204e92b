import moment from 'moment-timezone';
import { DashedLine } from '../../../../components/layout/DashedLine';
import { useKeepFresh } from '../../../../core/lifecycle/useKeepFresh';
import { useNavigation } from '../../../../core/navigation/useNavigation';
import { TaxiOutline24Icon } from '../../../../design-system/icons';
import { getFromAndToText } from '../../../../travel/places/getFromAndToText';
import { navigateToTaxi } from '../../../../travel/taxi/navigateToTaxi';
import type { TaxiTrip } from '../../../../travel/taxi/taxiTrip';
import { isTaxiTripExpiredState, TaxiTripStatusEnum } from '../../../../travel/taxi/taxiTripState';
import { useTaxiEntranceLastUsed } from '../../../../travel/taxi/useTaxiEntranceLastUsed';
import { TicketCard } from '../../../../travel/trips/card-parts/TicketCard';
import { getLeftSubTextComponent, getRightSubText } from '../../../../travel/trips/card-parts/taxiLines';
import { activeTaxiTrips } from '../../../../travel/trips/trips-state/activeTaxiTrips';
import type { ListCardProps } from './ListCardProps';

interface TaxiTripTicketProps extends Pick<ListCardProps, 'style'> {
  trip: TaxiTrip;
  onOpened?: () => void;
}

const PERIOD = 15_000;
/** A car may set out this many minutes before the ordered time. */
const SOON = 30;

const isUnderWay = (trip: TaxiTrip) =>
  !isTaxiTripExpiredState(trip) &&
  (trip.status !== TaxiTripStatusEnum.UNASSIGNED || moment(trip.requestedPickupTime).diff(moment(), 'minutes') < SOON);

/** A taxi ride, the same in every list. Refreshes by itself, because a taxi doesn't wait long once it has arrived. */
export function TaxiTripTicket({ trip, style, onOpened }: TaxiTripTicketProps) {
  const navigation = useNavigation();
  const { setTaxiEntrance } = useTaxiEntranceLastUsed();
  useKeepFresh(() => isUnderWay(trip) && activeTaxiTrips.load(false), PERIOD);
  const open = () => {
    setTaxiEntrance('TICKET');
    navigateToTaxi(navigation, false, true, trip.tripId);
    onOpened?.();
  };
  return (
    <TicketCard
      icon={<TaxiOutline24Icon />}
      title={getFromAndToText(trip)}
      middle={<DashedLine dashColor={isTaxiTripExpiredState(trip) ? 'steel' : 'blueGreen'} />}
      line={getLeftSubTextComponent(trip)}
      linkText={getRightSubText(trip)}
      onPress={open}
      style={style}
    />
  );
}
