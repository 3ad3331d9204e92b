import type { StyleProp, ViewStyle } from 'react-native';
import { ConditionsLink } from './ConditionsLink';
import { getConditionsLink } from './getConditionsLink';

interface PurchaseConditionsProps {
  /** Codes as in `getOperatorCodes`. */
  operators?: string[] | undefined;
  isTavoBus: boolean;
  style?: StyleProp<ViewStyle>;
}

/** The conditions of the operators whose tickets are bought. */
export const PurchaseConditions = ({ operators, isTavoBus, style }: PurchaseConditionsProps) => (
  <ConditionsLink url={getConditionsLink(operators, isTavoBus)} style={style} />
);
