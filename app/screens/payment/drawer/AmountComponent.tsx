import { Text } from '../../../design-system';

/** What is to be paid; the renewal of a season ticket tells it elsewhere. */
export const AmountComponent = ({ totalAmountString }: { totalAmountString?: string | undefined }) =>
  totalAmountString ? (
    <Text variant="md" textAlign="center" alignSelf="center" maxWidth="80%" marginBottom={3}>
      {totalAmountString}
    </Text>
  ) : null;
