import { HttpError, ownUserId, type Routes } from '../router.ts';
import type { World } from '../world.ts';

const withoutReceipts = new WeakMap<World, Set<string>>();

/** The users who don't want receipts by e-mail; everybody else gets them. */
function getUsersWithoutReceipts(world: World): Set<string> {
  const users = withoutReceipts.get(world) ?? new Set<string>();
  withoutReceipts.set(world, users);
  return users;
}

export const preferenceRoutes: Routes = {
  'GET /user/users/:userId/user-preferences': (call) => {
    const userId = ownUserId(call);
    return { json: { shouldSendReceipt: !getUsersWithoutReceipts(call.world).has(userId) } };
  },

  'POST /user/users/:userId/update-user-preferences': (call) => {
    const userId = ownUserId(call);
    const { shouldSendReceipt } = call.body;
    if (typeof shouldSendReceipt !== 'boolean') throw new HttpError(400, 'shouldSendReceipt is true or false');
    const users = getUsersWithoutReceipts(call.world);
    if (shouldSendReceipt) users.delete(userId);
    else users.add(userId);
    return { json: { shouldSendReceipt } };
  },
};
