import type { ViewProps } from 'react-native';

/** Not needed: phones move between radio buttons by themselves. */
export const radioGroupKeys: ViewProps = {};
