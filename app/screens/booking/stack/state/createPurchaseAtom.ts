import { createAtom, type StateAtom } from '../../../../core/state/createAtom';

interface PurchaseAtomOptions<Value> {
  /** As for `createAtom`. */
  key: string;
  default: Value;
}

const atoms = new Set<StateAtom<unknown>>();

/** Everything that a purchase remembers. */
export const purchaseAtoms: ReadonlySet<StateAtom<unknown>> = atoms;

/** State of one purchase: it is forgotten when the traveller leaves the booking stack. */
export function createPurchaseAtom<Value>(options: PurchaseAtomOptions<Value>): StateAtom<Value> {
  // The stack ends its purchase when the buyer leaves, and still has to give the order back then.
  const state = createAtom({ ...options, owner: 'phone' });
  atoms.add(state as StateAtom<unknown>);
  return state;
}

/** One such atom for each id, such as that of a leg. */
export function createPurchaseAtomFamily<Value>({ key, default: initial }: PurchaseAtomOptions<Value>) {
  const members = new Map<string, StateAtom<Value>>();
  return (id: string): StateAtom<Value> => {
    const member = members.get(id) ?? createPurchaseAtom({ key: `${key} ${id}`, default: initial });
    members.set(id, member);
    return member;
  };
}
