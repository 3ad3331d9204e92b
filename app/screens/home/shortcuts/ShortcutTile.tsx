import type { ReactElement } from 'react';
import { Box, type BoxProps } from '../../../design-system/Box';

interface ShortcutTileProps extends Pick<BoxProps, 'backgroundColor' | 'borderRadius'> {
  children: ReactElement;
}

/** The background of a shortcut's icon. */
export const ShortcutTile = (props: ShortcutTileProps) => (
  <Box width={30} height={30} alignItems="center" justifyContent="center" {...props} />
);
