import type { NewAccount } from './accounts.ts';

/**
 * The accounts that exist at the start of every backend. The sign-in page lists them. What they have bought is in
 * `scenarios.ts`.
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
