import { Box } from '../../../../design-system/Box';
import { Text } from '../../../../design-system/Text';

interface AccommodationSellingPointsProps {
  sellingPoints: { description: string }[];
  isSoldOut: boolean;
}

export function AccommodationSellingPoints({ sellingPoints, isSoldOut }: AccommodationSellingPointsProps) {
  const color = isSoldOut ? 'dimGrey' : 'darkGrey';
  return sellingPoints.map(({ description }) => (
    <Box key={description} flexDirection="row" gap={1}>
      {sellingPoints.length > 1 && (
        <Text variant="sm" color={color}>
          •
        </Text>
      )}
      <Text variant="sm" color={color} flexShrink={1} accessibilityLabel={description}>
        {description}
      </Text>
    </Box>
  ));
}
