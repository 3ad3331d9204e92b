import { colors } from '../../../components/colors';
import { Box } from '../../../design-system/Box';
import { StopwatchOutline24Icon } from '../../../design-system/icons';
import { Text } from '../../../design-system/Text';

interface EstimatedTravelTimeContainerProps {
  isExpanded: boolean;
  estimatedTravelTimeString: string;
}

export const EstimatedTravelTimeContainer = ({
  isExpanded,
  estimatedTravelTimeString,
}: EstimatedTravelTimeContainerProps) => (
  <Box
    aria-hidden
    importantForAccessibility="no-hide-descendants"
    flexDirection="row"
    alignItems="center"
    gap={1}
    minHeight={60}
    paddingHorizontal={2}
    marginBottom={isExpanded ? 1 : 0}
    borderTopWidth={1}
    borderTopColor="silver"
    borderBottomLeftRadius="sm"
    borderBottomRightRadius="sm"
    style={{ backgroundColor: colors.lightBlue20 }}
  >
    <StopwatchOutline24Icon />
    <Text variant="sm" flexShrink={1}>
      {estimatedTravelTimeString}
    </Text>
  </Box>
);
