import moment from 'moment-timezone';
import { useRerenderEvery } from '../../../core/lifecycle/useRerenderEvery';
import type { TaxiTripDetails } from '../../../travel/taxi/taxiTrip';
import { isTripActiveState, isTripCancledState, TaxiTripStatusEnum } from '../../../travel/taxi/taxiTripState';
import { taxiTexts } from '../taxiTexts';
import { PriceRow } from './PriceRow';
import { taxiSummaryTexts } from './taxiSummaryTexts';
import { toKronerText } from './toKronerText';

type Ride = Pick<TaxiTripDetails, 'status' | 'requestedPickUpTime' | 'finalPriceInOre' | 'offerPriceInOre'>;

/** The price that was paid, or will be. */
export function PaymentComponent({ taxiTrip }: { taxiTrip: Ride }) {
  useRerenderEvery(60_000);
  const { status, requestedPickUpTime, finalPriceInOre, offerPriceInOre } = taxiTrip;
  // After a failed booking no car comes, so there is nothing to pay.
  if (isTripCancledState(status) || status === TaxiTripStatusEnum.BOOKING_SERVICE_FAILED) return <CanceledContent />;
  if (status === TaxiTripStatusEnum.NO_SHOW) return <NoShowContent finalPriceInOre={finalPriceInOre} />;
  if (isTripActiveState(status) || moment().isBefore(moment(requestedPickUpTime))) {
    return <PrebookedContent priceInOre={offerPriceInOre} isBooked />;
  }
  return <DefaultContent finalPriceInOre={finalPriceInOre} />;
}

const DefaultContent = ({ finalPriceInOre }: Pick<Ride, 'finalPriceInOre'>) => (
  <PaidRow finalPriceInOre={finalPriceInOre} note={taxiSummaryTexts('payment_has_been_transfered')} />
);

const CanceledContent = () => (
  <PriceRow
    label={taxiSummaryTexts('cancelled')}
    accessibilityLabel={taxiSummaryTexts('cancelled')}
    note={taxiSummaryTexts('reservation_is_cancelled')}
  />
);

const NoShowContent = ({ finalPriceInOre }: Pick<Ride, 'finalPriceInOre'>) => (
  <PaidRow
    finalPriceInOre={finalPriceInOre}
    note={finalPriceInOre > 0 ? taxiSummaryTexts('no_show_tax_') : undefined}
  />
);

const PaidRow = ({ finalPriceInOre, note }: Pick<Ride, 'finalPriceInOre'> & { note: string | undefined }) => (
  <PriceRow
    label={taxiTexts('you_payed')}
    amount={taxiTexts('price_confirmation_screen')(toKronerText(finalPriceInOre))}
    accessibilityLabel={taxiSummaryTexts('you_payed_accessible')(toKronerText(finalPriceInOre))}
    note={note}
  />
);

interface PrebookedContentProps {
  priceInOre: number;
  isBooked?: boolean;
}

/** The maximum price of an upcoming ride. */
export const PrebookedContent = ({ priceInOre, isBooked }: PrebookedContentProps) => (
  <PriceRow
    label={taxiSummaryTexts('max_price_details_screen')}
    amount={taxiTexts('price_confirmation_screen')(toKronerText(priceInOre))}
    accessibilityLabel={taxiTexts('price_offer_list_accessible')(toKronerText(priceInOre))}
    note={isBooked === undefined ? taxiTexts('amount_is_reserved') : undefined}
  />
);
