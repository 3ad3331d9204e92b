/*
 * Creates ID tickets with dates relative to the world's clock and lists them for their owner.
 * Contracts are stored per world by addContract; the routes share one handler, which first checks
 * the signed token and then filters that user's contracts. Which list a contract belongs to is
 * decided anew at each request from its end and its cancellation.
 */
import type { Call, Routes } from '../router.ts';
import type { World } from '../world.ts';
import { readSignature } from './tokens.ts';

const HOUR = 3_600_000;
const DAY = 24 * HOUR;

interface Contract {
  id: string;
  customerAccountId: string;
  startDateTime: string;
  endDateTime: string;
  state: string;
  /**
   * Missing means not cancelled, as on everything that addContract creates.
   */
  isCancelled?: boolean;
  customerPurchasePackages: Record<string, unknown>[];
  [more: string]: unknown;
}

const contractsOf = new WeakMap<World, Contract[]>();

/** All ID tickets of all travellers. */
export function getContracts(world: World): Contract[] {
  const contracts = contractsOf.get(world) ?? [];
  contractsOf.set(world, contracts);
  return contracts;
}

interface Wanted {
  id: string;
  userId?: string;
  /** Hours from now. */
  beginsInHours: number;
  /**
   * Length of the validity, counted from beginsInHours and not from now.
   */
  hours: number;
  product: [type: string, description: string];
  /** One package for each traveller. */
  travellers: [type: string, description: string, price: number][];
  zones: [type: string, description: string][];
}

/**
 * Also accepts a traveller, whose price in third place is left out.
 */
const described = ([type, description]: readonly [string, string, ...unknown[]]) => ({ type, description });

export function addContract(world: World, { id, userId = '100001', ...wanted }: Wanted): Contract {
  const now = world.now().getTime();
  const toIso = (time: number) => new Date(time).toISOString();
  // With beginsInHours -240 and hours 720, the ticket began 10 days ago and ends in 20.
  const [start, end] = [now + wanted.beginsInHours * HOUR, now + (wanted.beginsInHours + wanted.hours) * HOUR];
  const validity = { startDateTime: toIso(start), endDateTime: toIso(end) };
  // Keeps the purchase out of the future: a ticket for tomorrow is bought now, a running one when
  // it began.
  const bought = toIso(Math.min(now, start));
  // The state is set once and doesn't follow the clock; a ticket that hasn't begun is ACTIVATED
  // too. The nonces are windows of one day that start an hour before the validity. That shift is
  // why there is one more than the number of days: 24 hours give two, which reach from one hour
  // before the start to 47 hours after it.
  const contract: Contract = {
    id,
    created: bought,
    changed: bought,
    ...validity,
    customerAccountId: userId,
    state: end > now ? 'ACTIVATED' : 'EXPIRED',
    language: 'no',
    enturId: `ENT${id}`,
    customerPurchasePackages: wanted.travellers.map((traveller) => ({
      created: bought,
      price: traveller[2],
      ...validity,
      status: 'ACTIVATED',
      validInZones: wanted.zones.map(described),
      userProfile: described(traveller),
      fareProduct: described(wanted.product),
      additionalZoneInformation: {
        type: 'VOVAV',
        description: 'Billetten gjelder på buss, trikk, T-bane, båt og tog i sonene.',
      },
      operator: { type: 'VOVAV', description: 'Vovav' },
    })),
    nonces: Array.from({ length: Math.ceil((end - start) / DAY) + 1 }, (_, day) => ({
      nonce: `${id}-${day}`,
      validFrom: toIso(start - HOUR + day * DAY),
      validTo: toIso(start - HOUR + (day + 1) * DAY),
      version: 1,
    })),
  };
  getContracts(world).push(contract);
  return contract;
}

/** Kari's ID tickets: one that is valid now, for herself and a child, and one for tomorrow. */
export function buySampleContracts(world: World): void {
  world.toggles['use-id-tickets-in-app'] = true;
  addContract(world, {
    id: '7001',
    beginsInHours: -240,
    hours: 720,
    product: ['VOVAV_30D_TICKET', '30-dagersbillett'],
    travellers: [
      ['ADULT', 'Voksen', 897],
      ['CHILD', 'Barn', 448.5],
    ],
    zones: [
      ['ZONE1', 'Sone 1'],
      ['ZONE2V', 'Sone 2V'],
    ],
  });
  addContract(world, {
    id: '7002',
    beginsInHours: 24,
    hours: 24,
    product: ['VOVAV_24H_TICKET', '24-timersbillett'],
    travellers: [['ADULT', 'Voksen', 132]],
    zones: [['ZONE1', 'Sone 1']],
  });
}

/**
 * Builds a route handler from a condition. A request without a valid signature ends in the error
 * from readSignature, not in an empty list.
 */
const list = (isWanted: (contract: Contract, now: number) => boolean) => (call: Call) => {
  const { userId } = readSignature(call, 'getFareContracts');
  const now = call.world.now().getTime();
  const own = getContracts(call.world).filter(({ customerAccountId }) => customerAccountId === userId);
  return { json: { contracts: own.filter((contract) => isWanted(contract, now)) } };
};

/**
 * A ticket that ends at this very moment is already over.
 */
const isOver = ({ endDateTime }: Contract, now: number) => Date.parse(endDateTime) <= now;

/**
 * The first three conditions exclude each other and leave no gap, so each contract of the user is
 * in exactly one of those lists. A ticket for tomorrow is already in the first.
 */
export const contractRoutes: Routes = {
  'GET /id-ticket/app/contracts': list((contract, now) => !contract.isCancelled && !isOver(contract, now)),
  'GET /id-ticket/app/contracts/cancelled': list(({ isCancelled }) => isCancelled === true),
  'GET /id-ticket/app/contracts/completed': list((contract, now) => !contract.isCancelled && isOver(contract, now)),
  'GET /id-ticket/app/contracts/renewable': list(() => false),
};
