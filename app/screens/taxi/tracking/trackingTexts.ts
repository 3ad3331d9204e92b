import { createTextWithBundle } from '../../../core/texts/createTextWithBundle';
import { getStreetAndNumber } from '../../../travel/taxi/TaxiAddress';
import type { TaxiTripStatus } from '../../../travel/taxi/taxiTrip';
import { TaxiTripStatusEnum } from '../../../travel/taxi/taxiTripState';
import { taxiTexts } from '../taxiTexts';
import type { ActiveTaxiTrip } from './activeTaxiTrip';

export const trackingTexts = createTextWithBundle({
  estimated_travelTime: { no: 'Forventet reisetid', sv: 'Beräknad restid', en: 'Estimated travel time' },
  title_bar: { no: 'Bil', sv: 'Bil', en: 'Car' },
  statusUnassigned: { no: 'finner en bil til deg', sv: 'letar efter en bil till dig', en: 'is finding you a car' },
  statusAssigned: { no: 'har funnet en bil til deg', sv: 'har hittat en bil till dig', en: 'has found you a car' },
  // Used alone by screen readers, and shown above the address.
  statusOnItsWay: { no: 'er på vei til deg', sv: 'är på väg till dig', en: 'is on its way to you' },
  statusArrived: { no: 'venter på deg', sv: 'väntar på dig', en: 'is waiting for you' },
  status_on_its_way_no_car_id: {
    no: 'Taxien er på vei til deg',
    sv: 'Taxin är på väg till dig',
    en: 'The taxi is on its way to you',
  },
  status_arrived_no_car_id: {
    no: 'Taxien venter på deg',
    sv: 'Taxin väntar på dig',
    en: 'The taxi is waiting for you',
  },
  status_passenger_on_board: { no: 'Du er på vei til', sv: 'Du är på väg till', en: 'You are on your way to' },
  statusFinished: { no: 'Du er fremme', sv: 'Du är framme', en: 'You have arrived' },
  fetchingStatus: { no: 'Ser etter taxien din', sv: 'Letar efter din taxi', en: 'Looking for your taxi' },
  see_travel_details: { no: 'Se reisedetaljer', sv: 'Se resedetaljer', en: 'See journey details' },
  animated_unassigned_taxi_one: {
    no: 'ser etter en ledig bil',
    sv: 'letar efter en ledig bil',
    en: 'is looking for a free car',
  },
  animated_unassigned_taxi_two: {
    no: 'Det kan ta noen minutter',
    sv: 'Det kan ta några minuter',
    en: 'It may take a few minutes',
  },
  animated_unassigned_taxi_three: {
    no: 'Du kan lukke appen så lenge',
    sv: 'Du kan stänga appen så länge',
    en: 'You can close the app meanwhile',
  },
  animated_unassigned_taxi_four: {
    no: 'Vær klar ved hentestedet',
    sv: 'Var redo vid hämtningsplatsen',
    en: 'Be ready at the pickup place',
  },
  animated_unassigned_taxi_five: { no: 'Snart på vei', sv: 'Snart på väg', en: 'Soon on the way' },
});

const { UNASSIGNED, ASSIGNED, ON_ITS_WAY, ARRIVED, PASSENGER_ON_BOARD } = TaxiTripStatusEnum;
const { FINISHED, NO_SHOW, CANCELED, BOOKING_SERVICE_FAILED } = TaxiTripStatusEnum;

/** Describes the ride's status for screen readers. */
export function getStateText({ offer, route }: ActiveTaxiTrip, trip: TaxiTripStatus | undefined): string {
  const carId = trip?.trackingStatus?.carId;
  const company = offer.companyDetails.name;
  switch (trip?.status) {
    case UNASSIGNED:
      return `${company} ${trackingTexts('statusUnassigned')}`;
    case ASSIGNED:
      return `${company} ${trackingTexts('statusAssigned')}`;
    case ON_ITS_WAY:
      return carId ? `${carId} ${trackingTexts('statusOnItsWay')}` : trackingTexts('status_on_its_way_no_car_id');
    case ARRIVED:
      return carId ? `${carId} ${trackingTexts('statusArrived')}` : trackingTexts('status_arrived_no_car_id');
    case PASSENGER_ON_BOARD:
      return `${trackingTexts('status_passenger_on_board')} ${getStreetAndNumber(route.to)}`;
    case NO_SHOW:
      return taxiTexts('no_show_header_text');
    case CANCELED:
    case BOOKING_SERVICE_FAILED:
      return trip.status;
    case FINISHED:
      return trackingTexts('statusFinished');
    default:
      return trackingTexts('fetchingStatus');
  }
}

/** The heading once a car is assigned. */
export function getHeaderText({ offer, route }: ActiveTaxiTrip, { status, trackingStatus }: TaxiTripStatus): string {
  const carId = trackingStatus?.carId;
  const [pickup, dropOff] = [getStreetAndNumber(route.from), getStreetAndNumber(route.to)];
  if (status === ON_ITS_WAY) {
    const car = carId
      ? `${trackingTexts('title_bar')} ${carId} ${trackingTexts('statusOnItsWay')}`
      : trackingTexts('status_on_its_way_no_car_id');
    return `${car}\n ${pickup}`;
  }
  if (status === ARRIVED) {
    return `${carId ? `${carId} ${trackingTexts('statusArrived')}` : trackingTexts('status_arrived_no_car_id')}\n${pickup}`;
  }
  if (status === PASSENGER_ON_BOARD) return `${trackingTexts('status_passenger_on_board')}\n${dropOff}`;
  return `${offer.companyDetails.name} ${trackingTexts('statusAssigned')}`;
}
