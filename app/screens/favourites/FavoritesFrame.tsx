import type { ReactNode } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useTheme } from '../../design-system/OrbelProvider';

interface FavoritesFrameProps {
  ground?: 'white' | 'lightGrey';
  children: ReactNode;
}

/** The header keeps clear of the phone's upper edge; this does of the others. */
export function FavoritesFrame({ ground = 'white', children }: FavoritesFrameProps) {
  const { colors } = useTheme();
  const { left, right, bottom } = useSafeAreaInsets();
  return (
    <View
      style={{
        flex: 1,
        paddingLeft: left,
        paddingRight: right,
        paddingBottom: bottom,
        backgroundColor: colors[ground],
      }}
    >
      {children}
    </View>
  );
}
