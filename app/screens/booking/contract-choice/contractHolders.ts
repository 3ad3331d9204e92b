import type { Passenger } from '../../../travel/passengers/Passenger';
import type { PersonnelTicketCategory } from '../../../travel/passengers/PassengerCategory';
import { isPersonnelTicketCategory } from '../../../travel/passengers/passengerRules';

export const isPersonnelTicketWithContractChoice = ({ contractsForUser }: PersonnelTicketCategory): boolean =>
  contractsForUser.length > 1;

/** Passengers who have several contracts and must choose one. */
export const getPersonnelTicketHoldersWithContractChoice = (passengers: Passenger[]): Passenger[] =>
  passengers.filter(({ categories }) =>
    categories.filter(isPersonnelTicketCategory).some(isPersonnelTicketWithContractChoice),
  );

/** Sorts by ID to keep the holders in place: each choice moves a passenger to the end of the list. */
export const comparePersonnelTicketHoldersIds = (one: string, other: string): number =>
  one === other ? 0 : one < other ? -1 : 1;
