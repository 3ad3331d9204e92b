import type { ReactElement, ReactNode } from 'react';
import { Text } from '../../design-system/Text';
import type { ColorName } from '../../design-system/theme';
import { useDrawer } from './DrawerProvider';
import { SwipeArea } from './SwipeArea';

interface DrawerHeaderProps {
  children?: ReactNode;
  size?: 'small' | 'large';
  leftIcon?: ReactElement;
  rightIcon?: ReactElement;
  color?: ColorName;
}

/** The title line of a bottom drawer or a side drawer. */
export function DrawerHeader({ children, size, leftIcon, rightIcon, color }: DrawerHeaderProps) {
  const { textAlign } = useDrawer();
  return (
    <BaseDrawerHeader isCentred={textAlign === 'center'}>
      {leftIcon}
      <Text
        variant={size === 'small' ? 'md' : 'lg'}
        fontWeight="bold"
        accessibilityRole="header"
        textAlign={textAlign}
        color={color}
        flexShrink={1}
      >
        {children}
      </Text>
      {rightIcon}
    </BaseDrawerHeader>
  );
}

const BaseDrawerHeader = ({ isCentred, children }: { isCentred: boolean; children: ReactNode }) => (
  <SwipeArea
    flexDirection="row"
    alignItems="center"
    gap={1}
    justifyContent={isCentred ? 'center' : 'flex-start'}
    marginHorizontal={isCentred ? 1 : 0}
    style={{ marginTop: 14, marginBottom: 10 }}
  >
    {children}
  </SwipeArea>
);
