// Presses at random in the app as phones run it, half of the time in Sweden, and tells what went wrong after which steps.
// Needs the build of "npm run phones".
//
//   node tools/pressAtRandom.ts android 30      for half an hour, on new walks
//   node tools/pressAtRandom.ts ios 1 4711      for a minute, beginning with the walk of that seed
import { setTimeout } from 'node:timers/promises';
import { parseArgs } from 'node:util';
import { startBackend } from '../backend/startBackend.ts';
import { canPress, getName, Phone } from '../e2e/phones/phone.ts';
import { signIn } from '../e2e/phones/purchase.ts';
import { isField, listShown, type View } from '../e2e/phones/screen.ts';
import type { System } from '../e2e/phones/specs.ts';

const [system = 'android', minutes = '10', firstSeed = String(Date.now() % 1e6)] = parseArgs({
  allowPositionals: true,
}).positionals;

const STEPS_OF_WALK = 80;
const STEPS_TO_TELL = 12;
const TYPED = ['Oslo S', 'Bergen stasjon', 'Stockholm C', 'kari@example.com', '91234567', '0', 'Å', 'x'.repeat(300)];
/** The page on which a card payment is approved. */
const BANK = '/payment/card/';
const NOT_FOR_TRAVELLERS = /^(Utviklerverktøy|Utvecklarverktyg|Developer tools)$/;
/** What the app says of a request that had no network. */
const LOST = /"status":null.*"error":"TypeError"/;
/** What no traveller should ever read. */
const NONSENSE = /\b(undefined|NaN|null|Infinity|Invalid date)\b|\[object/;

/** Numbers from 0 to 1, the same ones for the same seed. */
function createRandom(seed: number) {
  let state = seed;
  return () => {
    state = (state + 0x6d2b79f5) | 0;
    let mixed = Math.imul(state ^ (state >>> 15), 1 | state);
    mixed ^= mixed + Math.imul(mixed ^ (mixed >>> 7), 61 | mixed);
    return ((mixed ^ (mixed >>> 14)) >>> 0) / 2 ** 32;
  };
}

/** What a finger reaches: an open layer lies over all that came before it. */
const listInReach = ({ layer, views }: Phone): View[] => (layer ? listShown(layer) : views);

/** Waits until nothing new comes on the screen, so that the same seed finds the same buttons. */
async function settle(phone: Phone): Promise<void> {
  const describe = () => listInReach(phone).map(getName).join();
  let last = '';
  for (let looks = 0; looks < 30 && (!last || last !== describe()); looks += 1) {
    last = describe();
    await setTimeout(150);
  }
}

async function walk(seed: number): Promise<string[]> {
  const random = createRandom(seed);
  const pick = <One>(all: readonly One[]) => all[Math.floor(random() * all.length)];
  const backend = await startBackend({ now: new Date('2026-12-22T10:00:00Z'), scenario: 'sampleTickets' });
  backend.world.isEveryFeatureOn = random() < 0.5;
  const region = seed % 2 ? 'sweden' : 'norway';
  const phone = new Phone(system as System, backend);
  phone.memory.texts.set('APP_REGION', JSON.stringify(region));
  phone.restart();
  const steps: string[] = [];

  const pressOrType = async () => {
    const views = listInReach(phone);
    const isAtBank = views.some(({ props }) => (props.newSource as { uri?: string } | undefined)?.uri?.includes(BANK));
    if (isAtBank && random() < 0.5) {
      steps.push('approve the payment');
      return phone.approvePayment();
    }
    const field = random() < 0.1 ? pick(views.filter(isField)) : undefined;
    const text = pick(TYPED) ?? '';
    if (field) {
      steps.push(`type "${text}" into "${getName(field)}"`);
      return phone.write(field, text);
    }
    const button = pick(views.filter((view) => canPress(view) && !NOT_FOR_TRAVELLERS.test(getName(view))));
    steps.push(button ? `press "${getName(button)}"` : 'find nothing to press');
    if (button) await phone.touch(button);
  };
  const deeds: Record<string, () => Promise<void> | void> = {
    'press the back button': () => (system === 'android' ? phone.goBack() : pressOrType()),
    'leave the app and come back': () => phone.comeBack(),
    'lose the network, or find it again': () => {
      phone.isOffline = !phone.isOffline;
    },
    'turn the phone and change its letters': () => phone.reshape(random() < 0.5, random() < 0.5 ? 2 : 1),
    'have the screen built anew': () => phone.rebuildScreen(),
    'end the app and start it again': () => phone.restart(),
  };

  if (random() < 0.7) await signIn(phone).catch((error) => phone.faults.add(String(error)));
  while (steps.length < STEPS_OF_WALK && !phone.faults.size) {
    await settle(phone);
    const name = random() < 0.1 ? pick(Object.keys(deeds)) : undefined;
    if (name) steps.push(name);
    await (name ? deeds[name]?.() : pressOrType());
    for (const view of phone.views) if (NONSENSE.test(getName(view))) phone.faults.add(`It says "${getName(view)}"`);
    for (const { level, source, message, data } of backend.world.logs) {
      const reason = JSON.stringify(data);
      if (level === 'ERROR' && !LOST.test(reason)) phone.faults.add(`${source}: ${message} ${reason}`);
    }
  }
  phone.stop();
  await backend.stop();
  if (phone.faults.size) console.log([`\n${seed}, ${region}:`, ...steps.slice(-STEPS_TO_TELL)].join('\n  '));
  return [...phone.faults];
}

const end = Date.now() + Number(minutes) * 60_000;
const found = new Set<string>();
let seed = Number(firstSeed);
for (; Date.now() < end; seed += 1) {
  for (const fault of await walk(seed)) {
    console.log(found.has(fault) ? 'as before' : fault);
    found.add(fault);
  }
}
console.log(`\n${seed - Number(firstSeed)} walks, ${found.size} faults`);
process.exit(found.size ? 1 : 0); // timers of ended apps would keep it waiting
