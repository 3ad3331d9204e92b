import { Box } from '../../../design-system/Box';
import { Text } from '../../../design-system/Text';

interface PriceRowProps {
  label: string;
  amount?: string;
  accessibilityLabel: string;
  /** Small text below the price. */
  note?: string | undefined;
}

/** The price of a ride, or why it is free. */
export const PriceRow = ({ label, amount, accessibilityLabel, note }: PriceRowProps) => (
  <Box>
    <Box
      accessible
      role="group"
      accessibilityLabel={accessibilityLabel}
      flexDirection="row"
      flexWrap="wrap"
      justifyContent="space-between"
      gap={1}
    >
      <Text variant="lg" fontWeight="bold">
        {label}
      </Text>
      {amount ? (
        <Text variant="lg" fontWeight="bold">
          {amount}
        </Text>
      ) : null}
    </Box>
    {note ? <Text variant="sm">{note}</Text> : null}
  </Box>
);
