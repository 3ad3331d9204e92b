import type { ReactElement, ReactNode } from 'react';
import { Box } from '../../design-system/Box';
import { CloseButton } from '../../design-system/CloseButton';
import { Text, type TextProps } from '../../design-system/Text';
import type { ColorName } from '../../design-system/theme';
import { useDrawer } from './DrawerProvider';
import { SwipeArea } from './SwipeArea';

interface DrawerHeaderProps {
  children?: ReactNode;
  size?: 'small' | 'large';
  leftIcon?: ReactElement;
  rightIcon?: ReactElement;
  color?: ColorName;
  /** Adds a close button on the right, for sheets without a handle. */
  hasCloseButton?: boolean;
  /** For titles that change while the sheet is open: each new one is read aloud. */
  isSpoken?: boolean;
  /** Reference to the title. */
  ref?: TextProps['ref'];
}

/** The close button's width. */
const BUTTON = 36;

/** The title of a sheet or drawer, aligned as the sheet says. */
export function DrawerHeader({
  children,
  size,
  leftIcon,
  rightIcon,
  color,
  hasCloseButton = false,
  isSpoken = false,
  ref,
}: DrawerHeaderProps) {
  const { onClose, textAlign } = useDrawer();
  const isCentred = textAlign === 'center';
  return (
    <SwipeArea
      flexDirection="row"
      alignItems="center"
      justifyContent={isCentred ? 'center' : 'flex-start'}
      gap={1}
      marginHorizontal={isCentred && !hasCloseButton ? 1 : 0}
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
          variant={size === 'small' ? 'md' : 'lg'}
          fontWeight="bold"
          accessibilityRole="header"
          accessibilityLiveRegion={isSpoken ? 'assertive' : 'none'}
          textAlign={textAlign}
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
