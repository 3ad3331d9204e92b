import { DashedLine } from '../../../../components/layout/DashedLine';
import { useNavigation } from '../../../../core/navigation/useNavigation';
import { TaxiOutline24Icon } from '../../../../design-system/icons';
import { getFromAndToText } from '../../../../travel/places/getFromAndToText';
import { navigateToTaxi } from '../../../../travel/taxi/navigateToTaxi';
import type { TaxiTrip } from '../../../../travel/taxi/taxiTrip';
import { isTaxiTripExpiredState } from '../../../../travel/taxi/taxiTripState';
import { useTaxiEntranceLastUsed } from '../../../../travel/taxi/useTaxiEntranceLastUsed';
import { TicketCard } from '../../../../travel/trips/card-parts/TicketCard';
import { getLeftSubTextComponent, getRightSubText } from '../../../../travel/trips/card-parts/taxiLines';
import type { CardProps } from './CardProps';

interface TaxiTripTicketProps extends Pick<CardProps, 'style'> {
  trip: TaxiTrip;
  onOpened?: () => void;
}

/** A ride with a taxi looks the same in every list. */
export function TaxiTripTicket({ trip, style, onOpened }: TaxiTripTicketProps) {
  const navigation = useNavigation();
  const { setTaxiEntrance } = useTaxiEntranceLastUsed();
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
