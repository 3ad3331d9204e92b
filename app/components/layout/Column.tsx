import type { ReactNode } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Box, type BoxProps } from '../../design-system/Box';
import { contentWidth } from './contentWidth';

interface ColumnProps extends BoxProps {
  children?: ReactNode;
}

/** Limits the content of a full-width band to the page's column. A `Page` has this built in. */
export function Column({ style, onLayout, ...content }: ColumnProps) {
  const { left, right } = useSafeAreaInsets();
  const { flexGrow, flexShrink } = content;
  return (
    <Box
      flexGrow={flexGrow}
      flexShrink={flexShrink}
      onLayout={onLayout}
      style={{ paddingLeft: left, paddingRight: right }}
    >
      <Box {...content} style={[contentWidth, style]} />
    </Box>
  );
}
