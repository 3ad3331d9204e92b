/*
 * Shows a label and an amount at opposite ends of a row that can wrap, grouped as one accessible
 * element so that screen readers read both together.
 */
import { Box } from '../../../design-system/Box';
import { Text } from '../../../design-system/Text';

interface TotalLineProps {
  label: string;
  price: string | undefined;
}

/** The last line in the details of a price. */
export const TotalLine = ({ label, price }: TotalLineProps) => (
  <Box
    flexDirection="row"
    flexWrap="wrap"
    justifyContent="space-between"
    marginTop={3}
    accessible
    accessibilityLabel={`${label}: ${price}`}
  >
    <Text variant="lg" fontWeight="bold">
      {label}
    </Text>
    <Text variant="lg" fontWeight="bold">
      {price}
    </Text>
  </Box>
);
