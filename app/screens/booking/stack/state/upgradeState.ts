import { createAtom } from '../../../../core/state/createAtom';
import { GlobalStateKeys } from '../../../../core/state/GlobalStateKeys';

/** A more flexible ticket is being put on the order. */
export const isUpgradingAtom = createAtom<boolean>({ key: GlobalStateKeys.IsUpgrading, default: false });
export const hasUpgradedAtom = createAtom<boolean>({ key: GlobalStateKeys.HasUpgraded, default: false });
