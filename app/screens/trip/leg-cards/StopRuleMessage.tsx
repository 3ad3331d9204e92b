import { Text } from '../../../design-system/Text';

interface StopRuleMessageProps {
  message: string | null | undefined;
  isIntermediateStop: boolean;
}

/** Such as "stops only on request". */
export const StopRuleMessage = ({ message, isIntermediateStop }: StopRuleMessageProps) =>
  message ? (
    <Text variant="sm" color="pine" marginBottom={isIntermediateStop ? 2 : 0}>
      {message}
    </Text>
  ) : null;
