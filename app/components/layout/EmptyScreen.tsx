import type { ReactElement, ReactNode } from 'react';
import { Box } from '../../design-system/Box';
import { Button } from '../../design-system/Button';
import { Text } from '../../design-system/Text';
import { contentWidth } from './contentWidth';
import { useIsLandscape } from './useOrientation';

interface EmptyScreenProps {
  /** Hidden in landscape, where there is no space for it. */
  illustration?: ReactElement;
  heading: string;
  /** Set this if the heading is also the screen's title. */
  isScreenTitle?: boolean;
  text?: string;
  /** Text of the button that leads on. */
  buttonText?: string;
  onPress?: () => void;
  children?: ReactNode;
}

/**
 * For a screen with nothing to show: says what would be there and how to get it. The surrounding scroll view must have
 * `flexGrow: 1`.
 */
export function EmptyScreen({
  illustration,
  heading,
  isScreenTitle = false,
  text,
  buttonText,
  onPress,
  children,
}: EmptyScreenProps) {
  const isLandscape = useIsLandscape();
  return (
    <Box
      style={[contentWidth, isLandscape && { width: '60%' }]}
      flexGrow={1}
      alignItems="center"
      justifyContent="center"
      padding={4}
      gap={2}
    >
      {isLandscape ? null : illustration}
      <Text
        variant="lg"
        fontWeight="bold"
        textAlign="center"
        marginTop={illustration && !isLandscape ? 2 : 0}
        accessibilityRole="header"
        accessibilityLiveRegion="polite"
        isScreenTitle={isScreenTitle}
      >
        {heading}
      </Text>
      {text ? (
        <Text variant="sm" textAlign="center">
          {text}
        </Text>
      ) : null}
      {buttonText ? (
        <Button variant="secondary" size="lg" minWidth={120} marginTop={2} onPress={onPress}>
          {buttonText}
        </Button>
      ) : null}
      {children}
    </Box>
  );
}
