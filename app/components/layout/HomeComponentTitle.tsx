import { Badge } from '../../design-system/Badge';
import { Box } from '../../design-system/Box';
import { Button } from '../../design-system/Button';

interface HomeComponentTitleProps {
  title: string;
  shouldShowTitleButton: boolean;
  onPress?: () => void;
  buttonText: string;
  buttonAccessibilityLabel: string;
}

/** The title of a section on the home screen, with a button on the right. */
export const HomeComponentTitle = ({
  title,
  shouldShowTitleButton,
  onPress,
  buttonText,
  buttonAccessibilityLabel,
}: HomeComponentTitleProps) => (
  <Box flexDirection="row" flexWrap="wrap" alignItems="center" justifyContent="space-between" marginBottom={2}>
    <Badge colorScheme="grey" size="md" accessibilityRole="header">
      {title}
    </Badge>
    {shouldShowTitleButton && onPress ? (
      <Button variant="tertiary" size="xs" accessibilityLabel={buttonAccessibilityLabel} onPress={onPress}>
        {buttonText}
      </Button>
    ) : null}
  </Box>
);
