import { View } from 'react-native';

/** Widens the touch area of the element around it, which browsers don't do by themselves. */
export const TouchMargin = ({ size }: { size: number }) => (
  <View style={{ position: 'absolute', top: -size, right: -size, bottom: -size, left: -size }} />
);
