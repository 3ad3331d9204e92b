import type { Passenger } from '../../../travel/passengers/Passenger';
import type { PersonnelTicketCategory } from '../../../travel/passengers/PassengerCategory';
import { isPersonnelTicketCategory } from '../../../travel/passengers/passengerRules';

export const isPersonnelTicketWithContractChoice = ({ contractsForUser }: PersonnelTicketCategory): boolean =>
  contractsForUser.length > 1;

/** Those who must say on which of their contracts they travel. */
export const getPersonnelTicketHoldersWithContractChoice = (passengers: Passenger[]): Passenger[] =>
  passengers.filter(({ categories }) =>
    categories.filter(isPersonnelTicketCategory).some(isPersonnelTicketWithContractChoice),
  );

/** Keeps the holders in place though each choice moves one to the end of the passengers. */
export const comparePersonnelTicketHoldersIds = (one: string, other: string): number =>
  one === other ? 0 : one < other ? -1 : 1;
