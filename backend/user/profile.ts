import { type Handler, HttpError, ownUserId, type Routes } from '../router.ts';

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

/** What the user service fills in for somebody who has given nothing. */
export const unnamedProfile = (userId: string, email: string): Profile => ({
  userId,
  email,
  firstName: 'Navn ikke oppgitt',
  lastName: '.',
  birthdate: '1900-01-01',
  address: { zipCode: '0000' },
  hasEmployeeTicketRights: false,
});

const readProfile: Handler = (call) => {
  const profile = call.world.profiles.get(ownUserId(call));
  if (!profile) throw new HttpError(404, 'There is no such profile');
  return { json: profile };
};

const updateProfile: Handler = (call) => {
  const userId = ownUserId(call);
  const known = call.world.profiles.get(userId);
  if (!known) throw new HttpError(404, 'There is no such profile');
  const { firstName, lastName, birthdate, phoneNumber, address } = call.body;
  const given = Object.entries({ firstName, lastName, birthdate, phoneNumber }).filter(
    ([, value]) => value !== undefined,
  );
  // The e-mail address changes with the identity provider only.
  const profile = { ...known, ...Object.fromEntries(given), address: { ...known.address, ...address } };
  call.world.profiles.set(userId, profile);
  return { json: profile };
};

export const profileRoutes: Routes = {
  'GET /user/users/:userId': readProfile,
  'POST /user/users/:userId': updateProfile,
};
