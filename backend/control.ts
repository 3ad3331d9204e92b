import type { Routes } from './router.ts';

/** For developers and journeys: how this backend behaves, and what it has seen. */
export const controlRoutes: Routes = {
  'POST /control/failures': ({ world, body }) => {
    world.failures.unshift(body);
    return { status: 204 };
  },
  'DELETE /control/failures': ({ world }) => {
    world.failures = [];
    return { status: 204 };
  },
  'POST /control/toggles': ({ world, body }) => {
    Object.assign(world.toggles, body);
    return { status: 204 };
  },
  'GET /control/requests': ({ world }) => ({ json: world.requests }),
  'GET /control/logs': ({ world }) => ({ json: world.logs }),
};
