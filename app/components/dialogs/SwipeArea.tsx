import { createContext, useContext } from 'react';
import type { GestureResponderHandlers } from 'react-native';
import { Box, type BoxProps } from '../../design-system/Box';

/** The handlers with which the sheet around can be swiped down. */
export const SwipeContext = createContext<GestureResponderHandlers | undefined>(undefined);

/** The part of a sheet that takes the swipe, so that the list below it can scroll. */
export const SwipeArea = (props: BoxProps) => <Box {...useContext(SwipeContext)} {...props} />;
