// Presses, types and pays at random in the app as phones run it, half of the time in Sweden. Reports faults and the
// steps before them. Needs the build of "npm run phones".
//
//   npx node tools/pressAtRandom.ts android 30      for half an hour, on new walks
//   npx node tools/pressAtRandom.ts ios 1 4711      for a minute, beginning with the walk of that seed
import { setTimeout } from 'node:timers/promises';
import { parseArgs } from 'node:util';
import { getPayments } from '../backend/orders/payments.ts';
import { startBackend } from '../backend/startBackend.ts';
import { Phone } from '../e2e/phones/phone.ts';
import { beginPurchase, signIn } from '../e2e/phones/purchase.ts';
import type { System } from '../e2e/phones/specs.ts';
import { chooseTrainTicket } from '../e2e/steps.ts';
import { createRandom } from './random-presses/createRandom.ts';
import { findFaults, findLastFaults } from './random-presses/findFaults.ts';
import { prepareWalk } from './random-presses/prepareWalk.ts';
import { JOURNEYS, Walker } from './random-presses/Walker.ts';

const [system = 'android', minutes = '10', firstSeed = String(Date.now() % 1e6)] = parseArgs({
  allowPositionals: true,
}).positionals;

const STEPS_OF_WALK = 80;
const STEPS_TO_TELL = 12;
const REQUESTS_TO_TELL = 8;
/** Milliseconds to wait after a fault, until the app has logged its cause. */
const TIME_TO_TELL = 2000;
/** Several at a time, since each one mostly waits. */
const WALKS_AT_ONCE = 3;

/** Starts a purchase, which random presses hardly ever reach. */
async function beginToBuy(phone: Phone, region: keyof typeof JOURNEYS, isFar: boolean): Promise<void> {
  const { far, near } = JOURNEYS[region];
  const [from, to] = isFar ? far : near;
  // Only long journeys in Norway have this question.
  await beginPurchase(phone, from, to, isFar && region === 'norway');
  if (!isFar) return;
  await chooseTrainTicket(phone, '(Lavpris|Fleksibel)', region === 'norway' ? undefined : 'Kontaktinformasjon');
  await phone.press('Til betaling');
}

async function walk(seed: number) {
  const random = createRandom(seed);
  const backend = await startBackend({ now: new Date('2026-12-22T10:00:00Z'), scenario: 'sampleTickets' });
  const region = seed % 2 ? 'sweden' : 'norway';
  const phone = new Phone(system as System, backend);
  phone.memory.texts.set('APP_REGION', JSON.stringify(region));
  const beginning = [region, ...prepareWalk(backend.world, phone, random)].join(', ');
  phone.restart();
  const walker = new Walker(phone, backend, random, system === 'android');
  const { steps } = walker;
  const find = () => findFaults(phone, backend, walker.agreedTo);

  try {
    if (random.isWithin(0.9)) {
      await signIn(phone);
      // With a wrong clock, the first journey may have departed already.
      if (!phone.clockLead && random.isWithin(0.75)) await beginToBuy(phone, region, random.isWithin(0.8));
      else await phone.press('Søk og kjøp');
    }
    while (steps.length < STEPS_OF_WALK && !find().length) await walker.step();
    if (!find().length) await walker.goHome();
  } catch (error) {
    phone.faults.add(String(error));
  }
  if (find().length) await setTimeout(TIME_TO_TELL);
  phone.stop();
  await backend.stop();
  const sudden = find();
  const faults = [...sudden, ...findLastFaults(backend)];
  if (faults.length) {
    // Faults that are only found at the end may have begun at any step, so print them all.
    const toTell = sudden.length ? steps.slice(-STEPS_TO_TELL) : steps;
    const requests = backend.world.requests.slice(-REQUESTS_TO_TELL).map(({ method, path }) => `${method} ${path}`);
    console.log([`\n${seed}, ${beginning}:`, ...toTell, 'asked last:', ...requests].join('\n  '));
  }
  return { faults, payments: getPayments(backend.world).charges.length };
}

const end = Date.now() + Number(minutes) * 60_000;
const found = new Set<string>();
let seed = Number(firstSeed);
let paid = 0;

async function goOn(): Promise<void> {
  while (Date.now() < end) {
    const { faults, payments } = await walk(seed++);
    paid += payments;
    for (const fault of faults) {
      console.log(found.has(fault) ? 'as before' : fault);
      found.add(fault);
    }
  }
}

// Neither phones nor the app report these, and they can't be assigned to a walk.
process.on('unhandledRejection', (reason) => {
  const { response, error } = (reason ?? {}) as { response?: Response; error?: Error };
  const fault = `Nobody in the app handles ${response?.status} from ${response?.url}: ${error ?? String(reason)}`;
  console.log(`\n${fault}`);
  found.add(fault);
});

await Promise.all(Array.from({ length: WALKS_AT_ONCE }, goOn));
console.log(`\n${seed - Number(firstSeed)} walks, ${paid} payments, ${found.size} faults`);
process.exit(found.size ? 1 : 0); // otherwise timers of ended apps would keep the process running
