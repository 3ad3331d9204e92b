import { type Call, HttpError, ownUserId, type Routes, requireUserId } from '../router.ts';
import type { World } from '../world.ts';

const membersOfWorlds = new WeakMap<World, Set<string>>();

/** The ids of those who have joined Canopy. */
export function getMembers(world: World): Set<string> {
  const members = membersOfWorlds.get(world) ?? new Set();
  membersOfWorlds.set(world, members);
  return members;
}

export function requireMember(call: Call): void {
  if (!getMembers(call.world).has(requireUserId(call))) throw new HttpError(403, 'Only for members of Canopy');
}

const tellMembership = (call: Call) => ({ json: { isMember: getMembers(call.world).has(ownUserId(call)) } });

export const membershipRoutes: Routes = {
  'GET /loyalty-membership-register/users/:userId': tellMembership,

  /** Takes {"isMember": true} to join, and false to leave. */
  'PUT /loyalty-membership-register/users/:userId': (call) => {
    const userId = ownUserId(call);
    const { isMember } = call.body;
    if (typeof isMember !== 'boolean') throw new HttpError(400, 'A member or not?');
    if (isMember) getMembers(call.world).add(userId);
    else getMembers(call.world).delete(userId);
    return tellMembership(call);
  },
};
