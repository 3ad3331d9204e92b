import type { Routes } from '../router.ts';

interface Toggle {
  key: string;
  defaultValue: boolean | number | string;
}

export const installationRoutes: Routes = {
  'POST /user/installations/activity': () => ({ json: {} }),

  'GET /user/app-region': () => ({ json: { country: 'NO' } }),

  /** The default value of each toggle, unless this backend has another one. */
  'POST /user/feature-toggles/lookup': ({ world, body }) => {
    const asked: Toggle[] = body.toggles ?? [];
    const toggles = asked.map(({ key, defaultValue }) => {
      const usual = typeof defaultValue === 'boolean' ? defaultValue || world.isEveryFeatureOn : defaultValue;
      return [key, world.toggles[key] ?? usual];
    });
    return { json: { toggles: Object.fromEntries(toggles) } };
  },

  'POST /log': ({ world, body }) => {
    world.logs.push(body);
    return { status: 204 };
  },
};
