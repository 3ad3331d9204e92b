import { HttpError } from './router.ts';
import type { World } from './world.ts';

/** Named beginnings of a backend's world. */
const scenarios = {
  usual: () => {},
  /** Whatever a toggle can switch on is on. */
  allFeatures: (world: World) => {
    world.isEveryFeatureOn = true;
  },
  /** Access tokens end within the time in which the app renews them. */
  shortTokens: (world: World) => {
    world.tokenLifetime = 30;
  },
};

export type ScenarioName = keyof typeof scenarios;

export function beginScenario(world: World, name: ScenarioName): void {
  if (!Object.hasOwn(scenarios, name)) {
    throw new HttpError(400, `There is no scenario ${name}, only ${Object.keys(scenarios).join(', ')}`);
  }
  scenarios[name](world);
}
