import type { StyleProp, TextStyle } from 'react-native';
import { Text } from '../../design-system/Text';

interface StopRuleMessageProps {
  message: string | null | undefined;
  isIntermediateStop: boolean;
  customIntermediateStopStyle?: StyleProp<TextStyle>;
}

/** A special rule, such as "stops only on request". */
export const StopRuleMessage = ({ message, isIntermediateStop, customIntermediateStopStyle }: StopRuleMessageProps) =>
  message ? (
    <Text
      variant="sm"
      color="pine"
      {...(isIntermediateStop && { marginBottom: 2, style: customIntermediateStopStyle })}
    >
      {message}
    </Text>
  ) : null;
