import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { SIZES } from '../SIZES';

interface DrawerFooterProps {
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
}

/** The end of a drawer's content, usually buttons, with space for the phone's bottom edge. */
export function DrawerFooter({ children, style }: DrawerFooterProps) {
  const { bottom } = useSafeAreaInsets();
  return <View style={[{ marginTop: SIZES.LG, marginBottom: bottom > 0 ? bottom : 14 }, style]}>{children}</View>;
}
