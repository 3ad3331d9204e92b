import { type Handler, HttpError, ownUserId, type Routes } from '../router.ts';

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
  // The e-mail address can only be changed through the identity provider.
  const profile = { ...known, ...Object.fromEntries(given), address: { ...known.address, ...address } };
  call.world.profiles.set(userId, profile);
  return { json: profile };
};

export const profileRoutes: Routes = {
  'GET /user/users/:userId': readProfile,
  'POST /user/users/:userId': updateProfile,
};
