import { GlobalStateKeys } from '../../../../core/state/GlobalStateKeys';
import { createPurchaseAtom } from './createPurchaseAtom';

/** A more flexible ticket is being put on the order. */
export const isUpgradingAtom = createPurchaseAtom<boolean>({ key: GlobalStateKeys.IsUpgrading, default: false });
export const hasUpgradedAtom = createPurchaseAtom<boolean>({ key: GlobalStateKeys.HasUpgraded, default: false });
