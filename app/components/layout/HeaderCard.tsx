import { View, type ViewProps } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { isAndroid } from '../../core/device/device';
import { colors } from '../colors';

const iosShadow = {
  shadowColor: 'rgba(0, 0, 0, 0.1)',
  shadowOpacity: 1,
  shadowRadius: 3,
  shadowOffset: { width: 0, height: 4 },
};

/** Container for a screen's own header, below the phone's top edge. */
export function HeaderCard({ style, ...props }: ViewProps) {
  const { top } = useSafeAreaInsets();
  return (
    <View style={{ zIndex: 10, paddingTop: top }}>
      <View
        {...props}
        style={[{ zIndex: 10, elevation: 4, backgroundColor: colors.white }, !isAndroid() && iosShadow, style]}
      />
    </View>
  );
}
