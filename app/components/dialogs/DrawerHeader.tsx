import type { ReactElement, ReactNode } from 'react';
import { Box } from '../../design-system/Box';
import { CloseButton } from '../../design-system/CloseButton';
import { Text, type TextProps } from '../../design-system/Text';
import type { ColorName } from '../../design-system/theme';
import { useDrawer } from './DrawerProvider';
import { SwipeArea } from './SwipeArea';

interface DrawerHeaderProps {
  children?: ReactNode;
  leftIcon?: ReactElement;
  rightIcon?: ReactElement;
  color?: ColorName;
  /** With a cross at the right edge, for a sheet without a handle. */
  hasCloseButton?: boolean;
  /** The title changes while the sheet is open, and is said each time. */
  isSpoken?: boolean;
  /** Of the title. */
  ref?: TextProps['ref'];
}

/** The close button's width. */
const BUTTON = 36;

/** The title line of every sheet and drawer: in the middle, between the edges of the content. */
export function DrawerHeader({
  children,
  leftIcon,
  rightIcon,
  color,
  hasCloseButton = false,
  isSpoken = false,
  ref,
}: DrawerHeaderProps) {
  const { onClose } = useDrawer();
  return (
    <SwipeArea
      flexDirection="row"
      alignItems="center"
      justifyContent="center"
      gap={1}
      style={{ marginTop: 14, marginBottom: 10, minHeight: hasCloseButton ? BUTTON : undefined }}
    >
      {hasCloseButton ? (
        <Box width={BUTTON} alignItems="center">
          {leftIcon}
        </Box>
      ) : (
        leftIcon
      )}
      {children ? (
        <Text
          ref={ref}
          variant="lg"
          fontWeight="bold"
          accessibilityRole="header"
          accessibilityLiveRegion={isSpoken ? 'assertive' : 'none'}
          textAlign="center"
          color={color}
          flexShrink={1}
          flexGrow={hasCloseButton ? 1 : 0}
        >
          {children}
        </Text>
      ) : (
        <Box flex={1} />
      )}
      {rightIcon}
      {hasCloseButton ? <CloseButton size="sm" color="darkGrey" onPress={onClose} /> : null}
    </SwipeArea>
  );
}
