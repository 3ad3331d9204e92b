import { beginScenario, type ScenarioName } from '../../backend/scenarios.ts';
import type { World } from '../../backend/world.ts';
import type { Phone } from '../../e2e/phones/phone.ts';
import type { Random } from './createRandom.ts';
import { WRONG_CLOCKS } from './listActions.ts';

/** Additional tickets that Kari may have. */
const HELD: ScenarioName[] = ['flexTicket', 'discounts', 'seasonSeats', 'busSpots', 'idTickets', 'olderTickets'];
const POSITIONS = ['granted', 'rough', 'denied', 'blocked'] as const;

/** Sets up the backend and the phone for a walk. Returns descriptions of everything unusual. */
export function prepareWalk(world: World, phone: Phone, { isWithin, pick }: Random): string[] {
  const held = isWithin(0.7) ? HELD.filter(() => isWithin(0.5)) : [];
  for (const name of held) beginScenario(world, name);
  world.isEveryFeatureOn = isWithin(0.5);
  const position = pick(POSITIONS) ?? 'denied';
  phone.memory.permissions.position = position;
  const clock = isWithin(0.3) ? pick(Object.keys(WRONG_CLOCKS)) : undefined;
  if (clock) phone.setClock(WRONG_CLOCKS[clock]);
  return [
    ...held,
    ...(world.isEveryFeatureOn ? ['every feature'] : []),
    `position ${position}`,
    ...(clock ? [`clock ${clock}`] : []),
  ];
}
