import type { ReactNode } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useTheme } from '../../design-system/OrbelProvider';

/** The header keeps clear of the phone's upper edge; this does of the others. */
export function FavoritesFrame({ children }: { children: ReactNode }) {
  const { colors } = useTheme();
  const { left, right, bottom } = useSafeAreaInsets();
  return (
    <View
      style={{
        flex: 1,
        paddingLeft: left,
        paddingRight: right,
        paddingBottom: bottom,
        backgroundColor: colors.lightGrey,
      }}
    >
      {children}
    </View>
  );
}
