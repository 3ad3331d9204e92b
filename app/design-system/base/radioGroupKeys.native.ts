import type { ViewProps } from 'react-native';

/** Phones move through radio buttons by themselves. */
export const radioGroupKeys: ViewProps = {};
