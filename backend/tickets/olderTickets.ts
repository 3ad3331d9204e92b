import type { World } from '../world.ts';

/** A ticket of the older kind as the app reads it; what isn't named here is sent as it stands. */
export interface OlderTicket {
  ticketId: string;
  orderId: string;
  /** Local times, without an offset. */
  validFrom: string;
  validTo: string;
  validationData: { token: string; fetchFrom: string; fetchTo: string; operatingTimeOffsetInMinutes: number };
  price: { price: number };
  cancelledAt?: string;
  isCancellable?: boolean;
  [more: string]: unknown;
}

interface Holding {
  userId: string;
  /** The phone that has it: the first that asked for it. */
  installationId?: string;
  from: number;
  to: number;
  ticket: OlderTicket;
}

const holdingsOf = new WeakMap<World, Holding[]>();

/** Who holds which older ticket. */
export function getHoldings(world: World): Holding[] {
  const holdings = holdingsOf.get(world) ?? [];
  holdingsOf.set(world, holdings);
  return holdings;
}

/** As older services write it. */
export const toLocalTime = (time: number): string =>
  new Intl.DateTimeFormat('sv', { timeZone: 'Europe/Oslo', dateStyle: 'short', timeStyle: 'medium' })
    .format(time)
    .replace(' ', 'T');

/** As long as newer ones. */
const LATE = 2 * 3_600_000;

/** What becomes of a ticket. */
const getList = ({ ticket, to }: Holding, now: number) => {
  if (ticket.cancelledAt) return 'cancelled';
  return to <= now - LATE ? 'completed' : 'active';
};

/** A traveller's older tickets of one list. Only the phone that has a ticket learns how to get its code. */
export function findOlderTickets(
  world: World,
  userId: string,
  list: ReturnType<typeof getList>,
  installationId: unknown,
): object[] {
  const now = world.now().getTime();
  const found = getHoldings(world).filter((one) => one.userId === userId && getList(one, now) === list);
  return found.map((holding) => {
    holding.installationId ??= String(installationId);
    const belongsToThisDevice = holding.installationId === installationId;
    const { validationData, ...ticket } = holding.ticket;
    const isCancellable = ticket.isCancellable && holding.from > now;
    return { ...ticket, isCancellable, belongsToThisDevice, ...(belongsToThisDevice && { validationData }) };
  });
}

/** What the codes of tickets that still hold are made from. */
export const getOlderValidations = (world: World) =>
  getHoldings(world)
    .filter(({ ticket }) => !ticket.cancelledAt)
    .map(({ ticket: { ticketId, validationData }, from, to }) => ({
      ticketId,
      validFrom: new Date(from).toISOString(),
      validTo: new Date(to).toISOString(),
      validationFetchInfo: validationData,
    }));
