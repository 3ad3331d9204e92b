import { createAtom, type StateAtom } from '../../../../core/state/createAtom';

interface PurchaseAtomOptions<Value> {
  key: string;
  default: Value;
}

const atoms = new Set<StateAtom<unknown>>();

/** All state that belongs to a purchase. */
export const purchaseAtoms: ReadonlySet<StateAtom<unknown>> = atoms;

/** Creates state for one purchase. It is reset when the traveller leaves the booking stack. */
export function createPurchaseAtom<Value>(options: PurchaseAtomOptions<Value>): StateAtom<Value> {
  // Not owned by the traveller: after a sign-out, the booking stack still needs this state to delete the order.
  const state = createAtom({ ...options, owner: 'phone' });
  atoms.add(state as StateAtom<unknown>);
  return state;
}

/** Creates a purchase atom for each ID, for example for each leg. */
export function createPurchaseAtomFamily<Value>({ key, default: initial }: PurchaseAtomOptions<Value>) {
  const members = new Map<string, StateAtom<Value>>();
  return (id: string): StateAtom<Value> => {
    const member = members.get(id) ?? createPurchaseAtom({ key: `${key} ${id}`, default: initial });
    members.set(id, member);
    return member;
  };
}
