export interface Profile {
  userId: string;
  firstName: string;
  lastName: string;
  email: string;
  birthdate: string;
  address: { zipCode: string; [field: string]: unknown };
  phoneNumber?: { countryCode?: string; nationalNumber?: string };
  hasEmployeeTicketRights: boolean;
}

/** The profile of a user who hasn't entered any data. */
export const unnamedProfile = (userId: string, email: string): Profile => ({
  userId,
  email,
  firstName: 'Navn ikke oppgitt',
  lastName: '.',
  birthdate: '1900-01-01',
  address: { zipCode: '0000' },
  hasEmployeeTicketRights: false,
});
