/*
 * Exports `LoyaltyProgramStack` as a component made by `notBuilt` from its name.
 */
import { notBuilt } from '../../components/notBuilt';

export const LoyaltyProgramStack = notBuilt('LoyaltyProgramStack');
