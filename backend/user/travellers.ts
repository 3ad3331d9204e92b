import { PRIVATE_CONTRACT } from '../orders/journeyPrices.ts';
import { HttpError, ownUserId, type Routes } from '../router.ts';
import type { World } from '../world.ts';

interface Traveller {
  id: number;
  name: string;
  age?: number;
  birthDate: string;
  categories: object[];
  isUser: boolean;
}

const travellersOf = new WeakMap<World, Map<string, Traveller[]>>();

export function getTravellers(world: World, userId: string): Traveller[] {
  const users = travellersOf.get(world) ?? new Map<string, Traveller[]>();
  travellersOf.set(world, users);
  const travellers = users.get(userId) ?? [];
  users.set(userId, travellers);
  return travellers;
}

const staffRight = {
  typeOfContract: 'Ansatt i Tavo',
  isUser: true,
  contractsForUser: [
    {
      uuid: 'contract-business',
      type: 'SILVER_CORPORATE',
      typeShortName: 'Tjeneste',
      name: 'Tjenestereise',
      description: 'Reisen er en del av jobben, og er gratis.',
    },
    {
      uuid: PRIVATE_CONTRACT,
      type: 'SILVER_PRIVATE',
      typeShortName: 'Privat',
      name: 'Privat reise',
      description: 'Du reiser til halv pris og skatter av rabatten.',
    },
  ],
};

let lastId = 0;

const USER = '/user/users/:userId';

/** The user's saved travellers. */
export const travellerRoutes: Routes = {
  [`GET ${USER}/travellers`]: (call) => ({ json: { travellers: getTravellers(call.world, ownUserId(call)) } }),

  [`POST ${USER}/travellers`]: (call) => {
    lastId += 1;
    const traveller = { birthDate: '', categories: [], isUser: false, ...call.body, id: lastId };
    getTravellers(call.world, ownUserId(call)).push(traveller);
    return { json: traveller };
  },

  [`PUT ${USER}/travellers/:id`]: (call) => {
    const traveller = getTravellers(call.world, ownUserId(call)).find(({ id }) => String(id) === call.params.id);
    if (!traveller) throw new HttpError(404, 'There is no such traveller');
    return { json: Object.assign(traveller, call.body, { id: traveller.id }) };
  },

  [`DELETE ${USER}/travellers/:id`]: (call) => {
    const travellers = getTravellers(call.world, ownUserId(call));
    const index = travellers.findIndex(({ id }) => String(id) === call.params.id);
    if (index >= 0) travellers.splice(index, 1);
    return { status: 204 };
  },

  [`GET ${USER}/v2/employeeticketrights`]: (call) => {
    const { hasEmployeeTicketRights, firstName, lastName } = call.world.profiles.get(ownUserId(call)) ?? {};
    return { json: hasEmployeeTicketRights ? [{ ...staffRight, name: `${firstName} ${lastName}` }] : [] };
  },
};
