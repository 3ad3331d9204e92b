import { GlobalStateKeys } from '../../../../core/state/GlobalStateKeys';
import { createPurchaseAtom } from './createPurchaseAtom';

/** True while the order is being upgraded. */
export const isUpgradingAtom = createPurchaseAtom<boolean>({ key: GlobalStateKeys.IsUpgrading, default: false });
export const hasUpgradedAtom = createPurchaseAtom<boolean>({ key: GlobalStateKeys.HasUpgraded, default: false });
