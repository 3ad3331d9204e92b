import { theme } from '../../design-system/theme';
import { isTaxiTripExpiredState } from '../taxi/taxiTripState';
import { isContractExpired } from './id-tickets/contractValidity';
import { isContractType, isTaxiTripType, isTicketType, isTripType } from './itemKinds';
import { belongsToOtherDevice, isExpired } from './olderTicketRules';
import type { TicketListItem } from './ticketListItem';
import { tripTicketsOnCurrentDevice } from './ticketsOnThisPhone';
import { isTripExpired } from './tripTimes';

function isUsable(item: TicketListItem): boolean {
  if (isTicketType(item)) return !isExpired(item) && !belongsToOtherDevice(item);
  if (isTaxiTripType(item)) return !isTaxiTripExpiredState(item);
  if (isContractType(item)) return !isContractExpired(item);
  return !isTripType(item) || (!isTripExpired(item) && tripTicketsOnCurrentDevice(item));
}

/** Grey for a ticket that has ended or is on another phone. */
export const getTicketBackgroundColor = (item: TicketListItem, grey: string = theme.colors.platinum): string =>
  isUsable(item) ? theme.colors.white : grey;
