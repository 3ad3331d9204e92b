import type { Routes } from '../router.ts';
import type { World } from '../world.ts';

type VersionStatus = 'NO_UPDATE_AVAILABLE' | 'UPDATE_AVAILABLE' | 'UPDATE_REQUIRED';

const statusOf = new WeakMap<World, VersionStatus>();

/** Sets the answer to every version check. */
export const setVersionStatus = (world: World, status: VersionStatus): void => void statusOf.set(world, status);

export const versionCheckRoutes: Routes = {
  'GET /user/app-util/check-version': ({ world }) => ({
    json: { versionStatus: statusOf.get(world) ?? 'NO_UPDATE_AVAILABLE' },
  }),
};
