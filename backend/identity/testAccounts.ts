import type { NewAccount } from './accounts.ts';

/**
 * The accounts that every backend begins with. The provider's pages tell them to whoever tries the app. What they have bought
 * stands in `scenarios.ts`.
 */
export const testAccounts = [
  {
    email: 'kari@example.com',
    password: 'kari1234',
    profile: {
      firstName: 'Kari',
      lastName: 'Nordmann',
      phoneNumber: { countryCode: '47', nationalNumber: '90000001' },
    },
  },
  {
    email: 'sven@example.com',
    password: 'sven1234',
    profile: {
      firstName: 'Sven',
      lastName: 'Svensson',
      phoneNumber: { countryCode: '46', nationalNumber: '700000002' },
    },
  },
  // Works for Tavo, and travels on one of two contracts.
  {
    email: 'anne@example.com',
    password: 'anne1234',
    profile: {
      firstName: 'Anne',
      lastName: 'Hansen',
      phoneNumber: { countryCode: '47', nationalNumber: '90000003' },
      hasEmployeeTicketRights: true,
    },
  },
] satisfies NewAccount[];
