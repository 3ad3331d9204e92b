import { View } from 'react-native';

/** Enlarges the touch area of its parent, which browsers can't do by themselves. */
export const TouchMargin = ({ size }: { size: number }) => (
  <View style={{ position: 'absolute', top: -size, right: -size, bottom: -size, left: -size }} />
);
