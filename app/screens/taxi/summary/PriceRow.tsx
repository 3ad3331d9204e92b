import { Box } from '../../../design-system/Box';
import { Text } from '../../../design-system/Text';

interface PriceRowProps {
  label: string;
  amount?: string;
  accessibilityLabel: string;
  /** A small line below. */
  note?: string | undefined;
}

/** What a ride costs, or why it costs nothing. */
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
