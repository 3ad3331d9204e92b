import { createContext, useContext } from 'react';
import type { GestureResponderHandlers } from 'react-native';
import { Box, type BoxProps } from '../../design-system/Box';

/** Gesture handlers for swiping down the surrounding sheet. */
export const SwipeContext = createContext<GestureResponderHandlers | undefined>(undefined);

/** The part of a sheet that can be swiped down. Elsewhere, lists can scroll. */
export const SwipeArea = (props: BoxProps) => <Box {...useContext(SwipeContext)} {...props} />;
