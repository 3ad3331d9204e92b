import moment from 'moment-timezone';
import { DateFormat, getFormattedDate } from '../../../core/formatting/DateFormat';
import { Text } from '../../../design-system/Text';
import type { TaxiTrip } from '../../taxi/taxiTrip';
import { isTripActiveState, TaxiTripStatusEnum } from '../../taxi/taxiTripState';
import { taxiStatusTexts } from './taxiStatusTexts';
import { ticketCardTexts } from './ticketCardTexts';

const taxiTranslations: Record<string, Parameters<typeof taxiStatusTexts>[0]> = {
  UNASSIGNED: 'taxi_ordered',
  ASSIGNED: 'taxi_on_its_way',
  ON_ITS_WAY: 'taxi_on_its_way',
  ARRIVED: 'taxi_arrived',
  PASSENGER_ON_BOARD: 'taxi_passenger_on_board',
  FINISHED: 'taxi_complete',
  CANCELED: 'taxi_canceled',
  CANCELED_BY_USER: 'taxi_canceled',
};

export const getTaxiStatusText = (status = ''): string => taxiStatusTexts(taxiTranslations[status] ?? 'unknown_status');

/** The pick-up time, and once a car has been found, what it is doing. */
export const getLeftSubTextComponent = ({ status, requestedPickupTime }: TaxiTrip) =>
  status === TaxiTripStatusEnum.UNASSIGNED ? (
    <Text variant="xs">{getFormattedDate(moment(requestedPickupTime), DateFormat.DateTime)}</Text>
  ) : (
    <Text variant="xs" fontWeight="bold" color={status === TaxiTripStatusEnum.FINISHED ? 'darkGrey' : 'pine'}>
      {getTaxiStatusText(status)}
    </Text>
  );

export const getRightSubText = ({ status }: TaxiTrip): string =>
  ticketCardTexts(isTripActiveState(status) ? 'follow_on_map' : 'travel_details');
