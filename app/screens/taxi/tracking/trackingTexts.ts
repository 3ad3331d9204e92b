import { getStreetAndNumber } from '../../../travel/taxi/TaxiAddress';
import type { TaxiTripStatus } from '../../../travel/taxi/taxiTrip';
import { TaxiTripStatusEnum } from '../../../travel/taxi/taxiTripState';
import { taxiTexts } from '../taxiTexts';
import type { ActiveTaxiTrip } from './activeTaxiTrip';

const { UNASSIGNED, ASSIGNED, ON_ITS_WAY, ARRIVED, PASSENGER_ON_BOARD } = TaxiTripStatusEnum;
const { FINISHED, NO_SHOW, CANCELED, BOOKING_SERVICE_FAILED } = TaxiTripStatusEnum;

/** What a screen reader says of the ride's state. */
export function getStateText({ offer, route }: ActiveTaxiTrip, trip: TaxiTripStatus | undefined): string {
  const carId = trip?.trackingStatus?.carId;
  const company = offer.companyDetails.name;
  switch (trip?.status) {
    case UNASSIGNED:
      return `${company} ${taxiTexts('statusUnassigned')}`;
    case ASSIGNED:
      return `${company} ${taxiTexts('statusAssigned')}`;
    case ON_ITS_WAY:
      return carId ? `${carId} ${taxiTexts('statusOnItsWay')}` : taxiTexts('status_on_its_way_no_car_id');
    case ARRIVED:
      return carId ? `${carId} ${taxiTexts('statusArrived')}` : taxiTexts('status_arrived_no_car_id');
    case PASSENGER_ON_BOARD:
      return `${taxiTexts('status_passenger_on_board')} ${getStreetAndNumber(route.to)}`;
    case NO_SHOW:
      return taxiTexts('no_show_header_text');
    case CANCELED:
    case BOOKING_SERVICE_FAILED:
      return trip.status;
    case FINISHED:
      return taxiTexts('statusFinished');
    default:
      return taxiTexts('fetchingStatus');
  }
}

/** The header while there is a car. */
export function getHeaderText({ offer, route }: ActiveTaxiTrip, { status, trackingStatus }: TaxiTripStatus): string {
  const carId = trackingStatus?.carId;
  const [pickup, dropOff] = [getStreetAndNumber(route.from), getStreetAndNumber(route.to)];
  if (status === ON_ITS_WAY) {
    const car = carId
      ? `${taxiTexts('title_bar')} ${carId} ${taxiTexts('statusOnItsWay')}`
      : taxiTexts('status_on_its_way_no_car_id');
    return `${car}\n ${pickup}`;
  }
  if (status === ARRIVED) {
    return `${carId ? `${carId} ${taxiTexts('statusArrived')}` : taxiTexts('status_arrived_no_car_id')}\n${pickup}`;
  }
  if (status === PASSENGER_ON_BOARD) return `${taxiTexts('status_passenger_on_board')}\n${dropOff}`;
  return `${offer.companyDetails.name} ${taxiTexts('statusAssigned')}`;
}
