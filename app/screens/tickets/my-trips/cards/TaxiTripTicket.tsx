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
/** Minutes before the time that was ordered in which a car may set out. */
const SOON = 30;

const isUnderWay = (trip: TaxiTrip) =>
  !isTaxiTripExpiredState(trip) &&
  (trip.status !== TaxiTripStatusEnum.UNASSIGNED || moment(trip.requestedPickupTime).diff(moment(), 'minutes') < SOON);

/** A ride with a taxi looks the same in every list. It tells by itself when the car is there, which doesn't wait for long. */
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
